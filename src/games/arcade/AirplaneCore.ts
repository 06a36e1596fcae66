import { clamp } from "#platform/clamp";

/** Something in the air or on the ground; x and y are its middle. */
export interface Thing {
  x: number;
  y: number;
  readonly width: number;
  readonly height: number;
}

export type Means = "cargo" | "bomb" | "bullet" | "plane";

interface Shot {
  /** What it does in a step: fall, fly ahead, or neither. */
  way: readonly [x: number, y: number];
  meets: "ground" | "sky";
  /** Is it for the tiles that show what the plane carries, or for the others? */
  forSame: boolean;
  gain: number;
  loss: number;
  /** A mistake costs no life. */
  isHarmless?: true;
}

/** What can meet a tile, and what that counts. */
export const shots: Record<Means, Shot> = {
  cargo: { way: [0, 1], meets: "ground", forSame: true, gain: 100, loss: 100 },
  bomb: { way: [0, 1], meets: "ground", forSame: false, gain: 10, loss: 50 },
  bullet: { way: [1, 0], meets: "sky", forSame: false, gain: 10, loss: 20 },
  plane: { way: [0, 0], meets: "sky", forSame: true, gain: 20, loss: 20, isHarmless: true },
};

interface Events<Tile> {
  /** A second has passed: time for new tiles. */
  second(): void;
  met(by: Means, tile: Tile): void;
  /** Out of play, by a hit or because it has flown on. */
  gone(thing: Thing): void;
  /** The cargo fell past all tiles. */
  missed(): void;
}

/** How far everything gets in 20 ms. */
const STEP = 10;
const CLIMB = 5;
/** In steps of 20 ms. */
const SECOND = 50;
/** How far a tile must have come in before it can be shot. */
const SAFE = 200;
/** How far out a tile has gone for good. */
const BEYOND = 200;
const HIGHEST = 150;
const LOWEST = 300;

const holds = (tile: Thing, { x, y }: Thing) =>
  Math.abs(x - tile.x) <= tile.width / 2 && Math.abs(y - tile.y) <= tile.height / 2;

/** The flight: tiles come along the ground and through the sky, and the plane and what it lets go meet them. */
export class AirplaneCore<Tile extends Thing> {
  /** Up -1, down 1. */
  steering = 0;
  readonly ground = new Set<Tile>();
  readonly sky = new Set<Tile>();
  readonly flying: Record<Means, Set<Thing>>;
  #steps = 0;
  readonly #way: number;

  constructor(
    readonly plane: Thing,
    readonly area: { readonly width: number; readonly height: number },
    speed: number,
    readonly on: Events<Tile>,
  ) {
    this.#way = STEP * speed;
    this.flying = { cargo: new Set(), bomb: new Set(), bullet: new Set(), plane: new Set([plane]) };
  }

  /** Goes on by 20 ms, and tells how far everything got. The plane always climbs as fast. */
  update(): number {
    this.sink(CLIMB * this.steering);
    if (++this.#steps % SECOND === 0) this.on.second();
    for (const row of [this.ground, this.sky]) {
      for (const tile of row) {
        tile.x -= this.#way;
        if (tile.x < -BEYOND) this.#remove(tile, row);
      }
    }
    for (const means of Object.keys(shots) as Means[])
      for (const thing of this.flying[means]) this.#fly(thing, means);
    return this.#way;
  }

  /** The plane gets lower, or higher, but doesn't leave the sky. */
  sink(way: number): void {
    this.plane.y = clamp(this.plane.y + way, HIGHEST, this.area.height - LOWEST);
  }

  /** Nothing but the plane is left. */
  clear(): void {
    const { cargo, bomb, bullet } = this.flying;
    for (const things of [this.ground, this.sky, cargo, bomb, bullet] as Set<Thing>[])
      for (const thing of things) this.#remove(thing, things);
  }

  #fly(thing: Thing, means: Means): void {
    const { way, meets } = shots[means];
    const flying = this.flying[means];
    thing.x += way[0] * this.#way;
    thing.y += way[1] * this.#way;
    const tile = [...this[meets]].find(
      (one) => holds(one, thing) && !(means === "bullet" && this.#isSafe(one)),
    );
    if (tile) {
      this.on.met(means, tile);
      this.#remove(tile, this[meets]);
      if (means !== "plane") this.#remove(thing, flying);
    } else if (thing.x > this.area.width || thing.y > this.area.height) {
      this.#remove(thing, flying);
      if (means === "cargo") this.on.missed();
    }
  }

  #isSafe({ x, width }: Thing): boolean {
    return x - width / 2 >= this.area.width - SAFE;
  }

  #remove<T extends Thing>(thing: T, from: Set<T>): void {
    // A hit may have ended the flight, and cleared all.
    if (from.delete(thing)) this.on.gone(thing);
  }
}
