import { group, label } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
import type { View } from "#platform/view/View";
import { card, closeButton, fonts, title, tones } from "../kit";

/** The card of a pop-up, in the middle of the stage. */
export const sheet = (width: number, height: number, ...content: View[]): View =>
  group({ width, height, center: true, pin: { centerX: 0, centerY: 0 } }, card(width, height), ...content);

/** A card with the close button on its corner. */
export function closableSheet(width: number, height: number, ...content: View[]) {
  const popCloseBtn = closeButton({ x: 34, y: 34 });
  return { page: sheet(width, height, ...content, popCloseBtn), popCloseBtn };
}

/** What a card is about. x and y are its middle. */
export const sheetTitle = (text: string, x: number, y: number) =>
  title(text, { x, y, center: true, size: 52, tone: "orange" });

/** A text that leads somewhere. x and y are its middle. */
export function link(text: string, x: number, y: number, size = 38): View & { caption: Label } {
  const [width, height] = [text.length * size + 20, size + 40];
  const caption = label(text, {
    x: width / 2,
    y: height / 2,
    center: true,
    size,
    font: fonts.title,
    color: tones.blue[2],
  });
  return Object.assign(group({ x, y, width, height, center: true }, caption), { caption });
}
