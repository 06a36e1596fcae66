import { box, group, image, label, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { countdown, gameBackground } from "../games/head";
import { card, closeButton, fonts, ink, pill, scene } from "../kit";

/** The clock, and the ways on, which stand on the card with the stars. */
export function levelHead() {
  const on = { pin: { centerX: 0, centerY: 165 }, width: 400, height: 110, size: 46, visible: false };
  return {
    L_Timer: countdown(),
    closeBtn: closeButton(),
    restart: pill("green", "再来一次", { ...on, sign: "again_icon_png" }),
    nextLevel: pill("green", "下一关", { ...on, sign: "play_icon_png" }),
  };
}

/** Two rows of cards, and below them the word that was turned up. */
export const PairPageSkin = skin(() => {
  const back = gameBackground("");
  const board = group({ x: 667, y: 362, width: 1100, height: 440, center: true, zoom: 1.08 });
  const word = label("", {
    x: 260,
    y: 45,
    center: true,
    size: 60,
    font: fonts.round,
    color: ink,
    atMost: 460,
  });
  const wordBottom = group({ x: 407, y: 636, width: 520, height: 94 }, card(520, 94, { tone: "blue" }), word);
  scene(board, wordBottom);
  return { ...back, board, word, wordBottom, ...levelHead() };
});

/** A picture of two rows of three pieces, in a frame. */
export const SlidePageSkin = skin(() => {
  const back = gameBackground("");
  const puzzleBox = group({ x: 20, y: 20, width: 630, height: 420 });
  const board = group(
    { x: 667, y: 412, width: 670, height: 460, center: true, zoom: 1.34 },
    card(670, 460, { radius: 30 }),
    box(630, 420, { x: 20, y: 20, color: "#b9cbe6" }),
    puzzleBox,
  );
  scene(board);
  return { ...back, board, puzzleBox, ...levelHead() };
});

export function puzzlePiece(source: string, side: number): View {
  const picture = image(source);
  picture.width = side;
  picture.height = side;
  const border = { color: "#cccccc", width: 1 };
  return group({ width: side, height: side }, picture, box(side, side, { alpha: 0, border }));
}

function rays(): Shape {
  const shape = new Shape();
  shape.draw.star(0, 0, 24, 350, 295).fill("#ffd84d");
  return part(shape);
}

/** A framed picture with its word in two languages, before a sun that turns. */
export const WordImageShowSkin = skin(() => {
  const bgQuan = group({ x: 667, y: 375 }, rays());
  const kuang = image("wordImgKuang1_png", { x: 230, y: 230, center: true });
  const objImg = image("", { x: 230, y: 160, center: true });
  const text = { x: 230, center: true, atMost: 400, color: ink };
  const englishWord = label("", { ...text, y: 325, size: 64, font: fonts.round });
  const chineseWord = label("", { ...text, y: 392, size: 40, font: fonts.title });
  const wordImageShow = group(
    { x: 667, y: 375, width: 460, height: 460, center: true },
    kuang,
    objImg,
    englishWord,
    chineseWord,
  );
  scene(bgQuan, wordImageShow);
  return { bgQuan, wordImageShow, kuang, objImg, englishWord, chineseWord };
});
