import type { Line, Point } from "#games/shared/tracing/lines";
import { outline } from "../assets/fonts";
import { cross, distance, dot, heading, mix } from "./plane";

/** A piece of an outline: its two ends, and between them the points that bend it. The ink is on its right. */
export type Curve = Point[];
export type Contour = Curve[];

/** The font's size, and where its pen starts, in a square of 1000 units. */
const [SIZE, LEFT, BASELINE] = [940, 30, 838];
const SPECK = 2.5;
/** The side of a cell of `cellsIn`, and how many make a row. */
export const [CELL, ROW] = [4, 250];

export function contoursOf(path: string): Contour[] {
  return path.match(/M[^M]+/g)!.map((contour) => {
    const steps = contour.match(/[MLQC][^A-Z]+/g)!.map((step) => {
      const numbers = step.match(/-?[\d.]+/g)!.map(Number);
      return numbers.flatMap((x, i): Line => (i % 2 ? [] : [[x, numbers[i + 1]!]]));
    });
    return steps
      .map((step, i) => [step.at(-1)!, ...steps[(i + 1) % steps.length]!])
      .filter((curve) => distance(curve[0]!, curve.at(-1)!) > 0);
  });
}

export const whole = ([x, y]: Point): Point => [Math.round(x), Math.round(y)];

export function pathOf(contour: Contour): string {
  const steps = contour.map((curve) => "LQC"[curve.length - 2] + curve.slice(1).flatMap(whole).join(" "));
  return `M${whole(contour[0]![0]!).join(" ")}${steps.join("")}Z`;
}

/** A character as the course's font prints it. */
export async function glyphOf(zi: string): Promise<Contour[]> {
  const { path } = await outline("hanzi", SIZE, zi);
  return contoursOf(
    path.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, x, y) =>
      whole([Number(x) + LEFT, Number(y) + BASELINE]).join(),
    ),
  ).map(withoutSpecks);
}

/** Points that nearly coincide have no direction to speak of, and would be taken for notches. */
function withoutSpecks(contour: Contour): Contour {
  const kept = contour.filter((curve) => distance(curve[0]!, curve.at(-1)!) > SPECK);
  return kept.map((curve, i) => {
    const [from, to] = [curve[0]!, kept[(i + 1) % kept.length]![0]!];
    const bends = curve.slice(1, -1).filter((by) => distance(by, from) > SPECK && distance(by, to) > SPECK);
    return [from, ...bends, to];
  });
}

const pointOn = (curve: Curve, part: number): Point =>
  curve.length === 1
    ? curve[0]!
    : pointOn(
        curve.slice(1).map((to, i) => mix(curve[i]!, to, part)),
        part,
      );

export const headingOn = (curve: Curve, part: number) =>
  heading(pointOn(curve, part - 0.01), pointOn(curve, part + 0.01));

/** By how many radians an outline turns away from its ink where a curve begins. */
export function notchBefore(contour: Contour, index: number): number {
  const [before, after] = [headingOn(contour.at(index - 1)!, 1), headingOn(contour[index]!, 0)];
  return -Math.atan2(cross(before, after), dot(before, after));
}

/** A short stretch of an outline. */
export interface Edge {
  from: Point;
  to: Point;
  middle: Point;
  length: number;
  inward: Point;
}

export function edgesOf(curve: Curve, step: number): Edge[] {
  const count = Math.ceil(distance(curve[0]!, curve.at(-1)!) / step) || 1;
  return Array.from({ length: count }, (_, i) => {
    const [from, to] = [pointOn(curve, i / count), pointOn(curve, (i + 1) / count)];
    const [dx, dy] = heading(from, to);
    return { from, to, middle: mix(from, to, 0.5), length: distance(from, to), inward: [-dy, dx] };
  });
}

export const cellAt = ([x, y]: Point) => Math.floor(y / CELL) * ROW + Math.floor(x / CELL);
export const middleOf = (cell: number): Point => [
  ((cell % ROW) + 0.5) * CELL,
  (Math.floor(cell / ROW) + 0.5) * CELL,
];

/** The cells of the square that a shape inks. */
export function cellsIn(contours: Contour[]): Set<number> {
  const crossings = Array.from({ length: ROW }, (): { x: number; turn: number }[] => []);
  for (const { from, to } of contours.flat().flatMap((curve) => edgesOf(curve, 8))) {
    const [first, end] = [Math.min(from[1], to[1]), Math.max(from[1], to[1])].map((y) =>
      Math.ceil(y / CELL - 0.5),
    );
    for (let row = first!; row < end!; row++) {
      const [x] = mix(from, to, ((row + 0.5) * CELL - from[1]) / (to[1] - from[1]));
      crossings[row]?.push({ x: Math.ceil(x / CELL - 0.5), turn: Math.sign(to[1] - from[1]) });
    }
  }
  const cells = new Set<number>();
  crossings.forEach((inRow, row) => {
    let turns = 0;
    inRow.sort((a, b) => a.x - b.x);
    inRow.forEach(({ x, turn }, i) => {
      turns += turn;
      for (let column = x; turns && column < inRow[i + 1]!.x; column++) cells.add(row * ROW + column);
    });
  });
  return cells;
}
