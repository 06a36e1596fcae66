import { between, oneOf } from "#platform/chance";

/** The board is so many cells wide and high; they are numbered row by row. */
export const SIDE = 4;

const places: readonly number[] = [...Array(SIDE * SIDE).keys()];
const row = (cell: number) => Math.floor(cell / SIDE);
const column = (cell: number) => cell % SIDE;

/** The four ways out of a cell. */
export type Way = "up" | "right" | "down" | "left";

/** The way to a cell in the same row or column. */
export function wayTo(from: number, to: number): Way | undefined {
  if (row(from) === row(to)) return to > from ? "right" : "left";
  if (column(from) === column(to)) return to > from ? "down" : "up";
  return undefined;
}

export const isNextTo = (one: number, other: number): boolean =>
  Math.abs(row(one) - row(other)) + Math.abs(column(one) - column(other)) === 1;

/** Pairs of ends that lie far apart: the first on the upper or the left edge, and those that go with it. */
const ends: Record<number, number[]>[] = [
  { 0: [15, 14], 1: [15], 2: [12], 3: [13, 12] },
  { 0: [11, 15], 4: [15], 8: [3], 12: [3, 7] },
];

/** All ways from one cell to another that cross no cell twice. */
export function findPaths(from: number, to: number, crossed: readonly number[] = []): number[][] {
  const path = [...crossed, from];
  if (from === to) return [path];
  return places
    .filter((cell) => isNextTo(cell, from) && !path.includes(cell))
    .flatMap((cell) => findPaths(cell, to, path));
}

export interface Board {
  ends: readonly [number, number];
  bombs: readonly number[];
}

/** Two ends, and bombs that leave a way between them. */
export function drawBoard(): Board {
  const pairs = oneOf(ends);
  const first = Number(oneOf(Object.keys(pairs)));
  const second = oneOf(pairs[first]!);
  const path = oneOf(findPaths(first, second).filter(({ length }) => length >= 7 && length <= 9));
  return { ends: [first, second], bombs: lay(between(7, 10), path) };
}

/** Up to so many bombs beside a path: as many as there is room for at its ends, and one for each cell between. */
function lay(most: number, path: readonly number[]): number[] {
  const [first, last] = [path[0]!, path.at(-1)!];
  const inner = path.slice(1, -1);
  const bombs: number[] = [];
  for (const cell of places.filter((place) => !path.includes(place))) {
    const beside = inner.findIndex((other) => isNextTo(cell, other));
    const isByAnEnd = isNextTo(cell, first) || isNextTo(cell, last);
    if (bombs.length === most || (beside < 0 && !isByAnEnd)) continue;
    if (!isByAnEnd) inner.splice(beside, 1);
    bombs.push(cell);
  }
  return bombs;
}
