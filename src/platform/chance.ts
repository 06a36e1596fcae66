/** The one source of chance; a test puts its own in place to repeat a draw. */
export const chance = { random: Math.random };

/** A source that draws the same numbers each time. */
export function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Shuffles the list itself. */
export function shuffle<T>(list: T[]): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = between(0, i + 1);
    [list[i], list[j]] = [list[j]!, list[i]!];
  }
  return list;
}

/** A whole number from min up to, but not including, max. */
export const between = (min: number, max: number): number => min + Math.floor(chance.random() * (max - min));

export const oneOf = <T>(list: readonly T[]): T => list[between(0, list.length)]!;

/** So many of the list, or all that it has, in any order. */
export const someOf = <T>(list: readonly T[], count: number): T[] => shuffle([...list]).slice(0, count);
