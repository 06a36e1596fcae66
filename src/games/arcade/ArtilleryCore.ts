import type { PointData } from "pixi.js";

const FULL = 100;
/** How many steps of 10 ms a shell flies, if nothing stops it. */
const STEPS = 100;

/** How strong a shot gets while the button is held: it grows for a second, falls for a second, and so on. */
export const chargeAfter = (ms: number): number => FULL - Math.abs(FULL - ((ms / 10) % (2 * FULL)));

/** A shell on its way up. It slows down, and the side edges throw it back. */
export class Shell {
  x: number;
  y: number;
  #left = STEPS;

  constructor(
    from: PointData,
    public degrees: number,
    readonly charge: number,
    /** From one side edge to the other. */
    readonly width: number,
  ) {
    this.x = from.x;
    this.y = from.y;
  }

  /** Goes on by 10 ms, and tells whether it still flies. */
  fly(): boolean {
    const angle = (this.degrees * Math.PI) / 180;
    const way = 0.004 * this.charge * this.#left;
    const dx = way * Math.cos(angle);
    this.x += dx;
    this.y += way * Math.sin(angle);
    this.#left--;
    if (dx > 0 ? this.x >= this.width : this.x <= 0) this.degrees = 540 - this.degrees;
    return this.#left > 0 && this.y >= 0;
  }
}
