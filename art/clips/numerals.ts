import { NUMERAL } from "../figures/numbers";
import { pairs } from "../figures/pairs";
import { shade } from "../figures/soft";
import { drawing } from "../pictures/drawing";
import type { Film } from "./film";

type Point = [x: number, y: number];

/** From one angle to another, clockwise, in degrees from the right. */
const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number): Point[] =>
  Array.from({ length: 25 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 24) * Math.PI) / 180;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });

/** The strokes of the numerals on a square of 280, in the order in which a child writes them. */
const strokes: Record<number, Point[][]> = {
  1: [pairs(104, 84, 146, 50, 146, 230)],
  2: [[...arc(140, 104, 62, 56, -170, 30), ...pairs(78, 230, 206, 230)]],
  3: [[...arc(134, 94, 54, 46, -160, 80), ...arc(132, 184, 64, 48, -80, 160)]],
  4: [pairs(160, 50, 70, 172, 216, 172), pairs(172, 110, 172, 232)],
  5: [[...pairs(96, 54, 88, 128), ...arc(134, 170, 66, 60, -130, 140)], pairs(96, 54, 196, 54)],
  6: [[...arc(182, 174, 106, 124, -96, -180), ...arc(140, 174, 64, 58, 180, -180)]],
  7: [pairs(76, 54, 206, 54, 122, 232)],
  8: [
    [
      ...arc(140, 94, 50, 44, -30, -270),
      ...arc(140, 184, 62, 46, -90, 270),
      ...arc(140, 94, 50, 44, 90, -30),
    ],
  ],
  9: [[...arc(138, 106, 60, 56, -10, -360), ...arc(88, 106, 110, 132, 4, 66)]],
  10: [pairs(40, 84, 76, 52, 76, 230), arc(192, 140, 56, 90, -90, -450)],
};

const PEN = 44;
/** Units between two frames. */
const STEP = 22;

const line = (points: Point[], colour: string, width: number) =>
  `<path d="M${points.map((point) => point.map((n) => n.toFixed(1)).join(" ")).join("L")}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Cuts a stroke into pieces of equal length. */
function pieces(stroke: Point[]): Point[][] {
  const cut: Point[][] = [[stroke[0]!]];
  let left = STEP;
  for (let i = 1; i < stroke.length; i++) {
    let [x, y] = stroke[i - 1]!;
    const [toX, toY] = stroke[i]!;
    for (let way = Math.hypot(toX - x, toY - y); way > 0; way = Math.hypot(toX - x, toY - y)) {
      const part = Math.min(1, left / way);
      [x, y] = [x + (toX - x) * part, y + (toY - y) * part];
      cut.at(-1)!.push([x, y]);
      left -= way * part;
      if (left < 0.01) {
        cut.push([[x, y]]);
        left = STEP;
      }
      if (part === 1) break;
    }
  }
  return cut.filter((piece) => piece.length > 1);
}

/** The lesson shows each numeral at a scale of its own and moves it up and left; this makes up for both. */
const shown: Record<number, [scale: number, moved: number]> = {
  1: [0.5, 0],
  2: [0.8, 40],
  3: [0.4, 50],
  4: [0.4, 50],
  9: [0.5, 50],
  10: [0.35, 50],
};

const colours = ["#f0414f", "#2b90f0", "#5cb82c", "#ff8a1f", "#8a55e8"];

/** A numeral that is written over its pale shape. */
function numeral(n: number): Film {
  const colour = colours[n % colours.length]!;
  const all = strokes[n]!;
  const [scale, moved] = shown[n] ?? [0.45, 50];
  const size = NUMERAL + moved;
  const sheet = (...parts: string[]) =>
    drawing(size, size, `<g transform="translate(${moved} ${moved})">`, ...parts, "</g>");
  return {
    frameRate: 24,
    adds: true,
    scale: 1 / scale,
    pictures: [
      sheet(
        ...all.map((stroke) => line(stroke, "#ffffff", PEN + 18)),
        ...all.map((stroke) => line(stroke, shade(colour, 0.75), PEN)),
      ),
      ...all.flatMap((stroke) =>
        pieces(stroke).map((piece, i, others) => {
          // A piece covers the light at the end of those before.
          const light = line(others.slice(Math.max(0, i - 2), i + 1).flat(), shade(colour, 0.3), 8);
          return sheet(line(piece, colour, PEN - 6), `<g transform="translate(-6 -7)">${light}</g>`);
        }),
      ),
    ],
  };
}

export const numerals: Record<string, Film> = Object.fromEntries(
  Object.keys(strokes).map((n) => [`number${n}`, numeral(Number(n))]),
);
