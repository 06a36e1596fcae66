/*
 * Renders drawings concurrently, each to raw pixels for one square cell, and lays them out row by
 * row in a PNG. The layout within a cell is in the drawing's own units; only the scale given to
 * render turns it into pixels, so drawings of unlike sizes get equal cells.
 */
import { mkdirSync } from "node:fs";
import sharp from "sharp";
import { box, type Drawing, tag, write } from "#art/pictures/drawing";
import { render } from "../assets/render";

const CELL = 200;
export const COLUMNS = 12;

/** Draws the pictures side by side into shots/, each below its label and with a margin that shows what leaves its box. */
export async function contactSheet(
  file: string,
  pictures: [label: string, picture: Drawing][],
  margin: number,
) {
  const cells = pictures.map(async ([label, { width, height, svg }], i) => {
    const size = Math.max(width, height) * (1 + 2 * margin);
    const frame = box(0, 0, width, height, 0, { fill: "none", stroke: "#fff", "stroke-width": size / 200 });
    // Four fifths of the spare height go above the drawing, where the label is. A drawing of 200
    // by 200 with margin 0.1 has size 240 and moves by 20 and 32.
    const transform = `translate(${(size - width) / 2} ${(size - height) * 0.8})`;
    const page = tag("g", { transform }, frame, svg) + write(label, "hanzi", size / 9, size / 2, size / 8);
    const { pixels, left, top, ...at } = await render({ width: size, height: size, svg: page }, CELL / size);
    return {
      input: pixels,
      raw: { width: at.width, height: at.height, channels: 4 as const },
      left: (i % COLUMNS) * CELL + left,
      top: Math.floor(i / COLUMNS) * CELL + top,
    };
  });
  mkdirSync("shots", { recursive: true });
  const height = Math.ceil(pictures.length / COLUMNS) * CELL;
  await sharp({ create: { width: COLUMNS * CELL, height, channels: 4, background: "#bfe3ff" } })
    .composite(await Promise.all(cells))
    .png()
    .toFile(`shots/${file}.png`);
}
