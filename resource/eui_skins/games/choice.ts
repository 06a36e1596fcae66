import { row } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, tones } from "../kit";
import { decorations } from "./decorations";
import { gameBackground, gameHead } from "./head";

/** Strong enough for the numerals' white rim to show. */
const faces = [tones.orange, tones.pink, tones.violet, tones.blue];

/** What the keys look like, one after the other. */
export const choiceColors = (i: number) => faces[i % faces.length]!;

export const GameChoiceSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const plants = decorations();
  const PL_Content = row(10, { x: 667, y: 262 });
  const PL_Item = row(70, { x: 667, y: 515 });
  scene(...Object.values(plants), card(1120, 256, { x: 107, y: 134 }), PL_Content, PL_Item);
  return { ...back, ...plants, PL_Content, PL_Item, ...gameHead() };
});
