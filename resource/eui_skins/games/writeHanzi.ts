/*
 * Lays out a screen for writing a character, with a square sheet in the middle, a button for
 * writing again on its left and one for going on at its right.
 */
import { image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { closeButton, roundButton, scene } from "../kit";
import { characterBox } from "./characterBox";
import { gameBackground } from "./head";

const SHEET = 540;

/** The phone lays its sheet over this one; the buttons stand beside it. */
export const WriteHanziSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const sheet = characterBox("", SHEET);
  // This centres the sheet at 397, 105. It ends at x 937, clear of the buttons, which reach 285
  // and begin at 1049.
  sheet.position.set((1334 - SHEET) / 2, (750 - SHEET) / 2);
  sheet.character.alpha = 0.2;
  const again = image("again_icon_png", { fit: 90, center: true });
  const writeAgainBtn = roundButton("blue", again, { x: 210, y: 560, size: 150 });
  const Img_Next = roundButton("green", "play_icon_png", { x: 1124, y: 560, size: 150 });
  scene(sheet, writeAgainBtn, Img_Next);
  return { ...back, character: sheet.character, writeAgainBtn, Img_Next, btn_Close: closeButton() };
});
