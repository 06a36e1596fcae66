import { DrawType } from "../../../course/strokes";
import type { Line, Point } from "./lines";

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A slice of a disc, in radians clockwise from the right. */
export interface Slice {
  from: number;
  to: number;
  anticlockwise: boolean;
}

/** What a trace asks of its stroke. */
export interface Course {
  kind: DrawType;
  /** Where the finger goes. */
  way: Line;
  /** Where it has arrived. */
  goal: Rect;
  /** What it may not leave. A curved stroke turns about the middle. */
  box: Rect;
}

/** A touch this near to the start, to the sides and up and down, begins a trace. */
export const START_ZONE = 100;

export const isCurved = (kind: DrawType) => kind >= DrawType.ARC_RIGHT;
const isAnticlockwise = (kind: DrawType) => kind >= DrawType.ARC_ANT_RIGHT;

/** The start line of a curved stroke runs from its middle to the right, down, to the left or up. */
const startLines: readonly Point[] = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
];
const quarter = (kind: DrawType) => (kind - DrawType.ARC_RIGHT) % startLines.length;

/** Which way a curved stroke leaves its start line. */
export function setOff(kind: DrawType): Point {
  const [x, y] = startLines[quarter(kind)]!;
  return isAnticlockwise(kind) ? [y, -x] : [-y, x];
}

/** How far a point lies in a direction. */
const towards = ([x, y]: Point, [dx, dy]: Point) => x * dx + y * dy;

/** Whether the finger, on the side of the start line, went back over it. */
function crossedBack(kind: DrawType, before: Point, now: Point): boolean {
  const way = setOff(kind);
  return (
    towards(before, startLines[quarter(kind)]!) > 0 && towards(before, way) >= 0 && towards(now, way) < 0
  );
}

/** From the side where the stroke begins to the finger. */
function straightFill(kind: DrawType, { x, y, width, height }: Rect, [atX, atY]: Point): Rect {
  const [right, bottom] = [x + width, y + height];
  switch (kind) {
    case DrawType.RECT_LEFT_TO_RIGHT:
      return { x, y, width: atX - x, height };
    case DrawType.RECT_RIGHT_TO_LEFT:
      return { x: atX, y, width: right - atX, height };
    case DrawType.RECT_BOTTOM_TO_TOP:
      return { x, y: atY, width, height: bottom - atY };
    default:
      return { x, y, width, height: atY - y };
  }
}

/** From the start line to the finger. */
const curvedFill = (kind: DrawType, [x, y]: Point): Slice => ({
  from: (quarter(kind) * Math.PI) / 2,
  to: Math.atan2(y, x),
  anticlockwise: isAnticlockwise(kind),
});

const isInside = ({ x, y, width, height }: Rect, [atX, atY]: Point) =>
  atX > x && atX < x + width && atY > y && atY < y + height;

/** Follows a finger along a stroke. How much of the stroke it has covered doesn't matter. */
export class Trace {
  /** The finger's last place, seen from the middle of the box. */
  #before?: Point;

  constructor(readonly course: Course) {}

  /** Whether a touch begins a trace. */
  begin([x, y]: Point): boolean {
    const [startX, startY] = this.course.way[0]!;
    this.#before = undefined;
    return Math.abs(x - startX) < START_ZONE && Math.abs(y - startY) < START_ZONE;
  }

  /** What is coloured by now, or how the trace has ended. */
  move(at: Point): Rect | Slice | "done" | "lost" {
    const { kind, goal, box } = this.course;
    if (isInside(goal, at)) return "done";
    if (!isInside(box, at)) return "lost";
    if (!isCurved(kind)) return straightFill(kind, box, at);
    const before = this.#before;
    const now: Point = [at[0] - box.x - box.width / 2, at[1] - box.y - box.height / 2];
    this.#before = now;
    return before && crossedBack(kind, before, now) ? "lost" : curvedFill(kind, now);
  }
}
