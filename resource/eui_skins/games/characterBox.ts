/*
 * Draws a copybook square of a given size with a character in it. At size 100 the guides cross at
 * 50 and run from 8 to 92, and the character is set at 80. The sheet lies beneath the guides and
 * the guides beneath the character, which is also returned by name so that it can be changed.
 */
import { box, group, label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import { fonts, ink } from "../kit";

/** A character in a square of a copybook. */
export function characterBox(text: string, size: number) {
  const guides = note(new Shape());
  const [middle, end] = [size / 2, size - 8];
  guides.draw
    .moveTo(8, middle)
    .lineTo(end, middle)
    .moveTo(middle, 8)
    .lineTo(middle, end)
    .stroke({ color: "#f3c9a5", width: 2 });
  const character = label(text, {
    x: middle,
    y: middle,
    center: true,
    size: size * 0.8,
    font: fonts.characters,
    color: ink,
  });
  const sheet = box(size, size, {
    color: "#ffffff",
    radius: size * 0.14,
    border: { color: "#ffb45c", width: 5 },
  });
  return Object.assign(group({ width: size, height: size }, sheet, guides, character), { character });
}
