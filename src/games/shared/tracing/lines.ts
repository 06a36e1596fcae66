export type Point = readonly [x: number, y: number];

/** The way of the pen; a single point is a dot. */
export type Line = Point[];

const STEPS = 48;

/** From point to point. */
export const line = (...at: number[]): Line =>
  Array.from({ length: at.length / 2 }, (_, i) => [at[2 * i]!, at[2 * i + 1]!]);

/** Along an ellipse, in degrees clockwise from the right; a falling angle goes the other way round. */
export const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number): Line =>
  Array.from({ length: STEPS + 1 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / STEPS) * Math.PI) / 180;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });

/** Parts that go on where the one before ended. */
export const joined = (...parts: Line[]): Line =>
  parts
    .flat()
    .filter(([x, y], i, all) => i === 0 || Math.hypot(x - all[i - 1]![0], y - all[i - 1]![1]) > 0.01);

const leftBowl = arc(52, 50, 52, 50, -42, -318);
const rightBowl = arc(48, 50, 52, 50, -138, 138);
const arch = (x: number) => joined(arc(x + 36, 38, 36, 38, 190, 360), line(x + 72, 100));
const cup = joined(line(8, 0), arc(46, 60, 38, 40, 180, 0), line(84, 36));
const shortStem = line(8, 0, 8, 100);
const tallStem = line(8, -80, 8, 100);

/**
 * The strokes of the letters that pinyin is written with, in the order of writing, as school books draw them;
 * "v" is ü. Small letters stand between 0 and 100, tall ones rise above, long ones hang below.
 */
export const letterLines: Record<string, Line[]> = {
  a: [leftBowl, joined(line(92, 0), arc(110, 78, 18, 22, 180, 80))],
  b: [tallStem, rightBowl],
  c: [arc(50, 50, 50, 50, -42, -318)],
  d: [leftBowl, line(92, -80, 92, 100)],
  e: [line(4, 48, 94, 48), arc(50, 50, 46, 50, -3, -316)],
  f: [joined(arc(66, -46, 30, 34, -50, -180), line(36, 100)), line(4, 4, 72, 4)],
  g: [leftBowl, joined(line(92, 0), arc(52, 142, 40, 38, 0, 140))],
  h: [tallStem, arch(8)],
  i: [line(0, 0, 0, 100), line(0, -42)],
  j: [joined(line(40, 0), arc(6, 146, 34, 34, 0, 110)), line(40, -56)],
  k: [tallStem, line(74, 0, 14, 56), line(34, 40, 78, 100)],
  l: [tallStem],
  m: [shortStem, arch(8), arch(80)],
  n: [shortStem, arch(8)],
  o: [arc(50, 50, 50, 50, -70, -260), arc(50, 50, 50, 50, 100, -70)],
  p: [line(8, 0, 8, 180), rightBowl],
  q: [leftBowl, line(92, 0, 92, 180)],
  r: [shortStem, arc(46, 40, 38, 40, 190, 300)],
  s: [joined(arc(42, 25, 34, 25, -25, -270), arc(42, 75, 36, 25, -90, 155))],
  t: [joined(line(32, -48), arc(58, 70, 26, 30, 180, 70)), line(0, 2, 70, 2)],
  u: [cup, line(84, 0, 84, 100)],
  v: [cup, line(84, 0, 84, 100), line(22, -42), line(70, -42)],
  w: [line(0, 0, 32, 100), line(32, 100, 64, 0), line(64, 0, 96, 100), line(96, 100, 128, 0)],
  x: [line(0, 0, 80, 100), line(80, 0, 0, 100)],
  y: [line(0, 0, 44, 96), line(84, 0, 12, 180)],
  z: [line(4, 0, 82, 0), line(82, 0, 4, 100), line(4, 100, 88, 100)],
};

/** The strokes of the digits, all of one height. */
export const digitLines: Record<string, Line[]> = {
  0: [arc(54, 90, 54, 90, -70, -270), arc(54, 90, 54, 90, 90, -70)],
  1: [line(0, 0, 0, 180)],
  2: [joined(arc(54, 50, 50, 50, -165, 35), line(6, 180)), line(6, 180, 108, 180)],
  3: [arc(50, 42, 46, 42, -150, 90), arc(50, 132, 54, 48, -90, 150)],
  4: [line(56, 0, 0, 122, 114, 122), line(84, 66, 84, 180)],
  5: [line(18, 0, 10, 80), arc(50, 122, 54, 58, -135, 145), line(18, 0, 100, 0)],
  6: [
    joined(arc(112, 126, 108, 126, -100, -180), arc(56, 126, 52, 54, 180, 90)),
    arc(56, 126, 52, 54, 90, -160),
  ],
  7: [line(0, 0, 106, 0), line(106, 0, 40, 180)],
  8: [
    joined(arc(54, 43, 44, 43, -35, -270), arc(54, 133, 52, 47, -90, 90)),
    joined(arc(54, 133, 52, 47, 90, 270), arc(54, 43, 44, 43, 90, -35)),
  ],
  9: [arc(52, 48, 52, 48, -40, -320), arc(-8, 50, 106, 140, -15, 64)],
};

/** Places along a line, as far apart from one another as comes nearest to `step`, its ends among them. */
export function along(way: Line, step: number): Line {
  const lengths = way.slice(1).map(([x, y], i) => Math.hypot(x - way[i]![0], y - way[i]![1]));
  const whole = lengths.reduce((sum, length) => sum + length, 0);
  const count = Math.max(1, Math.round(whole / step));
  const gap = whole / count;
  const places = [way[0]!];
  let passed = 0;
  lengths.forEach((length, i) => {
    const [[x, y], [toX, toY]] = [way[i]!, way[i + 1]!];
    while (places.length < count && places.length * gap <= passed + length) {
      const part = (places.length * gap - passed) / length;
      places.push([x + (toX - x) * part, y + (toY - y) * part]);
    }
    passed += length;
  });
  return [...places, way.at(-1)!];
}

export const apart = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y);

/** Which of the places is nearest to a point, and how far off it is. */
export function nearest(places: Line, at: Point): { index: number; off: number } {
  const offs = places.map((place) => apart(place, at));
  const off = Math.min(...offs);
  return { index: offs.indexOf(off), off };
}

export const lengthOf = (way: Line) => way.slice(1).reduce((sum, to, i) => sum + apart(way[i]!, to), 0);
