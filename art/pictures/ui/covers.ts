/*
 * Draws the settings in one common frame of 390 by 540. Shapes are painted in the order they are
 * listed, so whatever must hide another's edge comes after it.
 */
import { range } from "#art/figures/design";
import { oval, rounded, shade, soft, tube } from "#art/figures/soft";
import { drawing, icon } from "../drawing";

export const groups = ["game_com"];

// What the doors, windows, fans and flowers stand in. Each has the ground at its lower edge.

const [WIDTH, HEIGHT] = [390, 540];
const WALL = "#fff1d0";
/** Behind a picture: on cream a white thing, an ear or a hand would be lost. */
const BACK = "#ddd0ff";

/**
 * Everything hangs on the height of the eaves. With 176 the wall runs from 156 to 538 and the
 * roof's top is near 46; eaves much above 135 would push the roof out of the frame. The chimney
 * comes first, so that the roof covers its foot.
 */
const house = (roof: string, eaves: number, ...more: string[]) =>
  drawing(
    WIDTH,
    HEIGHT,
    soft(rounded(280, eaves - 110, 44, 100, 8), "#c98b5e"),
    soft(rounded(16, eaves - 20, 358, HEIGHT - eaves + 18, 14), WALL),
    soft(`M14 ${eaves}q-18 -4 -6 -18l172 -112q15 -9 30 0l172 112q12 14 -6 18Z`, roof),
    ...more,
  );

/**
 * The radius 31.5 is half a strip's width of 63; change both together.
 */
const awning = range(0, 5).map((i) =>
  soft(`M${6 + i * 63} 50h63v70a31.5 31.5 0 0 1 -63 0Z`, i % 2 ? "#ffffff" : "#4fb0ff"),
);

/**
 * The flower's stem starts at 330, just inside the disc that ends at 339, and ends behind the
 * pot's rim, so neither end shows.
 */
export const settings = {
  menSetting: house(
    "#f0614f",
    176,
    soft(rounded(75, 484, 240, 30, 8), "#d8dfee"),
    soft(rounded(50, 510, 290, 28, 8), shade("#d8dfee", -0.1)),
  ),
  chuanghuSetting: house("#ff9a3c", 146, ...[40, 160, 280].map((x) => icon("tulip", x, 468, 70))),
  shanziSetting: drawing(
    WIDTH,
    HEIGHT,
    soft(rounded(22, 90, 346, 310, 8), BACK),
    ...awning,
    soft(rounded(0, 36, WIDTH, 26, 13), "#2b90f0"),
    soft(rounded(22, 390, 346, 148, 12), "#d98b4a"),
    soft(rounded(52, 432, 286, 78, 12), shade("#d98b4a", 0.18)),
    soft(rounded(2, 376, 386, 32, 12), "#f3c48a"),
  ),
  huaSetting: drawing(
    WIDTH,
    HEIGHT,
    tube("M195 330Q205 400 193 460", "#57b530", 18),
    soft("M197 440Q215 384 290 392Q276 450 197 448Z", "#7fd048"),
    soft("M193 440Q175 384 100 392Q114 450 193 448Z", "#7fd048"),
    soft(oval(195, 195, 144), BACK),
    soft("M120 462H270L254 528Q251 538 240 538H150Q139 538 136 528Z", "#e07a45"),
    soft(rounded(106, 444, 178, 32, 12), "#f0955c"),
  ),
};
