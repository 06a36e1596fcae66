/*
 * Draws an open line through the given points and lays a row of spark pictures over it. Each
 * straight part is divided evenly among its sparks, and a timer of the given scope changes their
 * frames together.
 */
import type { PointData } from "pixi.js";
import type { Scope } from "#platform/Scope";
import { Picture } from "#platform/view/Picture";
import { Shape } from "#platform/view/Shape";
import { tones } from "#skins/kit";

const FRAMES = 4;
const FRAME_MS = 20;
/** About as long as a spark is. */
const STEP = 105;

/** A line along a path, with sparks that run on it. */
export class LinkPath extends Shape {
  constructor(path: readonly PointData[], scope: Scope) {
    super();
    // Touches pass through the line and its sparks to what lies beneath.
    this.eventMode = "none";
    for (const stroke of [
      { color: "#ffffff", width: 24 },
      { color: tones.orange[1], width: 14 },
    ]) {
      // Without false the line would also run from the last point back to the first.
      this.draw.poly([...path], false).stroke({ ...stroke, cap: "round", join: "round" });
    }
    const sparks = path.slice(1).flatMap((to, i) => sparksBetween(path[i]!, to));
    this.addChild(...sparks.map(({ picture }) => picture));
    let frame = 0;
    const light = () => {
      // Runs 1, 2, 3, 4 and then 1 again.
      frame = (frame % FRAMES) + 1;
      for (const { picture, length } of sparks) {
        picture.source = `xian000${frame}_png`;
        picture.width = length;
      }
    };
    light();
    scope.every(FRAME_MS, light);
  }
}

function sparksBetween(from: PointData, to: PointData) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  // A part 250 long gets 3 sparks of about 83 each; two equal points get none, so nothing is
  // divided by 0.
  const count = Math.ceil(Math.hypot(dx, dy) / STEP);
  return Array.from({ length: count }, (_, i) => {
    const picture = new Picture().anchor();
    const part = (i + 0.5) / count;
    picture.position.set(from.x + dx * part, from.y + dy * part);
    picture.rotation = Math.atan2(dy, dx);
    return { picture, length: Math.hypot(dx, dy) / count };
  });
}
