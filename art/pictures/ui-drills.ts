import { type Drawing, drawing, icon, line } from "./drawing";

/** The signs on the drills' keys. Keys come without "_png". */
export const groups = ["math"];

export const drillThings: Record<string, Drawing> = {
  key_wipe: drawing(100, 100, icon("sponge", 0, 0, 100)),
  key_done: drawing(100, 100, line("M20 52L42 74L80 28", "#fff", 16)),
};
