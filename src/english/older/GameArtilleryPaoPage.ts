import type { PointData } from "pixi.js";
import { Skinned } from "#platform/view/Component";
import { ArtilleryPaoSkin } from "#skins/english/olderAction";
import { along } from "../games/action/CannonBall";
import { CannonPage } from "../games/action/CannonPage";
import { type Levels, levels } from "../words";

const FARM = levels("cat, bull, chicken, dog", "pig, sheep, turtle, horse");
/** What a step of charge adds to the throw, and to its time. */
const LENGTH = 40;
const STEP_MS = 48;
const LEAST_MS = 800;

/** The cannon that can't be turned: the charge alone decides on which balloon the ball comes down. */
export class GameArtilleryPaoPage extends Skinned(ArtilleryPaoSkin, CannonPage) {
  protected override readonly hitSound = "click_mp3";

  protected override get objImages(): Levels {
    return this.topic === "farm" ? FARM : super.objImages;
  }

  protected override get background(): string {
    return "farmSimpleBack_jpg";
  }

  protected override onend(): void {
    if (this.isFlying) this.bar.empty();
    else super.onend();
  }

  protected setBall(muzzle: PointData, charge: number): void {
    // Measured from the field's edge, wherever the cannon stands.
    const top = along({ x: 0, y: muzzle.y }, this.pao.angle, LENGTH * charge);
    const end = { x: 2.1 * top.x, y: muzzle.y + 30 };
    const throwing = { factor: 0 };
    this.flight
      .move(throwing)
      .to({ factor: 1 }, LEAST_MS + STEP_MS * charge)
      .call(() => this.#moveOver(end.x));
    this.flight.frame(() => {
      const f = throwing.factor;
      for (const axis of ["x", "y"] as const)
        this.bullet[axis] = (1 - f) ** 2 * muzzle[axis] + 2 * f * (1 - f) * top[axis] + f ** 2 * end[axis];
      this.bullet.angle += 4 * (1 - f) * charge;
    });
  }

  #moveOver(x: number): void {
    this.gameover(
      this.backObj.find((balloon) => {
        const { left, right } = balloon.boxIn(this.field);
        return left < x && x < right;
      }),
    );
  }
}
