/*
 * Builds motions as plain data: slot name, then property, then keys of time and value. Small
 * helpers such as `through` and `sway` make the keys, and `loop` or `once` wraps the tracks with a
 * duration. Positions and rotations are offsets that rest at 0, while scales rest at 1. Turning
 * and walking share one table of poses, so that they join without a jolt.
 */
import type { MotionData, TrackProperty } from "#platform/resources/bundle";
import { pairs as keys } from "./pairs";

/**
 * Times are milliseconds in rising order. A single key means a constant value, and `together`
 * passes such a track on unchanged.
 */
export type Keys = [time: number, value: number][];
/**
 * May name slots that a figure lacks, since `split` drops those tracks.
 */
export type Tracks = Record<string, Partial<Record<TrackProperty, Keys>>>;

/** Keys that go to a value and back, or through several, evenly spread over the time. */
export const through = (ms: number, ...values: number[]): Keys =>
  values.map((value, i) => [(ms * i) / (values.length - 1), value]);

/** To both sides and back. */
export const sway = (ms: number, by: number): Keys => through(ms, 0, by, 0, -by, 0);

/** Larger and smaller as a whole. */
export const grow = <T>(scale: T) => ({ scaleX: scale, scaleY: scale });

/**
 * The last key should look like the first, or the motion jumps each time it starts again.
 */
export const loop = (duration: number, tracks: Tracks): MotionData => ({ duration, times: 0, tracks });
export const once = (duration: number, tracks: Tracks, times = 1): MotionData => ({
  duration,
  times,
  tracks,
});

/** What waits breathes a little. */
export const breathe = (slot = "all", ms = 1800, by = 0.035) =>
  loop(ms, { [slot]: { scaleX: through(ms, 1, 1 - by * 0.6, 1), scaleY: through(ms, 1, 1 + by, 1) } });

/** Waits, breathes and looks about. */
export const lively = () =>
  loop(3600, {
    body: { scaleX: through(3600, 1, 0.98, 1, 0.98, 1), scaleY: through(3600, 1, 1.03, 1, 1.03, 1) },
    head: { rotation: sway(3600, 2.5) },
    face: { x: sway(3600, 3) },
    armL: { rotation: through(3600, 0, 6, 0, 6, 0) },
    armR: { rotation: through(3600, 0, -6, 0, -6, 0) },
    tail: { rotation: through(3600, 0, 12, -4, 12, 0) },
  });

/**
 * Seven values over 960 ms put a mouth key every 160 ms, while the head needs 240 ms from key to
 * key, so the lips move faster than the nod.
 */
export const speak = () =>
  loop(960, {
    body: { scaleY: through(960, 1, 1.03, 1, 1.03, 1) },
    head: { rotation: sway(960, 4), y: through(960, 0, -4, 0, -4, 0) },
    mouth: { alpha: keys(0, 1), scaleY: through(960, 0.2, 1, 0.3, 0.8, 0.2, 1, 0.2) },
    armL: { rotation: through(960, 10, 20, 10) },
    armR: { rotation: through(960, -60, -95, -60) },
    tail: { rotation: through(960, 0, 14, 0) },
  });

/** Three leaps for joy. */
export const jump = () => {
  // The times inside `bend` and `rise` are fixed and reach 650, so a smaller value here would put
  // the keys out of order.
  const ms = 760;
  // Crouch, stretch in flight, then a landing two thirds as deep as the crouch: a low of 0.86
  // gives about 0.907 at 650. Within `jump` this hides the exported `bend`.
  const bend = (low: number, high: number): Keys =>
    keys(0, 1, 130, low, 300, high, 560, 1, 650, low + (1 - low) / 3, ms, 1);
  // Stays at 0 during the crouch, peaks at 370 and is down at 600, shortly before the landing
  // squash. Negative y is up.
  const rise = (by: number): Keys => keys(0, 0, 130, 0, 370, by, 600, 0, ms, 0);
  return once(
    ms,
    {
      all: { y: rise(-90), scaleX: bend(1.1, 0.95), scaleY: bend(0.86, 1.06) },
      armL: { rotation: rise(120) },
      armR: { rotation: rise(-120) },
      legL: { rotation: rise(18) },
      legR: { rotation: rise(-18) },
      mouth: { alpha: keys(0, 1), scaleY: rise(1) },
      tail: { rotation: rise(40) },
    },
    3,
  );
};

/** How a figure stands that has turned to the right (1) or left (-1) of the stage. */
const turned = (side: number): Record<string, Partial<Record<TrackProperty, number>>> => ({
  body: { scaleX: 0.86 },
  head: { x: 7 * side, rotation: 3 * side },
  face: { x: 13 * side },
  legL: { x: 5 },
  legR: { x: -5 },
  armL: { x: 8 + 6 * side },
  armR: { x: -8 + 6 * side },
});

/**
 * Arrives after nine tenths of the time and then holds: a turn of 320 ms is complete at 288.
 */
const ease = (ms: number, from: number, to: number): Keys => keys(0, from, ms * 0.9, to, ms, to);

/**
 * Moves from rest into the turned pose, or with `back` from the pose to rest. Turning takes the
 * body's scaleX from 1 to 0.86, and turning back takes it from 0.86 to 1.
 */
function turn(side: number, back = false): MotionData {
  const ms = 320;
  const tracks: Tracks = {};
  for (const [slot, values] of Object.entries(turned(side))) {
    tracks[slot] = Object.fromEntries(
      Object.entries(values).map(([name, value]) => {
        // A scale at rest is 1; treating it like the offsets would make the body grow out of
        // nothing.
        const rest = name.startsWith("scale") ? 1 : 0;
        return [name, back ? ease(ms, value, rest) : ease(ms, rest, value)];
      }),
    );
  }
  return once(ms, tracks);
}

