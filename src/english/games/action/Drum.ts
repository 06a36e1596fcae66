import { swell } from "#games/shared/motions";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

const WIDTH = 224;
const HEIGHT = 286;
/** The middle of its head. */
const HEAD = { x: WIDTH / 2, y: 113 };
const REST_MS = 1000;

/** A drum with a word's picture on its head. After a beat it rests, with the sticks lying on it. */
export class Drum extends View {
  readonly #picture = image("", { ...HEAD, center: true });
  readonly #sticks = image("drumsticks_png", { ...HEAD, fit: 250, center: true, visible: false });
  #word = "";

  constructor() {
    super();
    this.addChild(image("drum_png", { width: WIDTH, height: HEIGHT }), this.#picture, this.#sticks);
    this.sized(WIDTH, HEIGHT).anchor();
  }

  get word(): string {
    return this.#word;
  }

  set word(word: string) {
    this.#word = word;
    this.#picture.source = `${word}_png`;
    this.#picture.fit(132);
  }

  /** Hears beats while the scope lasts. */
  listen(scope: Scope, onBeat: () => void): void {
    this.#sticks.visible = false;
    const touches = scope.touch(this, {
      begin: () => {
        touches.stop();
        scope.after(REST_MS, () => this.listen(scope, onBeat));
        swell(this, scope, 1.1, 100);
        Object.assign(this.#sticks, { visible: true, y: HEAD.y - 150 });
        scope
          .move(this.#sticks)
          .to({ y: HEAD.y - 50 }, 80)
          .to({ y: HEAD.y - 90 }, 160);
        onBeat();
      },
    });
  }
}
