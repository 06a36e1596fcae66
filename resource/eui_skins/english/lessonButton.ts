/*
 * Builds the button of one lesson: a card with picture and caption, a pale cover with a lock, and
 * a numbered badge at the corner. Picture, caption and number start empty and are returned for
 * filling.
 */
import { box, group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, tones } from "../kit";

const [WIDTH, HEIGHT] = [240, 290];

export const LessonButtonSkin = skin(() => {
  const face = card(WIDTH, HEIGHT);
  const middle = { x: WIDTH / 2, center: true };
  const picture = image("", { ...middle, y: 128 });
  const caption = label("", {
    ...middle,
    y: 246,
    size: 32,
    font: fonts.title,
    color: ink,
    atMost: WIDTH - 36,
  });
  const suo = group(
    {},
    box(WIDTH, HEIGHT, { color: "#c9d3ea", alpha: 0.62, radius: 40 }),
    image("lock_png", { fit: 78, x: WIDTH - 26, y: HEIGHT - 92, center: true }),
  );
  const corner = { x: 18, y: 18, center: true };
  // With its middle at 18 and a radius of 32, the badge juts 14 beyond the card. It is made after
  // suo, so the cover doesn't dull it.
  box(64, 64, { ...corner, color: tones.orange[1], radius: 32, border: { color: "#ffffff", width: 5 } });
  const number = label("", { ...corner, size: 34, font: fonts.round, color: "#ffffff" });
  return { face, picture, caption, suo, number };
});
