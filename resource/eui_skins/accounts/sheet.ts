import { group } from "../../../src/platform/view/build";
import type { View } from "../../../src/platform/view/View";
import { card, closeButton } from "../kit";

/** The card of a pop-up, in the middle of the stage. */
export const sheet = (width: number, height: number, ...content: View[]): View =>
  group({ width, height, center: true, pin: { centerX: 0, centerY: 0 } }, card(width, height), ...content);

/** A card with the close button on its corner. */
export function closableSheet(width: number, height: number, ...content: View[]) {
  const popCloseBtn = closeButton({ x: 34, y: 34 });
  return { page: sheet(width, height, ...content, popCloseBtn), popCloseBtn };
}
