import type { Line, Point } from "#games/shared/tracing/lines";
import { distance, least, mix, simplified } from "./plane";
import { CELL, type Contour, cellsIn, edgesOf, middleOf, ROW, whole } from "./shape";

/** The pen begins and ends this far inside the outline. */
const MARGIN = 7;
/** How much a tip is drawn to the end of the rough way, so that the heel of a corner isn't taken for it. */
const [AT_START, AT_END] = [0.35, 0.7];
const NEIGHBOURS = [-ROW - 1, -ROW, -ROW + 1, -1, 1, ROW - 1, ROW, ROW + 1];

/** The way of the pen through a stroke: from tip to tip along its ridge, in the direction of the rough way. None without ink. */
export function medianOf(stroke: Contour, rough: Line): Line {
  const rim = stroke.flatMap((curve) => edgesOf(curve, 8)).map(({ middle }) => middle);
  const depths = new Map<number, number>();
  for (const cell of cellsIn([stroke])) {
    const at = middleOf(cell);
    depths.set(
      cell,
      rim.reduce((depth, point) => Math.min(depth, distance(point, at)), Infinity),
    );
  }
  const inner = [...depths.keys()].filter((cell) => depths.get(cell)! >= MARGIN);
  if (inner.length === 0) return [];
  const tip = (near: Point, other: Point, drawn: number) => {
    const ways = waysFrom(
      least(inner, (cell) => distance(middleOf(cell), other)),
      depths,
      () => 1,
    );
    return least(
      inner,
      (cell) => drawn * distance(middleOf(cell), near) - (ways.get(cell)?.cost ?? -Infinity),
    );
  };
  const [start, end] = [tip(rough[0]!, rough.at(-1)!, AT_START), tip(rough.at(-1)!, rough[0]!, AT_END)];
  const ridge = waysFrom(end, depths, (depth) => (CELL / depth) ** 2);
  if (!ridge.has(start)) return [];
  let way: Line = [];
  for (let cell: number | undefined = start; cell !== undefined; cell = ridge.get(cell)!.from)
    way.push(middleOf(cell));
  for (let pass = 0; pass < 6; pass++) {
    way = way.map((at, i, all) =>
      all[i - 1] && all[i + 1] ? mix(at, mix(all[i - 1]!, all[i + 1]!, 0.5), 0.6) : at,
    );
  }
  return simplified(way, 5).map(whole);
}

/** The cheapest way to every cell, and the cell before it on that way. */
function waysFrom(start: number, depths: Map<number, number>, toll: (depth: number) => number) {
  const ways = new Map<number, { cost: number; from?: number }>([[start, { cost: 0 }]]);
  const open = new Set([start]);
  for (const from of open) {
    open.delete(from);
    for (const step of NEIGHBOURS) {
      const to = from + step;
      if (!depths.has(to)) continue;
      const cost = ways.get(from)!.cost + distance(middleOf(from), middleOf(to)) * toll(depths.get(to)!);
      if (cost >= (ways.get(to)?.cost ?? Infinity)) continue;
      ways.set(to, { cost, from });
      open.add(to);
    }
  }
  return ways;
}
