import { group, image, type Place } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import type { View } from "#platform/view/View";

const OPENING = { width: 250, height: 128 };

/** A hole in the ground, about x and y. Of what is in it, only so much can be seen and touched as has come up. */
export function burrow(content: View, at: Place = {}): View {
  const above = new Shape();
  above.draw
    .rect(-150, -320, 300, 320)
    .ellipse(0, 0, OPENING.width / 2 - 10, OPENING.height / 2 - 14)
    .fill("#ffffff");
  const inside = group({}, content);
  inside.mask = above.draw;
  return group(at, image("hole_png", { center: true, ...OPENING }), above, inside);
}
