/*
 * Checks how Trace judges single places of a finger: where a touch begins a trace, what gets
 * coloured, and when the trace is done or lost. The box has its middle at 0, 0, so places can be
 * read as offsets from both the start and the point that curved strokes turn about. Order matters
 * for those, since a move is compared with the one before.
 */
import { expect, test } from "vitest";
import type { DrawType } from "#course/strokes";
import { Trace } from "./Trace";

/** A stroke whose box has its middle at 0, 0, where it begins. */
const trace = (kind: number) =>
  new Trace({
    kind: kind as DrawType,
    way: [[0, 0]],
    goal: { x: 100, y: 100, width: 20, height: 20 },
    box: { x: -150, y: -200, width: 300, height: 400 },
  });

// The limit of 100 holds for each direction by itself and is left out: 99, 99 begins a trace
// though it is some 140 away, while 100, 0 doesn't.
test.each([
  [99, 99, true],
  [-99, 99, true],
  [100, 0, false],
  [0, -100, false],
])("a touch at %i, %i from the start begins a trace: %s", (x, y, begins) => {
  expect(trace(1).begin([x, y])).toBe(begins);
});

// The box reaches from -150 to 150 across and from -200 to 200 down. For kind 2, a finger at -50
// has covered -50 + 150 = 100 of the width.
test.each([
  [1, { x: -150, y: -200, width: 300, height: 150 }],
  [2, { x: -150, y: -200, width: 100, height: 400 }],
  [3, { x: -50, y: -200, width: 200, height: 400 }],
  [4, { x: -150, y: -50, width: 300, height: 250 }],
])("a straight stroke of kind %i is coloured from its side to the finger", (kind, colour) => {
  expect(trace(kind).move([-50, -50])).toEqual(colour);
});

const [right, down, left, up] = [0, Math.PI / 2, Math.PI, -Math.PI / 2];

// Each row ends with a place on the start line and one 5 units behind it. Kind 5 sets off
// downwards from the right, so behind is above, at -5; kind 9 sets off upwards, so behind is
// below.
test.each([
  [5, right, false, [50, 0], [50, -5]],
  [6, down, false, [0, 50], [5, 50]],
  [7, left, false, [-50, 0], [-50, 5]],
  [8, up, false, [0, -50], [-5, -50]],
  [9, right, true, [50, 0], [50, 5]],
  [10, down, true, [0, 50], [-5, 50]],
  [11, left, true, [-50, 0], [-50, -5]],
  [12, up, true, [0, -50], [5, -50]],
])("a curved stroke of kind %i is lost when the finger goes back over its start line", (...row) => {
  const [kind, from, anticlockwise, [x = 0, y = 0], [behindX = 0, behindY = 0]] = row;
  const turn = trace(kind);
  // A finger that begins behind the line may cross it the right way.
  expect(turn.move([behindX, behindY])).toMatchObject({ from, anticlockwise });
  expect(turn.move([x, y])).toMatchObject({ from, to: Math.atan2(y, x) });
  // The move before lay exactly on the start line, which already counts as the right side, so one
  // step behind it loses the trace.
  expect(turn.move([behindX, behindY])).toBe("lost");
  // On the far side there is nothing to cross.
  turn.begin([0, 0]);
  turn.move([-x, -y]);
  expect(turn.move([-behindX, -behindY])).toMatchObject({ from });
});

test("a trace ends at the goal, or outside the box", () => {
  expect(trace(1).move([110, 110])).toBe("done");
  // The box ends at 150, so 151 is just outside.
  expect(trace(1).move([151, 0])).toBe("lost");
});
