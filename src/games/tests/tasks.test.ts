/*
 * Checks bondTasks by counting its distinct tasks, and drawSum by replaying 2000 seeded sums term
 * by term.
 */
import { afterEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { bondTasks, drawSum } from "./tasks";

afterEach(() => {
  chance.random = Math.random;
});

// From 1 to 5 the wholes have 0 + 1 + 2 + 3 + 4 = 10 splits, and each is asked in two ways: 20.
test.each([
  [[1, 5], 20],
  [[10, 10], 18],
  [[1, 20], 380],
] as const)("numbers from %j are split and put together in %i ways", (range, count) => {
  const tasks = bondTasks(range);
  expect(new Set(tasks.map(({ shown }) => JSON.stringify(shown))).size).toBe(count);
  expect(tasks.filter(({ shown, answer }) => answer < 1 || shown.left + answer !== shown.total)).toEqual([]);
});

test.each([
  [20, 2],
  [100, 3],
])("sums within %i of %i numbers never leave it on their way", (limit, count) => {
  chance.random = seeded(3);
  const reached = new Set<number>();
  for (let i = 0; i < 2000; i++) {
    const { shown, answer } = drawSum(limit, count);
    // Signs are joined to their numbers: "7 - 3 + 2 =" becomes 7, -3 and 2.
    const terms = shown.replace(" =", "").replaceAll("- ", "-").replaceAll("+ ", "").split(" ").map(Number);
    expect(terms).toHaveLength(count);
    let sum = 0;
    for (const term of terms) {
      sum += term;
      expect(sum >= 0 && sum <= limit, shown).toBe(true);
    }
    expect(answer).toBe(sum);
    reached.add(sum);
  }
  // Both ends must turn up, so a range drawn too narrowly fails too.
  expect([reached.has(0), reached.has(limit)]).toEqual([true, true]);
});
