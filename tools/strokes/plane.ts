/*
 * Does the plane geometry that the stroke tools share: sums and products of vectors, directions,
 * nearest places, and the thinning and stretching of lines. Points and lines passed in are left as
 * they are. Finding the nearest place and thinning a line both rest on `least`, so its rule for
 * ties decides there too.
 */
import type { Line, Point } from "#games/shared/tracing/lines";

export const plus = (a: Point, b: Point, times = 1): Point => [a[0] + b[0] * times, a[1] + b[1] * times];
export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
export const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1];
export const cross = (a: Point, b: Point) => a[0] * b[1] - a[1] * b[0];
export const distance = (a: Point, b: Point) => Math.sqrt((a[0] - b[0]) ** 2 + (a[1] - b[1]) ** 2);
export const mix = (a: Point, b: Point, part: number) => plus(a, minus(b, a), part);
export const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0);

/** The direction from one point to another, of length 1. */
export const heading = (from: Point, to: Point) =>
  plus([0, 0], minus(to, from), 1 / (distance(from, to) || 1));

/**
 * On a tie the first item wins, even if every cost is Infinity. Without items the result is
 * undefined.
 */
export function least<T>(items: Iterable<T>, cost: (item: T) => number): T {
  let [best, lowest] = [undefined as T, Infinity];
  for (const item of items) {
    const own = cost(item);
    if (best === undefined || own < lowest) [best, lowest] = [item, own];
  }
  return best;
}

export function nearestOn(line: Line, to: Point): Point {
  const feet = line.slice(1).map((end, i) => {
    const leg = minus(end, line[i]!);
    // Clamped below, so that the foot stays on the leg: from [0, 0] to [10, 0], the place [14, 3]
    // has part 1.4 and its foot at [10, 0].
    const part = dot(minus(to, line[i]!), leg) / (dot(leg, leg) || 1);
    return mix(line[i]!, end, Math.min(1, Math.max(0, part)));
  });
  return least(feet, (foot) => distance(foot, to));
}

/** Without the points that it would pass closely anyway. */
export function simplified(line: Line, within: number): Line {
  const ends = [line[0]!, line.at(-1)!];
  const off = (i: number) => distance(line[i]!, nearestOn(ends, line[i]!));
  // Both ends are off by 0, so a point further off than `within` is an inner one; both halves are
  // then shorter than the line, which ends the recursion.
  const far = least(line.keys(), (i) => -off(i));
  if (off(far) <= within) return ends;
  return [...simplified(line.slice(0, far + 1), within), ...simplified(line.slice(far), within).slice(1)];
}

/** Moves points so that the box around some becomes the box around others. */
export function stretching(from: Line, to: Line): (point: Point) => Point {
  const [x, y] = ([0, 1] as const).map((axis) => {
    const [old, now] = [from.map((point) => point[axis]), to.map((point) => point[axis])];
    const [low, start] = [Math.min(...old), Math.min(...now)];
    // From 100..300 onto 0..500 the scale is 2.5, and 200 lands on 250. A box without extent lands
    // on the low edge of the new one.
    const scale = (Math.max(...now) - start) / (Math.max(...old) - low || 1);
    return (value: number) => start + (value - low) * scale;
  });
  return (point) => [x!(point[0]), y!(point[1])];
}
