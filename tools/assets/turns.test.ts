/*
 * Runs pretended work of given sizes through inTurns and checks the order of the results and how
 * many pixels are under way at once.
 */
import { setTimeout } from "node:timers/promises";
import { expect, test } from "vitest";
import { inTurns } from "./turns";

test("large pictures are made a few at a time, small ones many, and each comes back in its place", async () => {
  const sizes = [1e6, 99e6, ...Array(20).fill(3e6), ...Array(20).fill(1e5)];
  let [busy, most] = [0, 0];
  const made = await inTurns(
    [...sizes.entries()],
    ([, pixels]) => pixels,
    async ([i, pixels]) => {
      busy += pixels;
      // The one that is larger than all that may be made at a time is made alone.
      if (pixels < 99e6) most = Math.max(most, busy);
      await setTimeout(i % 3);
      busy -= pixels;
      return i;
    },
  );
  expect(made).toEqual([...sizes.keys()]);
  expect(most).toBe(12e6);
});

test("after fractions of pixels, the largest still get their turn", async () => {
  // If the fractions weren't rounded up, the budget could end just below 12e6, and the last item
  // would wait on an empty race, which never settles.
  const sizes = [1e6 / 3, 1e6 / 7, 11e6, 12e6];
  expect(await inTurns(sizes, Number, async (pixels) => pixels)).toEqual(sizes);
});
