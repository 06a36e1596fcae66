import { apart, type Point } from "./lines";
import type { Tracing } from "./Trace";

const REACH = 70;

/** A dot is written by touching it. */
export class DotTrace implements Tracing {
  constructor(readonly dot: Point) {}

  begin(at: Point): boolean {
    return apart(this.dot, at) < REACH;
  }

  move(): "done" {
    return "done";
  }

  back(): undefined {}
}
