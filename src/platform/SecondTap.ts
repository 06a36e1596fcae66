import type { PointData } from "pixi.js";
import { clock } from "./clock";

/** From the first tap to the second touch. */
const SOON_MS = 600;
/** In units: about a finger's width. */
const NEAR = 80;

interface Tap extends PointData {
  at: number;
}

/** A child often taps twice. Where the first tap has changed the screen, the second must not reach what has come. */
export class SecondTap {
  /** Of the fingers that are down, each with those that were spent by then. */
  #begun = new Map<number, { tap: Tap; before: Tap[] }>();
  /** That of the finger which came or went last: what happens now is its doing. */
  #last?: Tap;
  /** Whose second halves aren't heard. */
  #spent: Tap[] = [];

  /** Lets nobody hear the last tap's second half, if one comes. */
  ignore(): void {
    if (this.#last) this.#spent.push(this.#last);
  }

  /** A finger goes down there; tells whether that is to be heard. */
  admits({ x, y }: PointData, finger: number): boolean {
    const { now } = clock;
    this.#spent = this.#spent.filter(({ at }) => now - at < SOON_MS);
    if (this.#spent.some((tap) => Math.hypot(x - tap.x, y - tap.y) < NEAR)) return false;
    this.#last = { x, y, at: now };
    this.#begun.set(finger, { tap: this.#last, before: [...this.#spent] });
    return true;
  }

  /** A finger is lifted. */
  end(finger: number): void {
    const begun = this.#begun.get(finger);
    this.#begun.delete(finger);
    this.#last = begun && { ...begun.tap, at: clock.now };
    // After a whole tap elsewhere the child means what it does; what overlaps is the other hand's.
    this.#spent = this.#spent.filter((tap) => !begun?.before.includes(tap));
  }
}
