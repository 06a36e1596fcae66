/*
 * Draws the covers: a bush and a cloud from one shared outline, and a tree from an icon.
 */
import { type Drawing, disc, drawing, type HueName, icon, solid } from "../drawing";

/** What cards hide behind. Keys come without "_png". */
export const groups = ["game_seek"];

/**
 * The dots are painted after the heap, so they lie on it; with none given it stays plain.
 */
const heap = (hue: HueName, ...dots: string[]): Drawing =>
  drawing(250, 170, solid(hue, "M22 152Q4 92 56 84Q66 26 122 40Q176 14 196 72Q244 84 228 152Z", 20), ...dots);

const berry = (x: number, y: number) => disc(x, y, 10, { fill: "#ff6f91" });

export const seekCovers: Record<string, Drawing> = {
  seekBush: heap("green", berry(70, 108), berry(122, 76), berry(176, 112), berry(118, 130)),
  seekCloud: heap("white"),
  seekTree: drawing(250, 250, icon("deciduous-tree", 0, 0, 250)),
};
