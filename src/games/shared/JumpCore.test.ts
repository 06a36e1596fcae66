/*
 * Makes a long track from a fixed seed, and checks its rules and shares.
 */
import { afterEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { JumpCore } from "./JumpCore";

const { random } = chance;
afterEach(() => {
  chance.random = random;
});

// A gap is followed by firm ground, and firm ground by either with equal chance, which makes 2/3
// firm. Half of that carries items: 1/3.
test("two gaps never follow each other, and only mushrooms carry items", () => {
  chance.random = seeded(3);
  const core = new JumpCore([{ id: "a", img: "", sound: "", type: 1 }]);
  const track = Array.from({ length: 3000 }, () => core.next());
  expect(track.some(({ isFirm }, i) => !isFirm && track[i + 1]?.isFirm === false)).toBe(false);
  expect(track.some(({ isFirm, item }) => !isFirm && item)).toBe(false);
  expect(track.filter(({ isFirm }) => isFirm).length / 3000).toBeCloseTo(2 / 3, 1);
  expect(track.filter(({ item }) => item).length / 3000).toBeCloseTo(1 / 3, 1);
});
