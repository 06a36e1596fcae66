import type { ClipData } from "#platform/resources/bundle";
import { type Design, snapshot } from "../figures/design";
import type { Drawing } from "../pictures/drawing";

/** A clip with its pictures still in it. */
export interface Film extends Omit<ClipData, "frames"> {
  pictures: Drawing[];
  /** Which picture each frame shows, counted from 0; every picture once when absent. */
  order?: number[];
}

/** A motion of a figure, picture by picture; one that loops ends before it would start again. */
export function shoot(design: Design, motion: string, count: number): Drawing[] {
  const { duration, times } = design.motions[motion]!;
  const steps = times === 0 ? count : count - 1;
  return Array.from({ length: count }, (_, i) => snapshot(design, motion, (duration * i) / steps));
}
