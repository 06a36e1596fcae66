/*
 * Checks the arithmetic beneath figures without a stage: curves between keys, slots carried by
 * other slots, and runs timed by the clock. The clock is shared, so a run must leave no timer
 * behind for the next test.
 */
import { beforeEach, expect, test } from "vitest";
import { clock } from "../clock";
import type { FigureData, MotionData } from "../resources/bundle";
import { curve, type Key } from "./curve";
import { Rig } from "./Rig";
import { Run } from "./Run";

/**
 * Change of value per millisecond, measured over 0.02 ms around the time.
 */
const speed = (at: (time: number) => number, time: number) => (at(time + 0.01) - at(time - 0.01)) / 0.02;

test("a curve stays between its keys, and a loop runs on without a jerk", () => {
  const breath: Key[] = [
    [0, 1],
    [600, 1.5],
    [1000, 1],
  ];
  const at = curve(breath, 1000);
  const values = Array.from({ length: 101 }, (_, i) => at(i * 10));
  expect([at(0), at(600), at(1000)]).toEqual([1, 1.5, 1]);
  expect(Math.min(...values)).toBeGreaterThanOrEqual(1);
  expect(Math.max(...values)).toBeLessThanOrEqual(1.5);
  // The outer two lie 0.01 inside, so that the measurement reaches 0 and 1000 but not beyond,
  // where the curve is flat anyway.
  for (const turn of [0.01, 600, 999.99]) expect(speed(at, turn)).toBeCloseTo(0, 3);

  const wheel = curve(
    [
      [0, 0],
      [800, 360],
    ],
    800,
  );
  // The only slope, 360 / 800 = 0.45, is also its own neighbour across the join, so the curve is a
  // straight line.
  for (const time of [1, 200, 799]) expect(speed(wheel, time)).toBeCloseTo(0.45, 5);
});

test("a curve stands still before its first key and after its last", () => {
  const at = curve(
    [
      [200, 5],
      [400, 9],
    ],
    1000,
  );
  expect([0, 200, 400, 1000].map(at)).toEqual([5, 5, 9, 9]);
});

const nod: MotionData = {
  duration: 100,
  times: 1,
  tracks: { neck: { rotation: [[0, 90]] }, head: { alpha: [[0, 0.5]] } },
};
const figure: FigureData = {
  width: 10,
  height: 10,
  // The head is drawn behind the neck that carries it.
  slots: [
    { name: "head", parent: "neck", x: 0, y: -10 },
    { name: "neck", x: 3, y: -20, scale: 2, alpha: 0.5 },
  ],
  motions: { nod },
  motion: "nod",
};

test("a slot follows the one that carries it", () => {
  const place = (motion?: MotionData) => {
    const { tx, ty, alpha } = Rig.of(figure).pose(motion)[0]!;
    return [tx, ty, alpha].map((n) => Math.round(n * 1000) / 1000);
  };
  // At rest the neck doubles the head's -10, and -20 - 20 = -40. Turned by 90 degrees, the same 20
  // points sideways: 3 + 20 = 23. The last call shows that the shared poses keep nothing of the
  // motion.
  expect(place()).toEqual([3, -40, 0.5]);
  expect(place(nod)).toEqual([23, -20, 0.25]);
  expect(place()).toEqual([3, -40, 0.5]);
});

beforeEach(() => expect(clock.alive).toBe(0));

test("a run tells the end of each round, and stays at its end", () => {
  const run = new Run(250, 2);
  const ends: [number, boolean][] = [];
  const start = clock.now;
  run.onRound = (isLast) => ends.push([clock.now - start, isLast]);
  clock.advance(300);
  expect(run.time).toBeCloseTo(50);
  clock.advance(700);
  expect(ends).toEqual([
    [250, false],
    [500, true],
  ]);
  expect([run.isPlaying, run.time]).toEqual([false, 250]);
});

test("an endless run needs the clock only while somebody listens", () => {
  const run = new Run(100, 0);
  clock.advance(130);
  expect(clock.alive).toBe(0);
  let rounds = 0;
  run.onRound = () => rounds++;
  // Listening begins 30 ms into a round, so rounds end at 200, 300 and 400 of the 405 ms gone by.
  clock.advance(275);
  expect(rounds).toBe(3);
  run.onRound = undefined;
  // The timer already set fires once more, tells nobody and isn't renewed.
  clock.advance(100);
  expect([rounds, clock.alive]).toEqual([3, 0]);
  run.stop();
  const { time } = run;
  clock.advance(30);
  expect(run.time).toBe(time);
});
