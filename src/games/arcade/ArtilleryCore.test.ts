/*
 * Flies shells to their end and checks their distance, the rebound at the sides and the loss at
 * the top, along with the rhythm of the charge.
 */
import { expect, test } from "vitest";
import { chargeAfter, Shell } from "./ArtilleryCore";

function land(degrees: number, charge: number, height = 10_000) {
  const shell = new Shell({ x: 667, y: height }, degrees, charge, 1334);
  // Starts at 1 because the last call, which returns false, moves the shell too.
  let steps = 1;
  while (shell.fly()) steps++;
  return { ...shell, steps };
}

test("the charge swings between nothing and all", () => {
  expect([0, 10, 500, 1000, 1250, 2000, 2100].map(chargeAfter)).toEqual([0, 1, 50, 100, 75, 0, 10]);
});

// The steps shrink from 100 parts to 1, which add up to 5050; times 0.004 that is 20.2 for each
// point of charge.
test.each([
  [1, 20.2],
  [50, 1010],
  [100, 2020],
])("with a charge of %i a shell gets %i far", (charge, way) => {
  const { y, steps } = land(270, charge);
  expect(10_000 - y).toBeCloseTo(way);
  expect(steps).toBe(100);
});

test("the side edges throw a shell back", () => {
  const right = land(300, 80);
  expect(right.degrees).toBe(240);
  expect(right.x).toBeLessThan(1334);
  expect(land(240, 80).degrees).toBe(300);
  expect(land(345, 100).x).toBeGreaterThan(0);
});

test("above the upper edge it is lost", () => {
  expect(land(270, 100, 550).steps).toBeLessThan(20);
});
