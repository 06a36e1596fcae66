import { Figure } from "#platform/figure/Figure";
import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";

const [WIDTH, HEIGHT] = [190, 240];

/** A place at which somebody stands and talks. x and y are at the feet. */
export class Speaker extends View {
  /** Whether the child has made anybody speak here yet. */
  hasSpoken = false;
  #figure?: Figure;
  #motion = "";

  constructor() {
    super();
    this.sized(WIDTH, HEIGHT).anchor(0.5, 1);
  }

  get motion(): string {
    return this.#motion;
  }

  /** Puts this figure here, at rest. */
  become(name: string): void {
    this.destroyChildren();
    this.#figure = Figure.make(name);
    if (this.#figure) this.addChild(this.#figure).position.set(WIDTH / 2, HEIGHT);
    this.play("idle");
  }

  play(motion: string, times?: number): void {
    this.#motion = motion;
    this.#figure?.play(motion, times);
  }

  /** Plays a motion so many times, then goes on. */
  perform(motion: string, scope: Scope, then: () => void, times = 1): void {
    this.play(motion, times);
    scope.after(times * (this.#figure?.data.motions[motion]?.duration ?? 0), then);
  }
}
