/*
 * Shows one picture on a card at the left and twelve picture keys at the right to find it among.
 * The keys are returned in reading order.
 */
import { group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, card, scene } from "../kit";
import { gameBackground, gameHead } from "./head";

const COLUMNS = 4;

/** A key with a picture on it. */
function pictureKey(x: number, y: number) {
  const picture = image("", { center: true });
  // The picture is hung on the button itself, so whoever holds a key can change what it shows.
  return Object.assign(answerButton("white", picture, { x, y, size: 204 }), { picture });
}
export type PictureKey = ReturnType<typeof pictureKey>;

export const GameTupianchazhaoSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const questionImg = image("", { x: 150, y: 150, center: true });
  const asked = group({ x: 196, y: 418, width: 300, height: 300, center: true }, card(300, 300), questionImg);
  // Key 5 falls in column 1 of row 1, at 730, 418, level with the middle of the asked picture.
  const cards = Array.from({ length: 12 }, (_, i) =>
    pictureKey(500 + (i % COLUMNS) * 230, 216 + Math.floor(i / COLUMNS) * 202),
  );
  scene(asked, ...cards);
  return { ...back, questionImg, asked, cards, ...gameHead() };
});
