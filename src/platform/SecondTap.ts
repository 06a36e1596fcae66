import type { PointData } from "pixi.js";
import { clock } from "./clock";

/** From the first touch to the second. */
const SOON_MS = 600;
/** In units: about a finger's width. */
const NEAR = 80;

/** A child often taps twice. Where the first tap has changed the screen, the second must not reach what has come. */
export class SecondTap {
  #first?: PointData & { at: number; isSpent: boolean };

  /** Lets nobody hear the last tap's second half, if one comes. */
  ignore(): void {
    if (this.#first) this.#first.isSpent = true;
  }

  /** A finger goes down there; tells whether that is to be heard. */
  admits({ x, y }: PointData): boolean {
    const first = this.#first;
    if (first?.isSpent && clock.now - first.at < SOON_MS && Math.hypot(x - first.x, y - first.y) < NEAR)
      return false;
    this.#first = { x, y, at: clock.now, isSpent: false };
    return true;
  }
}
