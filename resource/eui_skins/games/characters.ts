/*
 * Builds two scenes about Chinese characters: one asks for a character and offers eighteen keys,
 * the other sets a picture beside an empty group. The labels start empty and are filled through
 * the views that the skins return.
 */
import { WordPicture } from "#games/shared/WordPicture";
import { group, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, card, fonts, ink, scene } from "../kit";
import { gameBackground, gameHead } from "./head";

const COLUMNS = 6;

const character = (size: number, color = ink) =>
  label("", { size, font: fonts.characters, color, center: true });

/** A key with a character on it. */
function characterKey(x: number, y: number) {
  const text = character(108, "#ffffff");
  // The label is attached to its key, so the game can set cards[i].text and still treat the key as
  // one view.
  return Object.assign(answerButton("violet", text, { x, y, size: 156 }), { text });
}
export type CharacterKey = ReturnType<typeof characterKey>;

export const GameHanzichazhaoSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const questionLab = character(170);
  // The label is centred on its own place, so half the card's width of 224 puts it in the middle;
  // 108 lifts it 4 above the middle height.
  questionLab.position.set(112, 108);
  const asked = group({ x: 140, y: 415, width: 224, height: 224, center: true }, card(224, 224), questionLab);
  // Three rows of six. Key 13 is column 1 of row 2, so x is 360 + 176 = 536 and y is 215 + 400 =
  // 615.
  const cards = Array.from({ length: 18 }, (_, i) =>
    characterKey(360 + (i % COLUMNS) * 176, 215 + Math.floor(i / COLUMNS) * 200),
  );
  scene(asked, ...cards);
  return { ...back, questionLab, asked, cards, ...gameHead() };
});

/** Beside the picture are the loose characters, and the boxes below them. */
export const GameKantupinciSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const GP_Anim = part(new WordPicture(300), { x: 30, y: 30 });
  const GP_Content = group({ x: 440, y: 130, width: 860, height: 590 });
  scene(group({ x: 50, y: 245 }, card(360, 360), GP_Anim), GP_Content);
  return { ...back, GP_Anim, GP_Content, ...gameHead() };
});
