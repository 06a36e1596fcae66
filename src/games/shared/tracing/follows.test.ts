/*
 * Tries `follows` with lines drawn well and badly against the same four strokes, in the square of
 * 1000 units that its limits are meant for.
 */
import { expect, test } from "vitest";
import { follows } from "./follows";
import { line } from "./lines";

const strokes = {
  across: line(200, 500, 800, 480),
  below: line(200, 600, 800, 580),
  bent: line(200, 300, 700, 300, 700, 800),
  dot: line(290, 750, 380, 810),
};

// Each refusal meets another limit: "on the stroke next to it" is about 95 from `across`, within
// the permitted 130, but only 5 from `below`, which therefore wins.
test.each([
  ["along it", line(180, 530, 500, 440, 850, 520), "across", true],
  ["backwards", line(800, 480, 200, 500), "across", false],
  ["too short", line(200, 500, 400, 495), "across", false],
  ["far from it", line(200, 100, 800, 90), "across", false],
  ["on the stroke next to it", line(200, 595, 800, 585), "across", false],
  ["round its bend", line(210, 330, 650, 260, 740, 500, 690, 760), "bent", true],
  ["across its bend", line(200, 300, 700, 800), "bent", false],
  ["as a tap", line(500, 500), "across", false],
  ["too long for a dot", line(270, 720, 450, 880), "dot", true],
  ["backwards over a dot", line(380, 810, 290, 750), "dot", false],
])("a line drawn %s is taken for the stroke: %#", (_, drawn, stroke, taken) => {
  expect(follows(drawn, Object.values(strokes), Object.keys(strokes).indexOf(stroke))).toBe(taken);
});
