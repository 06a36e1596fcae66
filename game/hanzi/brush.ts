import type { Line, Point } from "#games/shared/tracing/lines";
import type { Hanzi } from "./StrokeView";

/** Half as thick as a stroke is at its start, and at its end. */
const [FULL, THIN] = [40, 26];
const BEND = 10;
/** How far the ink reaches into a sharp corner. */
const SHARP = 0.6;

/** These bend between their ends instead of turning. */
const bends = ["撇", "捺"];

/** From the first point to the last, drawn towards the middle one. */
const bend = ([from, by, to]: Line): Line =>
  Array.from({ length: BEND + 1 }, (_, i): Point => {
    const t = i / BEND;
    const at = (axis: 0 | 1) => (1 - t) ** 2 * from![axis] + 2 * t * (1 - t) * by![axis] + t ** 2 * to![axis];
    return [Math.round(at(0)), Math.round(at(1))];
  });

const unit = ([fromX, fromY]: Point, [toX, toY]: Point): Point => {
  const length = Math.hypot(toX - fromX, toY - fromY);
  return [(toX - fromX) / length, (toY - fromY) / length];
};

/** The outline that a brush leaves on its way. */
function outline(way: Line): string {
  const legs = way.slice(1).map((to, i) => unit(way[i]!, to));
  const sides = way.map(([x, y], i) => {
    const [before, after] = [legs[i - 1] ?? legs[0]!, legs[i] ?? legs.at(-1)!];
    const [dx, dy] = unit([0, 0], [before[0] + after[0], before[1] + after[1]]);
    const corner = Math.max(SHARP, dx * after[0] + dy * after[1]);
    const reach = (FULL + ((THIN - FULL) * i) / legs.length) / corner;
    const side = (way: 1 | -1) => `${Math.round(x - way * dy * reach)} ${Math.round(y + way * dx * reach)}`;
    return [side(1), side(-1)];
  });
  return `M ${[...sides.map(([left]) => left), ...sides.map(([, right]) => right).reverse()].join(" L ")} Z`;
}

/** A character from its strokes: each one's name, then the points of its way. */
export function brush(row: string): Hanzi {
  const strokes = row.split("; ").map((stroke) => {
    const [name, ...points] = stroke.split(" ");
    const way = points.map((point): Point => point.split(",").map(Number) as [number, number]);
    return { name: name!, way: bends.includes(name!) && way.length === 3 ? bend(way) : way };
  });
  return {
    strokes: strokes.map(({ way }) => outline(way)),
    medians: strokes.map(({ way }) => way),
    ch: strokes.map(({ name }) => name).join("、"),
  };
}
