/*
 * Draws one entry of a topic menu: a disc, a stand for the figure, and a name board with a number
 * on its left and a lock on its right. The labels start out empty and are returned with the stand
 * and the lock, for the page's user to fill in or switch. Measurements across start from the
 * middle of ENTRY's width, so the parts keep their distances if that width changes.
 */
import { vertical } from "#platform/view/Button";
import { box, group, image, label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import { card, fonts, ink, tones } from "../kit";

export const ENTRY = { width: 360, height: 350, ground: 260 };

/** A figure before a bright disc, above a board with its name. */
export const TopicEntrySkin = skin(() => {
  const x = ENTRY.width / 2;
  const disc = note(new Shape());
  // A faint shadow, drawn first so that the disc covers all but its lower rim.
  disc.draw.circle(x, 150, 150).fill({ color: ink, alpha: 0.08 });
  disc.draw
    .circle(x, 142, 146)
    .fill(vertical("#ffffff", "#fff0c2"))
    .stroke({ color: tones.orange[0], width: 8 });
  const stand = group({ x, y: ENTRY.ground });
  // Ends at 262 + 88 = 350, exactly the entry's height, so a taller board would stick out below.
  card(270, 88, { x: x - 135, y: 262, radius: 44 });
  // At most 190 wide, the text runs from 85 to 275 and so stays between the number's circle, which
  // ends at 78, and the lock, which starts at 277.
  const middle = { x, center: true, atMost: 190 };
  const word = label("", { ...middle, y: 292, size: 36, font: fonts.round, color: tones.orange[2] });
  const caption = label("", { ...middle, y: 325, size: 23, font: fonts.title, color: ink });
  const left = { x: x - 132, y: 306, center: true };
  box(60, 60, { ...left, color: tones.orange[1], radius: 30, border: { color: "#ffffff", width: 5 } });
  const number = label("", { ...left, size: 32, font: fonts.round, color: "#ffffff" });
  const suo = image("lock_png", { name: "suo", fit: 70, x: x + 132, y: 302, center: true });
  return { stand, word, caption, number, suo };
});
