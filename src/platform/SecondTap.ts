import type { PointData } from "pixi.js";
import { clock } from "./clock";

/** From the first tap to the second touch. */
const SOON_MS = 600;
/** In units: about a finger's width. */
const NEAR = 80;
/** A child that goes on tapping needs so long to see that something new is asked. */
const SEEN_MS = 1000;

interface Tap extends PointData {
  at: number;
}

/** A tap whose second half isn't heard. */
interface Spent extends Tap {
  /** Until then, who isn't heard and taps once more isn't heard again. */
  until: number;
}

/** A child often taps twice. Where the first tap has changed the screen, the second must not reach what has come. */
export class SecondTap {
  /** Of the fingers that are down, each with those that were spent by then. */
  #begun = new Map<number, { tap: Tap; before: Spent[] }>();
  /** That of the finger which came or went last: what happens now is its doing. */
  #last?: Tap;
  /** Whose second halves aren't heard. */
  #spent: Spent[] = [];

  /** Lets nobody hear the last tap's second half, if one comes. */
  ignore(): void {
    this.#spend(0);
  }

  /** Something new is asked: lets nobody hear how the child goes on tapping before it can have seen that. */
  ignoreTapping(): void {
    this.#spend(SEEN_MS);
  }

  /** A finger goes down there; tells whether that is to be heard. */
  admits({ x, y }: PointData, finger: number): boolean {
    const { now } = clock;
    this.#spent = this.#spent.filter(({ at }) => now - at < SOON_MS);
    const firsts = this.#spent.filter((tap) => Math.hypot(x - tap.x, y - tap.y) < NEAR);
    for (const tap of firsts) if (now < tap.until) tap.at = now;
    if (firsts.length > 0) return false;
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

  #spend(ms: number): void {
    if (this.#last) this.#spent.push({ ...this.#last, until: clock.now + ms });
  }
}
