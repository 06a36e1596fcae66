import type { Line, Point } from "#games/shared/tracing/lines";
import { distance, dot, heading, least, nearestOn, plus, sum } from "./plane";
import { type Contour, type Curve, cellAt, cellsIn, edgesOf, headingOn, notchBefore } from "./shape";

// Cuts a glyph into its strokes. Each curve of the outline goes to one stroke; where another stroke hides a stroke's
// edge, a new curve bridges the gap.

/** About half the thickness of a stroke. */
const HALF = 26;
const STEP = 12;
/** What it costs to go on with another stroke: in a notch of the outline, where strokes meet, and anywhere else. */
const [IN_NOTCH, ELSEWHERE] = [60, 2500];
/** What it costs to go on with the same stroke through a deep notch, unless that stroke turns a corner there. */
const THROUGH_NOTCH = 2500;
/** In radians: how sharply an outline turns in a notch, and in a deep one. */
const [NOTCH, DEEP_NOTCH] = [0.25, 0.45];

/** Curves that follow one another. */
type Run = Curve[];

/** The outline of each stroke; none for a stroke that found no ink. */
export function cut(glyph: Contour[], ways: Line[]): Contour[] {
  const ink = cellsIn(glyph);
  const runs = ways.map((): Run[] => []);
  for (const contour of glyph) {
    const owners = ownersOf(contour, ways.map(lengthened));
    const first = Math.max(
      0,
      owners.findIndex((owner, i) => owner !== owners.at(i - 1)),
    );
    for (const step of contour.keys()) {
      const i = (first + step) % contour.length;
      const own = runs[owners[i]!]!;
      if (step === 0 || owners[i] !== owners.at(i - 1)) own.push([]);
      own.at(-1)!.push(contour[i]!);
    }
  }
  return runs.map((own) => closed(own, ink));
}

/** A fitted way ends short of where its stroke meets another. */
const lengthened = (way: Line): Line => [
  plus(way[0]!, heading(way[1]!, way[0]!), HALF),
  ...way,
  plus(way.at(-1)!, heading(way.at(-2)!, way.at(-1)!), HALF / 2),
];

/** How unlike the edge of this stroke a curve is: it should lie beside its way, with the ink towards it. */
const strangeness = (curve: Curve, way: Line) =>
  sum(
    edgesOf(curve, STEP).map(({ middle, inward, length }) => {
      const inside = plus(middle, inward, HALF * 0.8);
      const facing = dot(inward, heading(middle, nearestOn(way, middle)));
      return Math.max(length, STEP / 2) * (distance(inside, nearestOn(way, inside)) + HALF * (1 - facing));
    }),
  );

const turnsAt = (way: Line, at: Point) =>
  way
    .slice(1, -1)
    .some(
      (joint, i) =>
        distance(joint, at) < 5 * HALF && dot(heading(way[i]!, joint), heading(joint, way[i + 2]!)) < 0.75,
    );

/** The cheapest way to give each curve of a contour to a stroke (Viterbi's), going round three times to close the ring. */
function ownersOf(contour: Contour, ways: Line[]): number[] {
  const costs = contour.map((curve) => ways.map((way) => strangeness(curve, way)));
  let best = ways.map(() => ({ cost: 0, owners: [] as number[] }));
  for (let step = 0; step < 3 * contour.length; step++) {
    const i = step % contour.length;
    const notch = notchBefore(contour, i);
    const change = notch > NOTCH ? IN_NOTCH : ELSEWHERE;
    best = best.map((_, stroke, all) => {
      const stay = notch > DEEP_NOTCH && !turnsAt(ways[stroke]!, contour[i]![0]!) ? THROUGH_NOTCH : 0;
      const via = (from: number) => all[from]!.cost + (from === stroke ? stay : change);
      const from = least(all.keys(), via);
      return { cost: via(from) + costs[i]![stroke]!, owners: [...all[from]!.owners, stroke] };
    });
  }
  return least(best, ({ cost }) => cost).owners.slice(contour.length, 2 * contour.length);
}

/** From the end of one run to the start of another, inside the ink: straight on, or round a hidden end. */
function bridge(before: Run, after: Run, ink: Set<number>): { curves: Curve[]; cost: number } {
  const [from, to] = [before.at(-1)!.at(-1)!, after[0]![0]!];
  const gap = distance(from, to);
  if (gap < 0.5) return { curves: [], cost: 0 };
  const [out, into] = [headingOn(before.at(-1)!, 1), headingOn(after[0]!, 0)];
  const turn = (1 - dot(out, into)) / 2;
  const reach = gap / 3 + turn * HALF * 0.8;
  const options = [1, 0.6, 0.3, 0].map((part) => {
    const curve = [from, plus(from, out, reach * part), plus(to, into, -reach * part), to];
    const outside = edgesOf(curve, 6).filter(
      ({ middle, inward }) => !ink.has(cellAt(plus(middle, inward, 4))),
    );
    const bend = 2 - dot(out, heading(from, to)) - dot(into, heading(from, to));
    return {
      curves: [curve],
      cost: gap + HALF * bend + 10 * sum(outside.map(({ length }) => length)) + 1 - part,
    };
  });
  return least(options, ({ cost }) => cost);
}

/** Joins runs into one ring, in the order that needs the least bridging. */
function closed(runs: Run[], ink: Set<number>): Contour {
  if (runs.length === 0) return [];
  const bridges = runs.map((before) => runs.map((after) => bridge(before, after, ink)));
  let best = { cost: Infinity, order: [0] };
  const extend = (order: number[], cost: number) => {
    const from = bridges[order.at(-1)!]!;
    const rest = [...runs.keys()]
      .filter((i) => !order.includes(i))
      .sort((a, b) => from[a]!.cost - from[b]!.cost);
    if (rest.length === 0 && cost + from[0]!.cost < best.cost) best = { cost: cost + from[0]!.cost, order };
    for (const next of rest.slice(0, 3)) {
      if (cost + from[next]!.cost < best.cost) extend([...order, next], cost + from[next]!.cost);
    }
  };
  extend([0], 0);
  return best.order.flatMap((run, i, order) => [
    ...runs[run]!,
    ...bridges[run]![order[(i + 1) % order.length]!]!.curves,
  ]);
}
