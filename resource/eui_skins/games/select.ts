import type { SignCardItem } from "../../../src/course/items";
import { NumberCell } from "../../../src/games/maths/NumberCell";
import { Button } from "../../../src/platform/view/Button";
import { group, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { scene, tones } from "../kit";
import { gameBackground, gameHead } from "./head";

/** Where the first card stands, the second, and so on. */
const columns = [408, 926, 667, 149, 1185];

const risingCards = <Cell extends View>(make: () => Cell) =>
  columns.map((x) => {
    const cell = make().anchor();
    const button = new Button(
      { width: 220, height: 220, colors: tones.white, radius: 52, depth: 12 },
      inside,
    );
    return Object.assign(part(button, { x, y: 375 }), { cell });
  });

export const MathSelectSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const cards = risingCards(() => new NumberCell<SignCardItem>(200, 160));
  const PL_Content = group({ width: 1334, height: 750 }, ...cards);
  scene(PL_Content);
  return { ...back, cards, PL_Content, ...gameHead() };
});
