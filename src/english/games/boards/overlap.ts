import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";

/** The area that the boxes of two views share, in whole units: two that only touch share none. */
export function overlap(one: View, other: View): number {
  const { width, height } = one.boxIn(stage.root).fit(other.boxIn(stage.root));
  return Math.round(width * height);
}
