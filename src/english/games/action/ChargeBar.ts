import { drone } from "#core/speak";
import type { Scope } from "#platform/Scope";
import { box, image } from "#platform/view/build";
import { View } from "#platform/view/View";

const FULL = 25;
const STEP_MS = 100;
const PITCH = 7;
const MARGIN = 11;

/** Fills from the bottom, with a rising sound, while a button is held. */
export class ChargeBar extends View {
  /** In steps. */
  charge = 0;
  readonly #rrArr: View[] = [];
  #charging?: Scope;

  constructor() {
    super();
    this.sized(44 + 2 * MARGIN, FULL * PITCH + 2 * MARGIN);
    this.addChild(box(this.width, this.height, { color: "#ffffff", alpha: 0.9, radius: 16 }));
    for (let i = FULL - 1; i >= 0; i--) {
      const at = { x: MARGIN, y: MARGIN + i * PITCH };
      this.addChild(image("y1_png", at));
      this.#rrArr.push(this.addChild(image("r1_png", { ...at, visible: false })));
    }
  }

  /** Charges until it is stopped or the scope ends. A second press changes nothing. */
  start(scope: Scope): void {
    if (this.#charging) return;
    const charging = scope.child();
    const sound = drone(charging, "xuli_mp3");
    charging.every(STEP_MS, () => {
      if (this.charge === FULL) sound.stop();
      else this.#light(++this.charge);
    });
    charging.own(() => {
      this.#charging = undefined;
      this.#light(0);
    });
    this.#charging = charging;
  }

  /** The charge stays, for the next press to add to. */
  stop(): void {
    this.#charging?.end();
  }

  /** Stops, and gives up its charge. */
  empty(): number {
    const { charge } = this;
    this.stop();
    this.charge = 0;
    return charge;
  }

  #light(count: number): void {
    this.#rrArr.forEach((segment, i) => {
      segment.visible = i < count;
    });
  }
}
