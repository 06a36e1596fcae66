/*
 * Composes a word card in the middle of the stage: a frame, a picture and two labels in one group,
 * with a star of rays behind it.
 */
import { group, image, label, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import { fonts, ink, scene } from "../kit";

/**
 * Draws the star about its own origin, so that turning it or its group spins it in place. Its
 * points reach 350 from the middle, well past the 230 to the card's sides.
 */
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
  // Shared by both labels; 400 leaves 30 free on either side of the 460 wide card.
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
  // The rays come first so that they stay behind the card.
  scene(bgQuan, wordImageShow);
  return { bgQuan, wordImageShow, kuang, objImg, englishWord, chineseWord };
});
