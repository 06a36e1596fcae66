import { along, type Line } from "./lines";

const PLACES = 12;
/** In a square of 1000 units. */
const STRAY = 140;

const lengthOf = (line: Line) =>
  line.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - line[i]![0], y - line[i]![1]), 0);

const places = (line: Line) => along(line, lengthOf(line) / PLACES);

/** Whether a line drawn by hand is meant for a stroke: it runs the same way, and strays little from it. */
export function follows(drawn: Line, stroke: Line): boolean {
  if (lengthOf(drawn) < lengthOf(stroke) / 2) return false;
  const way = places(stroke);
  const strays = places(drawn).map(([x, y], i) => Math.hypot(x - way[i]![0], y - way[i]![1]));
  return strays.reduce((sum, one) => sum + one, 0) / strays.length < STRAY;
}
