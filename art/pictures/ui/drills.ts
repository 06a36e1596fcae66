import { type Drawing, drawing, line, square } from "../drawing";

/** The signs on the drills' keys. Keys come without "_png". */
export const groups = ["math"];

export const drillThings: Record<string, Drawing> = {
  key_wipe: square(100, "sponge"),
  key_done: drawing(100, 100, line("M20 52L42 74L80 28", "#fff", 16)),
};
