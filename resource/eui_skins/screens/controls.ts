/*
 * Builds two small controls, each returning the one view that its user changes.
 */
import { box, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, ink, roundButton } from "../kit";

export const MusicButtonSkin = skin(() => {
  const Img = image("", { center: true });
  roundButton("blue", Img, { x: 42, y: 42 });
  return { Img };
});

/** A line of text that wanders through a window. */
export const NoticeStripSkin = skin(() => {
  box(750, 70, { color: ink, alpha: 0.45, radius: 35 });
  const msgLabel = label("", { x: 100, y: 15, size: 34, font: `Arial, ${fonts.title}`, color: "#ffffff" });
  // The window is no child of the label, so it stays put while the text moves; 30 + 690 leaves 30
  // free at the right of 750.
  msgLabel.mask = box(690, 55, { x: 30, y: 15 }).draw;
  return { msgLabel };
});
