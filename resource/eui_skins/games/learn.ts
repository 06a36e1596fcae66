/*
 * Builds three learning screens, for letters, characters and pinyin. Each makes its parts and
 * passes them to the shared scene, which adds the background, the notes and the hand around them.
 * The first two go through a guided scene, which also adds the steps done and the button to go on;
 * the third has a board and a list of cards instead.
 */
import { LProgress } from "#core/widgets/LProgress";
import { CharacterBoxes } from "#games/learn/CharacterBoxes";
import { PinyinBoard } from "#games/learn/PinyinBoard";
import { WordPicture } from "#games/shared/WordPicture";
import { group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, closeButton, fonts, ink, roundButton, soundButton } from "../kit";
import { characterBox } from "./characterBox";
import { learnScene } from "./learnScene";
import { scrollingCards } from "./scrollingCards";

/** Cards to be learned part by part: the steps done, and the way on. */
function guidedScene(...parts: View[]) {
  // It is passed on as the last of the parts, so it lies over them but under the hand.
  const Img_Next = roundButton("green", "play_icon_png", { x: 1230, y: 630, size: 130 });
  const all = learnScene(...parts, Img_Next);
  const at = { width: 450, height: 42, center: true, pin: { centerX: 0, top: 44 } };
  return { ...all, Img_Next, L_Progress: part(new LProgress(), at), btn_Close: closeButton() };
}

export const ZimuLearnSkin = skin(() => {
  const letter1 = image("", { x: 320, y: 275, center: true });
  const letter2 = image("", { x: 320, y: 545, center: true });
  const diban = image("", { x: 780, y: 400, center: true });
  const GP_Anim = part(new WordPicture(250), { x: 780, y: 275, center: true });
  const LB_Qp = label("", { x: 780, y: 458, center: true, size: 96, font: fonts.letters, atMost: 470 });
  const GP_HZ = part(new CharacterBoxes(110, 3), { x: 780, y: 582, center: true });
  // This object serves twice: its names are those returned, and its order is the order of drawing.
  // The plate must stay before the picture, the letters and the boxes that lie on it.
  const parts = { letter1, letter2, diban, GP_Anim, LB_Qp, GP_HZ };
  return { ...parts, ...guidedScene(...Object.values(parts)) };
});

const WORD = 116;

export const ShiziLearnSkin = skin(() => {
  // Three squares of 330 start at x 112, 502 and 892, which leaves 60 between them and 112 on both
  // sides of the scene.
  const [y, side] = [126, 330];
  const py = label("", { x: side / 2, y: 45, center: true, size: 56, font: fonts.letters, color: ink });
  const sheet = characterBox("", 222);
  // Centred across, with 54 left and right; it ends at 306, which is 24 above the card's lower
  // edge.
  sheet.position.set((side - 222) / 2, 84);
  const GP_HZ = group({ x: 112, y, width: side, height: side }, card(side, side), sheet, py);
  const GP_Anim = group({ x: 502, y, width: side, height: side }, card(side, side, { tone: "green" }));
  const picture = part(new WordPicture(280), { x: side / 2, y: side / 2, center: true });
  GP_Anim.addChild(picture);
  // The phone lays the strokes over this.
  const strokes = label("", { x: side / 2, y: side / 2, center: true, size: 240, font: fonts.characters });
  // Faint, so that it is only a model under the strokes.
  strokes.alpha = 0.15;
  const GP_Bihua = group(
    { x: 892, y, width: side, height: side },
    card(side, side, { tone: "blue" }),
    strokes,
  );
  const pencil = roundButton("blue", "铅笔_png", { x: 892 + side / 2, y: y - 54, size: 100 });
  // Two rows for words, of four boxes and of three, at the same height. Neither gets an x here.
  const GP_Ciyu1 = part(new CharacterBoxes(WORD, 4), { y: 590, center: true });
  const GP_Ciyu2 = part(new CharacterBoxes(WORD, 3), { y: 590, center: true });
  const areas = { GP_HZ, GP_Anim, GP_Bihua, pencil, GP_Ciyu1, GP_Ciyu2 };
  // The character is a part of the sheet, so it is returned by itself while the sheet stays inside
  // its group.
  return { ...areas, py, hanzi: sheet.character, picture, strokes, ...guidedScene(...Object.values(areas)) };
});

export const PinyinLearnSkin = skin(() => {
  const board = part(new PinyinBoard(), { x: 110, y: 160 });
  const LB_Qp = label("", {
    x: 140,
    y: 86,
    center: true,
    size: 84,
    font: fonts.letters,
    color: ink,
    atMost: 240,
  });
  // Its place, like that of the label above, counts from the corner of the word's card, whose
  // middle is at x 140.
  const GP_HZ = part(new CharacterBoxes(110, 3), { x: 140, y: 220, center: true });
  const word = group({ x: 960, y: 160, width: 280, height: 330 }, card(280, 330), LB_Qp, GP_HZ);
  const btn_Play = soundButton({ x: 1100, y: 590, size: 150 });
  const cards = scrollingCards();
  // The scene gets the whole word group, but only the label and the boxes in it are returned by
  // name.
  return {
    board,
    LB_Qp,
    GP_HZ,
    btn_Play,
    ...cards,
    ...learnScene(board, word, btn_Play, cards.SL_List),
    btn_Close: closeButton(),
  };
});
