/*
 * Lays the asked-for characters out in a grid of SVG cells, sheet after sheet, and renders each
 * sheet to a numbered PNG. A cell holds the glyph's outline over a grid and, if the character has
 * an entry file, its coloured strokes, pen ways and numbers on top. Entries are only read here, so
 * they must be made beforehand to show up.
 */
import { existsSync } from "node:fs";
import sharp from "sharp";
import { write } from "../assets/cache";
import { outline } from "../assets/fonts";
import { asked, entryOf, fileOf } from "./files";
import { heading, plus } from "./plane";
import { glyphOf, pathOf } from "./shape";

// Draws contact sheets into shots/: each character's strokes, numbered where they begin, beside the font's glyph.

/** A few characters are shown larger. */
const [COLUMNS, ROWS] = asked().length > 60 ? [6, 5] : [3, 2];
/**
 * Wider than the square of 1000, because the small glyph starts at 930 and takes up to 180 units.
 */
const [WIDTH, HEIGHT] = [1120, 1020];
const PIXELS = 1500;
const COLORS = ["#e6194b", "#f58231", "#c9b400", "#2ca02c", "#00b5d8", "#3355dd", "#a030d0"];

/** Tenths of the square, by which to read off a place. */
const GRID = `<path d="${Array.from({ length: 11 }, (_, i) => `M${i * 100} 0v1000M0 ${i * 100}h1000`).join("")}" stroke="#ddd" stroke-width="2"/>`;

async function cell(zi: string): Promise<string> {
  const glyph = (await glyphOf(zi)).map(pathOf).join("");
  const printed = `${GRID}<path d="${glyph}" transform="translate(930 0) scale(.18)"/><path d="${glyph}" fill="none" stroke="#000" stroke-width="3"/>`;
  if (!existsSync(fileOf(zi))) return printed;
  const { strokes, medians } = entryOf(zi);
  const color = (i: number) => COLORS[i % COLORS.length];
  const shapes = strokes.map((d, i) => `<path d="${d}" fill="${color(i)}" opacity=".6"/>`);
  const ways = medians.map(
    (way) => `<polyline points="${way.join(" ")}" fill="none" stroke="#000" stroke-width="4"/>`,
  );
  const numbers = medians.map(async ([start, next], i) => {
    const { path, width } = await outline("number", 58, String(i + 1));
    // The disc sits 8 units behind the start, against the pen's first direction: [92, 200] for a
    // way from [100, 200] to [200, 200].
    const at = plus(start!, heading(start!, next!), -8).join(" ");
    return `<g transform="translate(${at})"><circle r="33" fill="${color(i)}"/><path d="${path}" fill="#fff" transform="translate(${-width / 2} 20)"/></g>`;
  });
  return [printed, ...shapes, ...ways, ...(await Promise.all(numbers))].join("");
}

const all = asked();
for (let sheet = 1; all.length > 0; sheet++) {
  // `splice` takes the characters out of `all`, which is what ends the loop: 70 of them give
  // sheets of 30, 30 and 10.
  const cells = await Promise.all(all.splice(0, COLUMNS * ROWS).map(cell));
  const placed = cells.map(
    (one, i) =>
      `<g transform="translate(${(i % COLUMNS) * WIDTH} ${Math.floor(i / COLUMNS) * HEIGHT})">${one}</g>`,
  );
  // The width counts all columns even on a part-filled sheet, so the scale stays the same; 10
  // cells in 6 columns take 2 rows, 6720 by 2040.
  const box = `0 0 ${COLUMNS * WIDTH} ${Math.ceil(cells.length / COLUMNS) * HEIGHT}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${PIXELS}" viewBox="${box}">${placed.join("")}</svg>`;
  write(
    `shots/strokes-${sheet}.png`,
    await sharp(Buffer.from(svg)).flatten({ background: "#fff" }).png().toBuffer(),
  );
}
