import type { PointData } from "pixi.js";
import { ColorData } from "#core/constants";
import type { Scope } from "#platform/Scope";
import { Shape } from "#platform/view/Shape";
import { tones } from "#skins/kit";

const BLINKS = 3;

/** A line between two cards: green when they belong together, else red. */
export class LinkLine extends Shape {
  constructor(from: PointData, to: PointData, isRight: boolean) {
    super();
    const color = isRight ? tones.green[1] : ColorData.Warning;
    for (const stroke of [
      { color: ColorData.White, width: 20 },
      { color, width: 10 },
    ]) {
      this.draw
        .moveTo(from.x, from.y)
        .lineTo(to.x, to.y)
        .stroke({ ...stroke, cap: "round" });
    }
  }

  /** The line is seen to be judged before anything follows from it. */
  blink(scope: Scope, then: () => void): void {
    const motion = scope.move<LinkLine>(this);
    for (let i = 0; i < BLINKS; i++) {
      if (i > 0) motion.wait(100);
      motion.to({ alpha: 0 }, 10).wait(100).to({ alpha: 1 }, 10);
    }
    motion.call(then);
  }
}
