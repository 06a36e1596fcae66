import { CardStrip } from "#games/learn/CardStrip";
import { part } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";

/** How much wider than the scene a long phone's stage is on one side. */
const BEYOND = 240;

/**
 * Cards to choose from, along the upper edge; a finger draws the others near. Without a width they go on to the
 * stage's edge.
 */
export function scrollingCards(width?: number) {
  const GP_List = new CardStrip(width ? 0 : BEYOND);
  const SL_List = part(new Scroller(GP_List, { horizontal: true }), {
    x: 150,
    y: 20,
    width: width ?? 1184 + BEYOND,
    height: 120,
  });
  return { GP_List, SL_List };
}
