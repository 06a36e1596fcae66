import { group, image, label } from "#platform/view/build";
import { fonts } from "../kit";

/** A plate with a piece of a word on it; `plate` is its colour, 1 to 5. */
export function letterTile(text: string, plate: number, style: { size?: number; font?: string } = {}) {
  const picture = image(`spell_cell_bg_${plate}_png`);
  const letters = label(text, {
    size: 90,
    font: fonts.letters,
    ...style,
    bold: true,
    color: "#ffffff",
    x: 80,
    y: 68,
    center: true,
    atMost: 136,
  });
  const tile = group({ width: 160, height: 150, center: true }, picture, letters);
  return Object.assign(tile, { text, picture, letters });
}
export type LetterTile = ReturnType<typeof letterTile>;
