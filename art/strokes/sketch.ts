import type { Line, Point } from "#games/shared/tracing/lines";
import { characterRows } from "./characters";
import { partRows } from "./parts";

/** A stroke as a row has it: roughly, in a square of side 1. */
export interface RoughStroke {
  name: string;
  /** Its name in the list that the tests compare with, where that isn't the school's. */
  listedAs?: string;
  way: Line;
  isRadical: boolean;
  /** The parts that it belongs to, from the outermost in. */
  parts: object[];
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Between parts that stand side by side, or one above the other. */
const GAP = 0.07;
/** How much narrower a part is for standing on the left. */
const YIELDING = 0.75;

export const rows = new Map(
  `${partRows}${characterRows}`.match(/.+/g)!.map((row) => {
    const [name, ...rest] = row.split(" ");
    return [name!, rest.join(" ")];
  }),
);

/** The strokes of a character in their order. `vary` gives a factor for each part's share of the room. */
export function sketch(zi: string, vary: () => number = () => 1): RoughStroke[] {
  const strokes = read(rows.get(zi)!, vary);
  if (strokes.some(({ isRadical }) => isRadical)) return strokes;
  const [first] = strokes[0]!.parts;
  return strokes.map((stroke) => ({ ...stroke, isRadical: !first || stroke.parts[0] === first }));
}

/** Splits at a sign, but not inside brackets. */
function split(text: string, sign: string): string[] {
  const pieces = [""];
  let depth = 0;
  for (const char of text) {
    depth += Number(char === "(") - Number(char === ")");
    if (char === sign && depth === 0) pieces.push("");
    else pieces[pieces.length - 1] += char;
  }
  return pieces.map((piece) => piece.trim());
}

/** Two digits are a place on a grid from 0 to 9. */
const point = ([x, y]: string): Point => [Number(x) / 9, Number(y) / 9];

function read(text: string, vary: () => number, isLeft = false): RoughStroke[] {
  const items = split(text, ";");
  if (items.length > 1) return items.flatMap((item) => read(item, vary));
  for (const [axis, sign] of ["|", "/"].entries()) {
    const cells = split(text, sign);
    if (cells.length === 1) continue;
    const parts = cells.map((cell, i) => read(cell, vary, axis === 0 && i < cells.length - 1));
    return lineUp(parts, axis, vary);
  }
  const [, star, body, box] = text.match(/^(\*?)(.+?)(?:@(\d{4}))?$/)!;
  const strokes = /\d$/.test(body!) ? [stroke(body!)] : part(body!, vary, isLeft);
  const placed = box ? place(strokes, [...point(box.slice(0, 2)), ...point(box.slice(2))]) : strokes;
  return star ? placed.map((one) => ({ ...one, isRadical: true })) : placed;
}

function stroke(text: string): RoughStroke {
  const [names, ...points] = text.split(" ");
  const [name, listedAs] = names!.split("=");
  return { name: name!, listedAs, way: points.map(point), isRadical: false, parts: [] };
}

function part(body: string, vary: () => number, isLeft: boolean): RoughStroke[] {
  const isMarked = body.endsWith("'");
  const name = isMarked ? body.slice(0, -1) : body;
  const yields = isLeft || isMarked;
  const isGroup = name.startsWith("(");
  const row = isGroup ? name.slice(1, -1) : (yields && rows.get(`${name}'`)) || rows.get(name);
  if (!row) throw new Error(`No row tells how "${name}" is written.`);
  const whole = {};
  return read(row, vary).map((one) => ({
    ...(yields ? shortened(one) : one),
    isRadical: isGroup && one.isRadical,
    parts: [whole, ...one.parts],
  }));
}

/** A stroke that would sweep out to the right makes way for its neighbour, and becomes a dot. */
function shortened(stroke: RoughStroke): RoughStroke {
  if (stroke.name !== "捺") return stroke;
  const [[x, y], [toX, toY]] = [stroke.way[0]!, stroke.way.at(-1)!];
  const between = (far: number, down: number): Point => [x + (toX - x) * far, y + (toY - y) * down];
  return { ...stroke, name: "点", way: [between(0.1, 0.15), between(0.9, 0.6)] };
}

const place = (strokes: RoughStroke[], [left, top, right, bottom]: Box): RoughStroke[] =>
  strokes.map((one) => ({
    ...one,
    way: one.way.map(([x, y]): Point => [left + x * (right - left), top + y * (bottom - top)]),
  }));

/** The more strokes run across an axis, the more of it a part needs. */
function lineUp(parts: RoughStroke[][], axis: number, vary: () => number): RoughStroke[] {
  const across = ({ way }: RoughStroke) =>
    way.slice(1).reduce((sum, to, i) => sum + Math.abs(to[1 - axis]! - way[i]![1 - axis]!), 0);
  const needs = parts.map((strokes, i) => {
    const need = strokes.reduce((sum, one) => sum + across(one), 0.8) * vary();
    return axis === 0 && i === 0 ? need * YIELDING : need;
  });
  const unit = (1 - GAP * (parts.length - 1)) / needs.reduce((sum, need) => sum + need);
  let from = 0;
  return parts.flatMap((strokes, i) => {
    const [start, end] = [from, from + needs[i]! * unit];
    from = end + GAP;
    return place(strokes, axis === 0 ? [start, 0, end, 1] : [0, start, 1, end]);
  });
}
