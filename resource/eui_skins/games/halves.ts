/*
 * Builds the screen for joining halves of words: an area for the halves, the lines over it, and
 * the finished word handed to the spotlight.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene } from "../kit";
import { gameBackground, ratedHead } from "./head";
import { halfFont } from "./lineCell";
import { lineLayer } from "./link";
import { spotlight } from "./spotlight";

export const GameLineSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const GP_Content = group({ x: 167, y: 130, width: 1000, height: 590 });
  const lines = lineLayer();
  scene(GP_Content, lines);
  const IMG_word = image("", { x: 0, y: -82, center: true });
  const LB_Py = label("", { size: 130, font: halfFont, color: ink, center: true }).atMost(600);
  const LB_Hz = label("", { size: 56, font: fonts.title, color: "#7a86a8", y: 150, center: true });
  // The card reaches from -350 to 350 and from -220 to 220, so places in this group count from the
  // card's middle, and the picture at y -82 stands above it.
  const word = group({}, card(700, 440, { x: -350, y: -220 }), IMG_word, LB_Py, LB_Hz);
  return { ...back, GP_Content, lines, IMG_word, LB_Py, LB_Hz, ...spotlight(word), ...ratedHead() };
});
