import type { PointData } from "pixi.js";

export interface Area extends PointData {
  width: number;
  height: number;
}

const RADIUS = 18;
/** A ball that gets so far down is lost. */
const DEPTH = 1500;
/** What a frame takes from its speed. */
const SLOWING = 0.1;
/** The rim of a picture's frame, which counts for nothing. */
const RIM = 7;

const within = (value: number, from: number, length: number) => value >= from && value <= from + length;
const near = (value: number, edge: number) => Math.abs(value - edge) <= RADIUS;

/** The point so far from another, at so many degrees to the right of straight up. */
export function along({ x, y }: PointData, degrees: number, way: number): PointData {
  const angle = (degrees * Math.PI) / 180;
  return { x: x + way * Math.sin(angle), y: y - way * Math.cos(angle) };
}

/** A ball without weight: it flies straight, bounces, and slows down until it stops. */
export class CannonBall {
  x: number;
  y: number;
  readonly #way: PointData;

  constructor(
    from: PointData,
    degrees: number,
    /** In units a frame. */
    public speed: number,
  ) {
    this.x = from.x;
    this.y = from.y;
    this.#way = along({ x: 0, y: 0 }, degrees, 1);
  }

  get isSpent(): boolean {
    return this.speed < SLOWING / 2 || this.y >= DEPTH;
  }

  isIn({ x, y, width, height }: Area): boolean {
    return this.x > x + RIM && this.x < x + width - RIM && this.y > y + RIM && this.y < y + height - RIM;
  }

  /** The walls, the ceiling and the block turn it away. */
  bounce(rightWall: number, block?: Area): void {
    if (this.x >= rightWall) this.#turn("x", rightWall, -1);
    else if (this.x <= RADIUS) this.#turn("x", RADIUS, 1);
    else if (this.y <= RADIUS) this.#turn("y", RADIUS, 1);
    else if (block) this.#bounceOff(block);
  }

  fly(): void {
    this.x += this.speed * this.#way.x;
    this.y += this.speed * this.#way.y;
    this.speed -= SLOWING;
  }

  #bounceOff({ x, y, width, height }: Area): void {
    const [isAlong, isBeside] = [within(this.x, x, width), within(this.y, y, height)];
    if (isAlong && near(this.y, y + height)) this.#turn("y", y + height + RADIUS, 1);
    else if (isAlong && near(this.y, y)) this.#turn("y", y - RADIUS, -1);
    else if (isBeside && near(this.x, x)) this.#turn("x", x - RADIUS, -1);
    else if (isBeside && near(this.x, x + width)) this.#turn("x", x + width + RADIUS, 1);
  }

  /** Always away from the edge: a ball that only grazes it isn't drawn inside. */
  #turn(axis: "x" | "y", edge: number, away: 1 | -1): void {
    this[axis] = edge;
    this.#way[axis] = away * Math.abs(this.#way[axis]);
  }
}
