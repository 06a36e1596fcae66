import { type Drawing, drawing } from "../pictures/drawing";
import type { Design } from "./design";
import { grow, once } from "./motions";
import { pairs as keys, pairs } from "./pairs";
import { rounded, shade, soft, tube } from "./soft";

/** A cover's motions, from where its parts stand closed (0) and open (1). */
export function opening(ms: number, way: (part: number) => Record<string, Record<string, number>>) {
  const go = (from: number, to: number) => {
    const ends = way(to);
    const moves = Object.entries(way(from)).map(([slot, values]) => {
      const track = Object.entries(values).map(([name, value]) => {
        const end = ends[slot]![name]!;
        return [name, keys(0, value, ms * 0.8, end, ms, end)];
      });
      return [slot, Object.fromEntries(track)];
    });
    return once(ms, Object.fromEntries(moves));
  };
  return { open: go(0, 1), close: go(1, 0) };
}

/** A shell whose halves fall apart to the sides; the right one is drawn. */
const halves = (half: Drawing, foot: number): Design => ({
  width: 300,
  height: 300,
  above: 0.5,
  parts: [
    { name: "left", drawing: half, anchor: [0, 1], y: foot, flip: true },
    { name: "right", drawing: half, anchor: [0, 1], y: foot },
  ],
  motions: opening(700, (part) => ({
    left: { x: -95 * part, rotation: -68 * part, ...grow(1 - 0.45 * part) },
    right: { x: 95 * part, rotation: 68 * part, ...grow(1 - 0.45 * part) },
  })),
});

export const gourdHalf = drawing(
  180,
  420,
  soft("M0 0H9V34H0Z", "#6a9a3a"),
  soft("M0 28C44 28 68 56 66 92Q64 118 40 122C140 116 174 186 174 268C174 374 126 412 0 412Z", "#f2b84b"),
  soft(rounded(-20, 118, 76, 18, 9), "#ee3f55"),
);

/** What hides a picture until it opens. Closed, they hide all of it. */
export const covers: Record<string, Design> = {
  xiangzi: {
    width: 200,
    height: 200,
    above: 0.5,
    parts: [
      {
        name: "front",
        drawing: drawing(
          190,
          150,
          soft(rounded(4, 0, 182, 148, 14), "#ffb52e"),
          soft(rounded(80, 0, 30, 148, 2), "#ee3f55"),
        ),
        anchor: [0.5, 1],
        y: 98,
      },
      {
        name: "lid",
        drawing: drawing(
          210,
          110,
          soft("M105 56Q40 -10 52 36Q60 58 105 56Q170 -10 158 36Q150 58 105 56Z", "#ee3f55"),
          soft(rounded(2, 52, 206, 54, 14), "#ffc74f"),
          soft(rounded(88, 52, 34, 54, 2), "#ff5a6e"),
        ),
        anchor: [0.95, 0.95],
        x: 96,
        y: -42,
      },
    ],
    motions: opening(600, (part) => ({
      lid: {
        rotation: 62 * part,
        x: 22 * part,
        y: -16 * part,
        ...grow(1 - 0.2 * part),
      },
      front: { scaleY: 1 - 0.84 * part },
    })),
  },
  beizi: {
    width: 300,
    height: 300,
    above: 0.5,
    parts: [
      {
        name: "cup",
        drawing: drawing(
          290,
          210,
          tube("M216 66Q280 50 272 110T204 150", "#2b90f0", 24),
          soft("M42 8Q44 0 54 0H176Q186 0 188 8L214 196Q214 208 200 208H30Q16 208 16 196Z", "#4fb0ff"),
          soft(rounded(10, 186, 210, 24, 12), shade("#4fb0ff", -0.15)),
          `<path d="M74 30L60 160" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".45"/>`,
        ),
        anchor: [0.4, 1],
        x: -14,
        y: 120,
      },
    ],
    motions: opening(600, (part) => ({
      cup: {
        y: -190 * part,
        x: 60 * part,
        rotation: 28 * part,
        ...grow(1 - 0.3 * part),
      },
    })),
  },
  huasheng: halves(
    drawing(
      220,
      290,
      soft("M0 44Q20 5 76 5C154 5 216 68 216 145S154 285 76 285Q24 285 0 266Z", "#e5a766"),
      ...pairs(24, 60, 92, 44, 156, 90, 40, 132, 112, 128, 176, 160, 24, 206, 94, 214, 148, 226).map(
        ([x, y]) => `<path d="${rounded(x - 14, y - 11, 28, 22, 9)}" fill="#b97a3f" opacity=".5"/>`,
      ),
    ),
    176,
  ),
  hulu: halves(gourdHalf, 172),
};