/** Holds these values all the time. */
const still = (values: ReturnType<typeof turned>): Tracks =>
  Object.fromEntries(
    Object.entries(values).map(([slot, of]) => [
      slot,
      Object.fromEntries(Object.entries(of).map(([name, value]) => [name, keys(0, value)])),
    ]),
  );

/**
 * Holds the pose in which `turn` ends, with the same `side`, and adds the steps to it.
 */
function walk(side: number): MotionData {
  const ms = 600;
  const tracks = still(turned(side));
  const swing = { legL: 26, legR: -26, armL: -24, armR: 24, tail: 10 };
  // Spreading the old track first keeps the arm's x from the pose. The tail has no pose, and
  // spreading undefined adds nothing. Opposite signs make each arm swing against the leg on its
  // side.
  for (const [slot, by] of Object.entries(swing)) tracks[slot] = { ...tracks[slot], rotation: sway(ms, by) };
  // Two rises in one swing of the legs: the body is highest at 150 and 450 ms, when the legs are
  // furthest apart.
  tracks.all = { y: through(ms, 0, -7, 0, -7, 0), rotation: sway(ms, 2) };
  return loop(ms, tracks);
}

/** Left and right are the figure's own, as it faces the child. */
export const walking = (): Record<string, MotionData> => ({
  turnLeft: turn(1),
  walkLeft: walk(1),
  leftTurnForward: turn(1, true),
  LeftTurnForward: turn(1, true),
  turnRight: turn(-1),
  walkRight: walk(-1),
  rightTurnForward: turn(-1, true),
});

/** Bends in the wind, from its foot. */
export const bend = (ms = 3000, by = 4) => loop(ms, { all: { rotation: sway(ms, by) } });

/** Hangs in the air. */
export const float = (ms = 2800, by = 12) =>
  loop(ms, { all: { y: through(ms, 0, -by, 0), rotation: sway(ms, 4) } });

/** Leaves the ground now and then. */
export const hop = (ms = 1800, by = 26) =>
  loop(ms, {
    all: {
      y: keys(0, 0, ms * 0.1, 0, ms * 0.27, -by, ms * 0.44, 0, ms, 0),
      scaleX: keys(0, 1, ms * 0.1, 1.08, ms * 0.25, 0.96, ms * 0.5, 1.06, ms * 0.62, 1, ms, 1),
      scaleY: keys(0, 1, ms * 0.1, 0.9, ms * 0.25, 1.05, ms * 0.5, 0.93, ms * 0.62, 1, ms, 1),
    },
  });

/** Stretches and draws itself in, as a snail does. */
export const crawl = () =>
  loop(1600, { all: { scaleX: through(1600, 1, 1.1, 1), scaleY: through(1600, 1, 0.95, 1) } });

/**
 * Out by 45 percent of the time and back at the end: a leap of 500 ms reaches furthest at 225.
 */
const reach = (ms: number, to: number): Keys => keys(0, 0, ms * 0.45, to, ms, 0);

/** One leap on the spot, with arms and legs thrown out. */
export const leap = (ms = 500) =>
  once(ms, {
    all: {
      scaleX: keys(0, 1, ms * 0.15, 1.1, ms * 0.45, 0.94, ms * 0.88, 1.08, ms, 1),
      scaleY: keys(0, 1, ms * 0.15, 0.88, ms * 0.45, 1.06, ms * 0.88, 0.9, ms, 1),
    },
    armL: { rotation: reach(ms, 100) },
    armR: { rotation: reach(ms, -100) },
    legL: { rotation: reach(ms, 28) },
    legR: { rotation: reach(ms, -28) },
    tail: { rotation: reach(ms, 45) },
    mouth: { alpha: keys(0, 1), scaleY: reach(ms, 1) },
  });

/** Rides to the right on wheels. */
export function ride(): MotionData {
  const ms = 800;
  const tracks = still(turned(1));
  // Two whole turns, so the wheels end as they began and the loop shows no jump.
  const rolling = {
    rotation: keys(0, 0, ms, 720),
  };
  // The pose is spread first so that the entries below replace it; the arms spread theirs again to
  // keep their x.
  return loop(ms, {
    ...tracks,
    all: { rotation: sway(ms, 2.5), y: through(ms, 0, -3, 0) },
    armL: { ...tracks.armL, rotation: through(ms, 50, 62, 50) },
    armR: { ...tracks.armR, rotation: through(ms, -56, -44, -56) },
    tail: { rotation: sway(ms, 10) },
    wheel1: rolling,
    wheel2: rolling,
  });
}

/** Jumps with the board; the game lifts it. */
export function skip(): MotionData {
  const ms = 600;
  const tracks = still(turned(1));
  // Both arms start and end at 50 and -56, the angles at which `ride` starts, so the two motions
  // join. The `ride` slot carries board and lion, so its rotation tilts them together.
  return once(ms, {
    ...tracks,
    ride: {
      rotation: keys(0, 0, 130, -16, 340, 6, ms, 0),
    },
    all: {
      scaleY: keys(0, 1, 90, 0.86, 260, 1.05, 540, 0.9, ms, 1),
    },
    armL: {
      ...tracks.armL,
      rotation: keys(0, 50, 260, 120, ms, 50),
    },
    armR: {
      ...tracks.armR,
      rotation: keys(0, -56, 260, -120, ms, -56),
    },
    mouth: { alpha: keys(0, 1), scaleY: reach(ms, 1) },
  });
}
