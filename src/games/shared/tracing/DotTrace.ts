import type { Point } from "./lines";
import { isAtStart, type Tracing } from "./Trace";

/** A dot is written by touching it. */
export class DotTrace implements Tracing {
  constructor(readonly dot: Point) {}

  begin(at: Point): boolean {
    return isAtStart(this.dot, at);
  }

  move(): "done" {
    return "done";
  }

  back(): undefined {}
}
