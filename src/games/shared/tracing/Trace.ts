import { DrawType } from "#course/strokes";
import type { Line, Point } from "./lines";

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A slice of a disc about x, y, in radians clockwise from the right. */
export interface Slice {
  x: number;
  y: number;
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

/** What has colour: as much of a stroke as lies in a rectangle or a slice, or a piece of its own line. */
export type Coloured = Rect | Slice | Line;

/** Judges a finger on its way along a stroke. */
export interface Tracing {
  /** Whether a touch begins a trace. */
  begin(at: Point): boolean;
  /** What is coloured by now, or how the trace has ended. */
  move(at: Point): Coloured | "done" | "lost";
  /** What is still coloured a moment later when the finger has gone. */
  back(): Coloured | undefined;
}

/** A touch this near to the start, to the sides and up and down, begins a trace. */
export const START_ZONE = 100;

export const isAtStart = ([startX, startY]: Point, [x, y]: Point) =>
  Math.abs(x - startX) < START_ZONE && Math.abs(y - startY) < START_ZONE;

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

/** From the start line, which begins at the middle, to the finger. */
function curvedFill(kind: DrawType, [x, y]: Point, [atX, atY]: Point): Slice {
  const [right, down] = startLines[quarter(kind)]!;
  const [from, to] = [Math.atan2(down, right), Math.atan2(atY - y, atX - x)];
  return { x, y, from, to, anticlockwise: isAnticlockwise(kind) };
}

const isInside = ({ x, y, width, height }: Rect, [atX, atY]: Point) =>
  atX > x && atX < x + width && atY > y && atY < y + height;

/** Follows a finger along a stroke. How much of the stroke it has covered doesn't matter. */
export class Trace implements Tracing {
  /** The finger's last place, seen from the middle of the box. */
  #before?: Point;

  constructor(readonly course: Course) {}

  begin(at: Point): boolean {
    this.#before = undefined;
    return isAtStart(this.course.way[0]!, at);
  }

  move(at: Point): Rect | Slice | "done" | "lost" {
    const { kind, way, goal, box } = this.course;
    // A bowl may end so near to its start that a touch between the two would be in both places.
    if (isInside(goal, at) && !(isCurved(kind) && isAtStart(way[0]!, at))) return "done";
    if (!isInside(box, at)) return "lost";
    if (!isCurved(kind)) return straightFill(kind, box, at);
    const before = this.#before;
    const middle: Point = [box.x + box.width / 2, box.y + box.height / 2];
    const now: Point = [at[0] - middle[0], at[1] - middle[1]];
    this.#before = now;
    return before && crossedBack(kind, before, now) ? "lost" : curvedFill(kind, middle, at);
  }

  back(): undefined {}
}
