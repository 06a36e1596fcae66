import { between } from "#platform/chance";
import type { Bond } from "../shared/bonds";

/** What a drill asks, and the number that solves it. */
export interface Task<Shown> {
  shown: Shown;
  answer: number;
}

/** All ways to split the wholes in two, and to put them together again. */
export function bondTasks([from, to]: readonly [number, number]): Task<Bond>[] {
  const tasks: Task<Bond>[] = [];
  for (let total = from; total <= to; total++) {
    for (let left = 1; left < total; left++) {
      for (const splits of [true, false]) {
        tasks.push({ shown: { total, left, right: 0, splits }, answer: total - left });
      }
    }
  }
  return tasks;
}

/** A sum of so many numbers that stays between 0 and the limit all the way. */
export function drawSum(limit: number, count: number): Task<string> {
  const upTo = (most: number) => between(0, most + 1);
  let answer = 1 + upTo(limit - 1);
  let shown = String(answer);
  for (let i = 1; i < count; i++) {
    const adds = upTo(1) === 0;
    const number = upTo(adds ? limit - answer : answer);
    answer += adds ? number : -number;
    shown += ` ${adds ? "+" : "-"} ${number}`;
  }
  return { shown: `${shown} =`, answer };
}
