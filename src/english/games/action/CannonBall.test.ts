/*
 * Flies balls frame by frame, bouncing before each move as long as they aren't spent, and compares
 * where they end with sums done by hand.
 */
import { expect, test } from "vitest";
import { type Area, CannonBall } from "./CannonBall";

function shoot(x: number, y: number, degrees: number, charge: number, block?: Area) {
  const ball = new CannonBall({ x, y }, degrees, charge);
  let frames = 0;
  for (; !ball.isSpent; frames++) {
    ball.bounce(1000, block);
    ball.fly();
  }
  return { x: ball.x, y: ball.y, frames };
}

test.each([0, 1, 7, 16])("a charge of %i carries the ball straight on, until it stops", (charge) => {
  const { x, y, frames } = shoot(500, 1400, 0, charge);
  expect([x, frames]).toEqual([500, 10 * charge]);
  // The speed falls by 0.1 a frame: a charge of 1 gives 1.0 + 0.9 + ... + 0.1 = 5.5. Even 16 rises
  // only 1288, short of the ceiling.
  expect(1400 - y).toBeCloseTo(5 * charge ** 2 + charge / 2);
});

const block = { x: 450, y: 300, width: 100, height: 40 };

test.each([
  ["the right wall", 900, 600, 60, "x", -1],
  ["the left wall", 100, 600, -60, "x", 1],
  ["the ceiling", 200, 100, 0, "y", 1],
  ["the block from below", 500, 450, 0, "y", 1],
  ["the block's side", 380, 360, 60, "x", -1],
] as const)("%s throws it back beyond where it started", (_, x, y, degrees, axis, way) => {
  const end = shoot(x, y, degrees, 10, block);
  expect(Math.sign(end[axis] - { x, y }[axis])).toBe(way);
});

test("a ball that is already leaving an edge isn't turned back into it", () => {
  // It starts 10 above the block's top, is set to 282 and keeps rising, by 127.5, to 154.5.
  expect(shoot(460, 290, 0, 5, block).y).toBeLessThan(200);
});

test("the rim of a frame counts for nothing", () => {
  const isIn = (x: number) => new CannonBall({ x, y: 320 }, 0, 1).isIn(block);
  expect([457, 458, 542, 543].map(isIn)).toEqual([false, true, true, false]);
});
