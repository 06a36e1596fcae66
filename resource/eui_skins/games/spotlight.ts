import { box, group } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { ink } from "../kit";

const RAYS = 12;
const LENGTH = 1000;

/** Light that falls from behind in all directions. */
function light(): Shape {
  const shape = new Shape();
  for (let i = 0; i < RAYS; i++) {
    const [from, to] = [i, i + 0.5].map((ray) => (ray / RAYS) * 2 * Math.PI);
    shape.draw
      .moveTo(0, 0)
      .lineTo(LENGTH * Math.cos(from!), LENGTH * Math.sin(from!))
      .lineTo(LENGTH * Math.cos(to!), LENGTH * Math.sin(to!));
  }
  shape.draw.fill({ color: "#fff3b0", alpha: 0.4 });
  return note(shape);
}

/** Shows something before a turning light, over all the rest. The content stands about its own origin. */
export function spotlight(...content: View[]) {
  const Img_Guang = light();
  const GP_Mask = group(
    { pin: { fill: true }, visible: false },
    box(0, 0, { color: ink, alpha: 0.5, pin: { fill: true } }),
    group({ width: 0, height: 0, pin: { centerX: 0, centerY: 0 } }, Img_Guang, ...content),
  );
  return { Img_Guang, GP_Mask };
}
