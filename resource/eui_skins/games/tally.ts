/*
 * Draws a tally with a large score, a smaller text below it, and the right and wrong counts beside
 * their marks.
 */
import { image, label, type Place } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, ink } from "../kit";

/**
 * `at` comes last, so a caller can override the defaults.
 */
export const small = (at: Place) =>
  label("", { center: true, size: 34, font: fonts.title, color: "#8a96b8", ...at });
export const figures = (at: Place & { size: number }, color = ink) =>
  label("", { center: true, font: fonts.round, color, ...at });

export const TallySkin = skin(() => {
  // Rows at y 30 and 110, level with the two counts below.
  ["true1_png", "false2_png"].forEach((mark, i) => {
    image(mark, { x: 350, y: 30 + i * 80, fit: 60, center: true });
  });
  return {
    score: figures({ x: 150, y: 62, size: 130 }, "#ff8a1f"),
    timuNum: small({ x: 150, y: 150 }),
    rightNum: figures({ x: 430, y: 30, size: 56 }),
    wrongNum: figures({ x: 430, y: 110, size: 56 }),
  };
});
