import type { PointData } from "pixi.js";
import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";

const SIZE = { width: 132, height: 174 };
const JUMP = { height: 200, ms: 300 };

/** The lion on its skateboard. It stands where its wheels are. */
export class ToneRole extends View {
  readonly #body = new View();
  readonly #figure = Utils.playDb("shizihuaban", this.#body, { motion: "qianjin", scaleX: 0.6 });
  #isJumping = false;

  constructor() {
    super();
    this.addChild(this.#body);
  }

  /** Rides along the way, so many units a millisecond. */
  ride(way: PointData[], speed: number, play: Scope, then: () => void): void {
    this.position.copyFrom(way[0]!);
    const ride = play.move(this as ToneRole);
    way.slice(1).forEach((to, i) => {
      const from = way[i]!;
      ride
        .call(() => {
          this.#body.rotation = Math.atan2(to.y - from.y, to.x - from.x);
        })
        .to({ x: to.x, y: to.y }, Math.hypot(to.x - from.x, to.y - from.y) / speed);
    });
    ride.call(then);
  }

  jump(play: Scope): void {
    if (this.#isJumping) return;
    this.#isJumping = true;
    SoundManager.playEffect("jump_mp3");
    this.#figure?.play("tiao", 1);
    play
      .move(this.#body)
      .to({ y: -JUMP.height }, JUMP.ms, ease.sineOut)
      .to({ y: 0 }, JUMP.ms, ease.sineIn)
      .call(() => {
        this.#isJumping = false;
        this.#figure?.play("qianjin");
      });
  }

  /** Whether a point of the track is between its wheels and the top of its mane; a jump leaves out nothing. */
  touches({ x, y }: PointData): boolean {
    const above = this.y - y;
    return Math.abs(x - this.x) < SIZE.width / 2 && above >= 0 && above < SIZE.height - this.#body.y;
  }
}
