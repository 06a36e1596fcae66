/*
 * Checks the bow's angle and the arrow's flight with plain numbers, without a stage.
 */
import { expect, test } from "vitest";
import { aim, shoot } from "./shot";

const bow = { x: 667, y: 750 };

// The angle stays within 45 degrees of 270, so touches below the bow end at 225 or 315.
test.each([
  ["straight up", 667, 100, 270],
  ["half way to the left", 400, 750 - 267 / Math.tan(Math.PI / 8), 247.5],
  ["far to the right", 1300, 700, 315],
  ["below on the left", 600, 800, 225],
  ["straight down", 667, 900, 315],
])("the bow follows a touch %s", (_, x, y, degrees) => expect(aim(bow, { x, y })).toBeCloseTo(degrees));

/** A target of 200 x 200 about its middle. */
const target = (middleX: number, middleY: number) => ({
  contains: (x: number, y: number) => Math.abs(x - middleX) < 100 && Math.abs(y - middleY) < 100,
});
const targets = [target(400, 300), target(667, 200), target(667, 350)];

test("an arrow sticks in the first target on its way", () => {
  // The tip starts at 150 and goes 30 a step. At 300 it is just on the target's edge, which
  // doesn't count, so it hits at 330, after six steps or 60 ms.
  expect(shoot(bow, 270, targets)).toEqual({ way: 330, ms: 60, hit: 2 });
  expect(shoot(bow, 270, targets.slice(0, 2))).toMatchObject({ hit: 1 });
  expect(shoot(bow, aim(bow, { x: 400, y: 300 }), targets)).toMatchObject({ hit: 0 });
});

test("an arrow that meets nothing is lost after 240 ms", () =>
  expect(shoot(bow, 315, targets)).toEqual({ way: 870, ms: 240, hit: -1 }));
