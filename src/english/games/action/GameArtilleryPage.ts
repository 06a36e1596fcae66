import type { PointData } from "pixi.js";
import { point } from "#games/shared/point";
import { clamp } from "#platform/clamp";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { ArtillerySkin } from "#skins/english/cannon";
import type { Balloon } from "./Balloon";
import { CannonBall } from "./CannonBall";
import { CannonPage } from "./CannonPage";

/** The ball's frame, however often the screen is drawn. */
const FRAME_MS = 1000 / 60;

/** The cannon that turns to the child's finger, and whose ball bounces off the walls. */
export class GameArtilleryPage extends Skinned(ArtillerySkin, CannonPage) {
  /** In degrees to the right of straight up. */
  protected readonly aimRange: readonly [least: number, most: number] = [-60, 60];
  #ball?: CannonBall;

  override addEvents(): void {
    super.addEvents();
    // Once for the page: a finger that stays on the glass goes on aiming, from shot to shot and level to level.
    const turn = (touch: PointData) => {
      if (!this.play.ended) this.setAngle(this.field.toLocal(touch, stage.root));
    };
    point(this.field, this.scope, { begin: turn, move: turn, end: turn });
  }

  protected override deal(): void {
    super.deal();
    this.resetAim();
  }

  /** The cannon stands upright. */
  protected resetAim(): void {
    this.pao.angle = 0;
  }

  /** A touch below the cannon's pivot doesn't turn it. */
  protected setAngle({ x, y }: PointData): void {
    const [least, most] = this.aimRange;
    if (y >= this.pao.y) return;
    const degrees = (Math.atan2(x - this.pao.x, this.pao.y - y) * 180) / Math.PI;
    this.pao.angle = clamp(degrees, least, most);
  }

  /** A ball that still flies starts again, with no less speed than it has left. */
  protected setBall(muzzle: PointData, charge: number): void {
    const ball = new CannonBall(muzzle, this.pao.angle, Math.max(charge, this.#ball?.speed ?? 0));
    this.#ball = ball;
    this.flight.every(FRAME_MS, () => this.#updateView(ball));
  }

  protected override gameover(reached?: Balloon): void {
    this.#ball = undefined;
    super.gameover(reached);
    this.resetAim();
  }

  #updateView(ball: CannonBall): void {
    const { field, objBlock, bullet } = this;
    ball.bounce(field.width, objBlock.visible ? objBlock.boxIn(field) : undefined);
    const reached = this.backObj.find((balloon) => ball.isIn(balloon.boxIn(field)));
    if (ball.isSpent) this.gameover();
    else if (reached) this.gameover(reached);
    else {
      bullet.angle += 10 * ball.speed;
      ball.fly();
      bullet.position.copyFrom(ball);
    }
  }
}
