import { wordsOf } from "#english/words";
import { chance } from "#platform/chance";
import { clock } from "#platform/clock";
import { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

const SIZE = 200;
/** Where it is thrown from, below the scene, and how it flies: in units and seconds. */
const GROUND = 1000;
const SPEED_Y = -900;
const GRAVITY = 500;
const SPREAD = 180;
/** On its head a six is a nine, and a b is a q: numbers and letters only lean. */
const UPRIGHT = new RegExp(`^(${wordsOf("numbers").join("|")})$|^(big|small)`);
const LEANING = 0.15;

const FLIGHT_MS = (-2000 * SPEED_Y) / GRAVITY;

/** A word's picture that is thrown up, tumbles, and falls back. */
export class eCutCell extends View {
  #flight = new Scope();

  constructor(readonly cutString: string) {
    super();
    this.addChild(image(`${cutString}_png`, { fit: SIZE, x: SIZE / 2, y: SIZE / 2, center: true }));
    this.sized(SIZE).anchor();
  }

  /** Flies from below `initX`, and is gone when it has fallen. */
  throw(initX: number, scope: Scope, onFallen: () => void): void {
    const [speedX, speedRotate] = [0, 1].map(() => SPREAD * (chance.random() - 0.5)) as [number, number];
    const spin = UPRIGHT.test(this.cutString) ? speedRotate * LEANING : speedRotate;
    const beginTime = clock.now;
    const freeFalling = () => {
      const s = (clock.now - beginTime) / 1000;
      this.position.set(initX + speedX * s, GROUND + SPEED_Y * s + (GRAVITY * s * s) / 2);
      this.angle = spin * s;
    };
    freeFalling();
    this.#flight = scope.child();
    this.#flight.frame(freeFalling);
    this.#flight.after(FLIGHT_MS, () => {
      onFallen();
      this.destroy({ children: true });
    });
  }

  /** Stops where it is, swells once, and is gone. */
  cutFruit(scope: Scope): void {
    this.#flight.end();
    this.eventMode = "none";
    scope
      .move<View>(this)
      .to({ zoom: 1.5 }, 300)
      .to({ zoom: 1 }, 300)
      .call(() => this.destroy({ children: true }));
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#flight.end();
    super.destroy(options);
  }
}
