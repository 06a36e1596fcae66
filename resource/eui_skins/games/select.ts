/*
 * Places five number cards for a choice. Any kind of view can be used, since risingCards gets a
 * function that makes a card and calls it once for each place.
 */
import type { SignCardItem } from "#course/items";
import { NumberCell } from "#games/maths/NumberCell";
import { group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { scene } from "../kit";
import { gameBackground, gameHead } from "./head";

/** Where the first card stands, the second, and so on. */
const columns = [408, 926, 667, 149, 1185];

/** Cards that rise and sink together. */
export const risingCards = <Card extends View>(make: () => Card) => {
  // The array follows the order of columns, not left to right: two cards are even about the centre
  // at 667, and cards[3] is the leftmost.
  const cards = columns.map((x) => part(make(), { x, y: 375, center: true }));
  return { cards, PL_Content: group({ width: 1334, height: 750 }, ...cards) };
};

export const MathSelectSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const content = risingCards(() => new NumberCell<SignCardItem>(200));
  scene(content.PL_Content);
  return { ...back, ...content, ...gameHead() };
});
