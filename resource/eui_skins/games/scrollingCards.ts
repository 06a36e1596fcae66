import { CardStrip } from "../../../src/games/learn/CardStrip";
import { part } from "../../../src/platform/view/build";
import { Scroller } from "../../../src/platform/view/Scroller";

/** Cards to choose from, along the upper edge; a finger draws the others near. */
export function scrollingCards(width = 1184) {
  const GP_List = new CardStrip();
  const SL_List = part(new Scroller(GP_List, { horizontal: true }), {
    x: 150,
    y: 20,
    width,
    height: 120,
  });
  return { GP_List, SL_List };
}
