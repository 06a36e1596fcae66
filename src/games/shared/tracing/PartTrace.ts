import { DrawType } from "#course/strokes";
import type { Line, Point } from "./lines";
import { type Course, isCurved, isInside, type Rect, type Slice, straightFill, type Tracing } from "./Trace";

/** A touch this near to the start begins a trace. */
const ZONE = 80;
/** How far the finger may stray from the line. */
const REACH = 72;
/** How far the colour runs back at a time, in units or in degrees. */
const BACK = { straight: 10, curved: 5 };
/** A finger that cuts a corner doesn't take the colour of a curve with it. */
const LEAP = 80;

/** How far a point is from a line. */
export function distance(line: Line, [x, y]: Point): number {
  return Math.min(
    ...line.map(([fromX, fromY], i) => {
      const [dx, dy] = [(line[i + 1]?.[0] ?? fromX) - fromX, (line[i + 1]?.[1] ?? fromY) - fromY];
      const along = ((x - fromX) * dx + (y - fromY) * dy) / (dx * dx + dy * dy || 1);
      const part = Math.max(0, Math.min(1, along));
      return Math.hypot(x - fromX - part * dx, y - fromY - part * dy);
    }),
  );
}

/**
 * Follows a finger along a part of an English letter. The colour grows from an edge, or turns from straight up
 * about the middle of the side that a bowl is open to; when the finger leaves, it runs back.
 */
export class PartTrace implements Tracing {
  /** In units, or in degrees. */
  #filled = 0;

  /** The part's box is that of its ink. */
  constructor(readonly part: Course) {}

  begin([x, y]: Point): boolean {
    const [startX, startY] = this.part.way[0]!;
    const begins = Math.abs(x - startX) < ZONE && Math.abs(y - startY) < ZONE;
    if (begins) this.#filled = 0;
    return begins;
  }

  move(at: Point): Rect | Slice | "done" | "lost" {
    const { kind, goal, way, box } = this.part;
    if (isInside(goal, at)) return "done";
    if (distance(way, at) > REACH) return "lost";
    const reached = this.#measure(at);
    if (!isCurved(kind) || reached - this.#filled < LEAP) this.#filled = reached;
    const whole = isCurved(kind) ? 180 : kind === DrawType.RECT_LEFT_TO_RIGHT ? box.width : box.height;
    return this.#filled >= whole ? "done" : this.#shape();
  }

  back(): Rect | Slice | undefined {
    this.#filled -= isCurved(this.part.kind) ? BACK.curved : BACK.straight;
    return this.#filled > 0 ? this.#shape() : undefined;
  }

  #measure([x, y]: Point): number {
    const { kind, box } = this.part;
    if (kind === DrawType.RECT_LEFT_TO_RIGHT) return x - box.x;
    if (kind === DrawType.RECT_TOP_TO_BOTTOM) return y - box.y;
    if (kind === DrawType.RECT_BOTTOM_TO_TOP) return box.y + box.height - y;
    const middle = this.#middle();
    const way = kind === DrawType.ARC_TOP ? 1 : -1;
    const degrees = (Math.atan2(way * (x - middle.x), middle.y - y) * 180) / Math.PI;
    return Math.round((degrees + 360) % 360);
  }

  #shape(): Rect | Slice {
    const { kind, box } = this.part;
    const filled = this.#filled;
    if (!isCurved(kind)) {
      const fromBelow = kind === DrawType.RECT_BOTTOM_TO_TOP;
      return straightFill(kind, box, [
        box.x + filled,
        fromBelow ? box.y + box.height - filled : box.y + filled,
      ]);
    }
    const anticlockwise = kind === DrawType.ARC_ANT_TOP;
    const from = -Math.PI / 2;
    const turn = (filled * Math.PI) / 180;
    return { ...this.#middle(), from, to: anticlockwise ? from - turn : from + turn, anticlockwise };
  }

  /** A bowl turns about the side that it's open to. */
  #middle() {
    const { kind, box } = this.part;
    return { x: kind === DrawType.ARC_TOP ? box.x : box.x + box.width, y: box.y + box.height / 2 };
  }
}
