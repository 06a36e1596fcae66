import { along, apart, type Line, nearest, type Point } from "./lines";
import type { Tracing } from "./Trace";

/** A touch this near to the start begins a trace. */
const ZONE = 80;
/** How far the finger may stray from the line. */
const REACH = 72;
/** The colour grows and runs back by steps of this length. */
const STEP = 10;
/** The finger is looked for so many steps ahead and behind, so that it can't skip a bowl. */
const SIGHT = 8;
/** Who came down beside the start may still be on the way to the line for so many steps. */
const SET_OUT = 3;
/** A touch that begins a trace lies beside one of so many steps. */
const FIRST = 12;

/** Follows a finger along a line, which takes on colour from its start up to the finger. */
export class PartTrace implements Tracing {
  readonly #places: Line;
  #began = 0;
  #reached = 0;
  #finger: Point;

  constructor(way: Line) {
    this.#places = along(way, STEP);
    this.#finger = way[0]!;
  }

  begin(at: Point): boolean {
    const [x, y] = this.#places[0]!;
    if (Math.abs(at[0] - x) >= ZONE || Math.abs(at[1] - y) >= ZONE) return false;
    this.#began = nearest(this.#places.slice(0, FIRST), at).index;
    this.#reached = 0;
    this.#finger = at;
    return true;
  }

  move(to: Point): Line | "done" | "lost" {
    // A quick finger is heard of only now and then.
    const passed = along([this.#finger, to], STEP).slice(1);
    this.#finger = to;
    for (const at of passed) {
      const from = Math.max(0, this.#reached - SIGHT);
      const { index, off } = nearest(this.#places.slice(from, this.#reached + SIGHT), at);
      if (off > (this.#reached < SET_OUT ? ZONE * Math.SQRT2 : REACH)) return "lost";
      this.#reached = from + index;
      // It is written when its end is in sight, but not by a finger that only crosses it.
      const left = Math.max(this.#places.length - 1 - this.#reached, apart(at, this.#places.at(-1)!) / STEP);
      if (left <= SIGHT && left < this.#reached - this.#began) return "done";
    }
    return this.#coloured();
  }

  back(): Line | undefined {
    this.#reached--;
    return this.#reached > 0 ? this.#coloured() : undefined;
  }

  #coloured(): Line {
    return this.#places.slice(0, this.#reached + 1);
  }
}
