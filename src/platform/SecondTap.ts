import type { PointData } from "pixi.js";
import { clock } from "./clock";

/** Who taps again within this time goes on tapping. */
const SOON_MS = 600;
/** In units: about a finger's width. */
export const NEAR = 80;
/** A child that goes on tapping needs so long to see what is new. */
export const SEEN_MS = 2000;

interface Tap extends PointData {
  /** When the finger came or went last: it may pause also while the clock stands. */
  at: number;
}

/** Going on from this tap isn't heard. */
interface Spent {
  tap: Tap;
  until: number;
}

/** A child often taps twice, or more often. What comes up under its finger meanwhile isn't touched by that. */
export class SecondTap {
  /** Of the fingers that are down, each with those that were spent by then. */
  #begun = new Map<number, { tap: Tap; before: Spent[] }>();
  /** That of the finger which came or went last: what happens now is its doing. */
  #last?: Tap;
  #spent: Spent[] = [];

  /** Something new has come up: lets nobody hear how the last tap goes on before the child can have seen that. */
  ignore(): void {
    if (this.#last) this.#spent.push({ tap: this.#last, until: clock.now + SEEN_MS });
  }

  /** A finger goes down there; tells whether that is to be heard. Nobody means what can't be seen yet. */
  admits({ x, y }: PointData, finger: number, isSeen: boolean): boolean {
    this.#forget();
    this.#last = { x, y, at: clock.lived };
    const goingOn = this.#spent.filter(({ tap }) => Math.hypot(x - tap.x, y - tap.y) < NEAR);
    for (const spent of goingOn) spent.tap = this.#last;
    const isHeard = isSeen && goingOn.length === 0;
    this.#begun.set(finger, { tap: this.#last, before: isHeard ? [...this.#spent] : [] });
    return isHeard;
  }

  /** A finger is lifted. */
  end(finger: number): void {
    const begun = this.#begun.get(finger);
    if (!begun) return;
    this.#begun.delete(finger);
    // After a whole tap elsewhere the child means what it does; what overlaps is the other hand's.
    this.#forget(begun.before);
    this.#last = begun.tap;
    this.#last.at = clock.lived;
  }

  /** Drops those that didn't go on in time, and these. */
  #forget(before: Spent[] = []): void {
    const { now, lived } = clock;
    this.#spent = this.#spent.filter(
      (one) => lived - one.tap.at < SOON_MS && now < one.until && !before.includes(one),
    );
  }
}
