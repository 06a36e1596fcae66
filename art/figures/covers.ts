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

/** A shell whose halves fall apart to the sides. Without a left one, the right one is mirrored. They overlap: no light comes through the seam. */
const halves = (foot: number, right: Drawing, left?: Drawing): Design => ({
  width: 300,
  height: 300,
  above: 0.5,
  parts: [
    { name: "left", drawing: left ?? right, anchor: [left ? 1 : 0, 1], x: 1, y: foot, flip: !left },
    { name: "right", drawing: right, anchor: [0, 1], x: -1, y: foot },
  ],
  motions: opening(700, (part) => ({
    left: { x: -90 * part, rotation: -60 * part, ...grow(1 - 0.5 * part) },
    right: { x: 90 * part, rotation: 60 * part, ...grow(1 - 0.5 * part) },
  })),
});

export const gourdHalf = drawing(
  180,
  420,
  soft("M0 0H9V34H0Z", "#6a9a3a"),
  soft("M0 28C44 28 68 56 66 92Q64 118 40 122C140 116 174 186 174 268C174 374 126 412 0 412Z", "#f2b84b"),
  soft(rounded(-20, 118, 76, 18, 9), "#ee3f55"),
);

/** Half the width of a peanut's shell at each height, along which its net runs. */
const net = pairs(40, 62, 76, 80, 112, 74, 148, 60, 184, 76, 220, 102, 256, 102, 292, 82);

/** A pit lies in the shade above, and catches the light below. */
function pit(x: number, y: number, half: number): string {
  const [dark, light] = ["#a8703a", "#ffe3b8"];
  return (
    `<path d="M${x} ${y - 13}l${half} 13l${-half} 13l${-half} -13Z" fill="${dark}" stroke="${dark}" stroke-width="6" stroke-linejoin="round" opacity=".5"/>` +
    `<path d="M${x - half} ${y + 3}l${half} 13l${half} -13" fill="none" stroke="${light}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" opacity=".55"/>`
  );
}

/** A peanut stands upright and opens along its length. One light lies on both halves, so that they make one shell. */
const peanut =
  '<radialGradient id="peanut" gradientUnits="userSpaceOnUse" cx="76" cy="64" r="290"><stop stop-color="#ffdda6"/><stop offset=".45" stop-color="#eab070"/><stop offset="1" stop-color="#bd7a42"/></radialGradient>' +
  '<path d="M106 4C154 0 194 34 194 84C194 120 173 130 173 152C173 176 216 186 216 238C216 298 172 328 110 328S4 298 4 238C4 186 47 176 47 152C47 130 26 120 26 86C26 38 62 8 106 4Z" fill="url(#peanut)"/>' +
  net
    .flatMap(([y, half], row) =>
      (row % 2 ? [-0.78, 0, 0.78] : [-0.42, 0.42]).map((side) =>
        pit(110 + half * side, y, 6 + half * 0.1 * (1 - side * side)),
      ),
    )
    .join("");
const peanutHalf = (from: number) =>
  drawing(110, 328, `<svg width="110" height="328" viewBox="${from} 0 110 328">${peanut}</svg>`);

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
      // It falls forward, out of the way of what stands in the box.
      front: { scaleY: 1 - 1.22 * part },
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
        x: 40 * part,
        rotation: 28 * part,
        ...grow(1 - 0.3 * part),
      },
    })),
  },
  huasheng: halves(150, peanutHalf(110), peanutHalf(0)),
  hulu: halves(172, gourdHalf),
};
