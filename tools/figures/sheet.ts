import { mkdirSync } from "node:fs";
import sharp, { type OverlayOptions } from "sharp";
import { clips, frames } from "#art/clips/index";
import { snapshot } from "#art/figures/design";
import { designs } from "#art/figures/index";
import type { Drawing } from "#art/pictures/drawing";
import { render } from "../assets/render";

// Shows the figures and clips named, or all, at rest and in the midst of their motions:
// npx tsx tools/figures/sheet.ts lion men

const POSES = 4;
const CELL = 200;
const COLUMNS = 12;

const pictures: [text: string, picture: Drawing][] = [];
const names = process.argv.slice(2);
const asked = (all: object) => Object.keys(all).filter((name) => !names.length || names.includes(name));
for (const name of asked(designs)) {
  const design = designs[name]!;
  pictures.push([name, snapshot(design)]);
  for (const [motion, { duration }] of Object.entries(design.motions)) {
    for (let i = 1; i <= POSES; i++) {
      pictures.push([`${motion} ${i}`, snapshot(design, motion, (duration * i) / (POSES + 0.5))]);
    }
  }
}
for (const name of asked(clips)) {
  const { frames: film, adds } = clips[name]!;
  const step = Math.ceil(film.length / COLUMNS);
  for (let i = 0; i < film.length; i += step) {
    const shown = film.slice(adds ? 0 : i, i + 1).map((key) => frames[key]!);
    pictures.push([`${name} ${i + 1}`, { ...shown[0]!, svg: shown.map(({ svg }) => svg).join("") }]);
  }
}

const cells: OverlayOptions[] = [];
for (const [i, [text, { width, height, svg }]] of pictures.entries()) {
  // A margin shows what leaves the figure's box.
  const size = Math.max(width, height) * 1.5;
  const [x, y] = [(size - width) / 2, (size - height) / 2];
  const frame = `<rect width="${width}" height="${height}" fill="none" stroke="#fff" stroke-width="${size / 200}"/>`;
  const name = `<text x="${size / 40}" y="${size / 14}" font-size="${size / 15}">${text}</text>`;
  const page = {
    width: size,
    height: size,
    svg: `<g transform="translate(${x} ${y})">${frame}${svg}</g>${name}`,
  };
  const { pixels, left, top, ...at } = await render(page, CELL / size);
  cells.push({
    input: pixels,
    raw: { width: at.width, height: at.height, channels: 4 },
    left: (i % COLUMNS) * CELL + left,
    top: Math.floor(i / COLUMNS) * CELL + top,
  });
}
mkdirSync("shots", { recursive: true });
const height = Math.ceil(pictures.length / COLUMNS) * CELL;
await sharp({ create: { width: COLUMNS * CELL, height, channels: 4, background: "#bfe3ff" } })
  .composite(cells)
  .png()
  .toFile("shots/figures.png");
