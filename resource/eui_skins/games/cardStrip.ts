/*
 * Builds a cell from an empty picture, a shape without any drawing and a white label, for its user
 * to fill.
 */
import { image, label, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import { fonts } from "../kit";

export const CardGridSkin = skin(() => {
  const bg = image("");
  const light = part(new Shape());
  const text = label("", { x: 50, y: 10, size: 70, font: fonts.letters, color: "#ffffff" });
  return { bg, light, text };
});
