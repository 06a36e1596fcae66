import { shuffle, someOf } from "#platform/chance";

/** So many different ones of the pool, in any order, and the target among them. */
export function drawWith<T>(target: T, pool: readonly T[], count: number): T[] {
  const others = shuffle([...new Set(pool)].filter((one) => one !== target));
  return shuffle([target, ...others.slice(0, count - 1)]);
}

/** So many of the pool, and the target besides if it isn't among them, in any order. */
export function drawAnd<T>(target: T, pool: readonly T[], count: number): T[] {
  return shuffle([...new Set([target, ...someOf(pool, count)])]);
}
