import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { finger } from "./finger";

/** Carries one view onto another. */
export function carry(view: View, to: View): void {
  const [from, end] = [view, to].map((one) => one.middleIn(stage.root));
  finger("down", from!.x, from!.y);
  finger("move", end!.x, end!.y);
  finger("up", end!.x, end!.y);
}
