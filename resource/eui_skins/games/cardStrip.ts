import { image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts } from "../kit";

export const CardGridSkin = skin(() => {
  const bg = image("");
  const text = label("", { x: 50, y: 4, size: 70, font: fonts.letters, color: "#ffffff" });
  return { bg, text };
});
