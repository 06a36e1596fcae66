import type { PointData } from "pixi.js";
import type { Scope } from "../../../platform/Scope";
import { Picture } from "../../../platform/view/Picture";
import { View } from "../../../platform/view/View";

const FRAMES = 4;
const FRAME_MS = 20;
/** A spark is a little longer than its step, so that the line has no gaps. */
const OVERLAP = 1.12;

/** Sparks that run along a path, one for each step. */
export class LinkPath extends View {
  constructor(corners: readonly PointData[], step: number, scope: Scope) {
    super();
    this.eventMode = "none";
    const sparks = corners.slice(1).flatMap((to, i) => {
      const from = corners[i]!;
      const [dx, dy] = [to.x - from.x, to.y - from.y];
      const steps = Math.round(Math.hypot(dx, dy) / step);
      return Array.from({ length: steps }, (_, k) => {
        const spark = new Picture().anchor();
        const part = (k + 0.5) / steps;
        spark.position.set(from.x + dx * part, from.y + dy * part);
        spark.rotation = Math.atan2(dy, dx);
        return spark;
      });
    });
    this.addChild(...sparks);
    let frame = 0;
    const light = () => {
      frame = (frame % FRAMES) + 1;
      for (const spark of sparks) {
        spark.source = `xian000${frame}_png`;
        spark.width = step * OVERLAP;
      }
    };
    light();
    scope.every(FRAME_MS, light);
  }
}
