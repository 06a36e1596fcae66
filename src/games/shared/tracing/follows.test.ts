import { expect, test } from "vitest";
import { follows } from "./follows";
import { line } from "./lines";

const across = line(200, 500, 800, 480);
const bent = line(200, 300, 700, 300, 700, 800);

test.each([
  ["along it", line(180, 560, 500, 440, 850, 520), across, true],
  ["backwards", line(800, 480, 200, 500), across, false],
  ["too short", line(200, 500, 400, 495), across, false],
  ["on another stroke", line(200, 800, 800, 790), across, false],
  ["round its bend", line(210, 330, 650, 260, 740, 500, 690, 760), bent, true],
  ["across its bend", line(200, 300, 700, 800), bent, false],
  ["a tap", line(500, 500), across, false],
])("a line drawn %s is taken for the stroke: %#", (_, drawn, stroke, taken) => {
  expect(follows(drawn, stroke)).toBe(taken);
});
