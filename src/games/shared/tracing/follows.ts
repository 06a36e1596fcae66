import { along, apart, type Line, lengthOf } from "./lines";

// All in a square of 1000 units.

const PLACES = 12;
/** Smaller movements are the finger's trembling. */
const TREMBLE = 45;
const STRAY = 130;
/** How much closer a line must lie to another stroke to be meant for that one. */
const DOUBT = 20;
/** The cosine of the angle by which a line may head elsewhere than its stroke. */
const HEADING = 0.5;

const places = (line: Line) => along(line, lengthOf(line) / PLACES);

function steadied(line: Line): Line {
  const kept = [line[0]!];
  for (const point of line.slice(1, -1)) if (apart(point, kept[kept.length - 1]!) > TREMBLE) kept.push(point);
  return [...kept, line[line.length - 1]!];
}

function stray(drawn: Line, stroke: Line): number {
  const way = places(stroke);
  return places(drawn).reduce((sum, place, i) => sum + apart(place, way[i]!), 0) / way.length;
}

const headingOf = (line: Line) => {
  const [[x, y], [toX, toY]] = [line[0]!, line[line.length - 1]!];
  return Math.atan2(toY - y, toX - x);
};

/** Whether a line drawn by hand is meant for one of a character's strokes: it runs the same way, near it, and no nearer another. */
export function follows(drawn: Line, strokes: Line[], index: number): boolean {
  const [line, stroke] = [steadied(drawn), strokes[index]!];
  if (lengthOf(line) < lengthOf(stroke) / 2) return false;
  if (Math.cos(headingOf(line) - headingOf(stroke)) < HEADING) return false;
  const off = stray(line, stroke);
  return off < STRAY && strokes.every((other) => stray(line, other) > off - DOUBT);
}
