export type Key = [time: number, value: number];

/**
 * A smooth curve through the keys: it turns round at the keys and nowhere else, stands still before the first and
 * after the last, and when the keys fill the whole duration, its end runs on into its start.
 */
export function curve(keys: Key[], duration: number): (time: number) => number {
  const last = keys.length - 1;
  const slopes = keys.slice(0, last).map(([t, v], i) => {
    const [t1, v1] = keys[i + 1]!;
    return t1 > t ? (v1 - v) / (t1 - t) : 0;
  });
  const joins = keys[0]![0] === 0 && keys[last]![0] === duration;
  const before = joins ? slopes.at(-1) : 0;
  const after = joins ? slopes[0] : 0;
  const tangents = keys.map((_, i) => {
    const a = slopes[i - 1] ?? before ?? 0;
    const b = slopes[i] ?? after ?? 0;
    return a * b > 0 ? (2 * a * b) / (a + b) : 0;
  });

  return (time) => {
    if (time <= keys[0]![0]) return keys[0]![1];
    let i = 1;
    while (i <= last && keys[i]![0] <= time) i++;
    if (i > last) return keys[last]![1];
    const [t0, v0] = keys[i - 1]!;
    const [t1, v1] = keys[i]!;
    const span = t1 - t0;
    const u = (time - t0) / span;
    const w = 1 - u;
    return (
      w * w * (1 + 2 * u) * v0 +
      u * u * (3 - 2 * u) * v1 +
      u * w * span * (w * tangents[i - 1]! - u * tangents[i]!)
    );
  };
}
