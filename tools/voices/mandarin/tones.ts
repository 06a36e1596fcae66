/** The tones as a teacher says them: semitones from the high level, at even steps through a syllable. */
const contours: Record<number, number[]> = {
  1: [0, 0],
  2: [-5.5, -5.5, -4.3, -2.7, -0.9, 1],
  3: [-6.5, -8.5, -10, -10, -10],
  4: [1.5, 1.2, -0.7, -2.6, -4.6, -6.5],
};

/** At the end of a word there is time to rise again, or to fall all the way. */
const closing: Record<number, number[]> = {
  3: [-6.5, -9, -10.5, -10.5, -8.5, -6, -3.5],
  4: [1.5, 1.2, -1.6, -4.4, -7.2, -10],
};

/** A light syllable hangs on the tone before it. */
const light: Record<number, number> = { 3: -3, 4: -8 };

export function contour(tone: number, isLast: boolean, before = 1): number[] {
  const height = light[before] ?? -4;
  return (isLast ? closing[tone] : undefined) ?? contours[tone] ?? [height, height - 2];
}

/** The value at a place, on straight lines between points that are in order. */
export function along(points: [at: number, value: number][], place: number): number {
  const next = points.findIndex(([at]) => at > place);
  if (next <= 0) return points.at(next)![1];
  const [[from, a], [to, b]] = [points[next - 1]!, points[next]!];
  return a + ((b - a) * (place - from)) / (to - from);
}

/** A contour's points, laid from one place to another. */
export const laid = (heights: number[], from: number, to: number): [number, number][] =>
  heights.map((height, i) => [from + ((to - from) * i) / (heights.length - 1), height]);
