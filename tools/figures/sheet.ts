/*
 * Gathers labelled drawings in one list, designs first and then clips, and passes it to
 * contactSheet in a single call. Words on the command line filter both groups by exact name.
 */
import { clips, frames } from "#art/clips/index";
import { snapshot } from "#art/figures/design";
import { designs } from "#art/figures/index";
import type { Drawing } from "#art/pictures/drawing";
import { COLUMNS, contactSheet } from "../pictures/contact";

// Shows the figures and clips named, or all, at rest and in the midst of their motions:
// npx tsx tools/figures/sheet.ts lion men

const POSES = 4;

const pictures: [text: string, picture: Drawing][] = [];
const names = process.argv.slice(2);
const asked = (all: object) => Object.keys(all).filter((name) => !names.length || names.includes(name));
for (const name of asked(designs)) {
  const design = designs[name]!;
  pictures.push([name, snapshot(design)]);
  for (const [motion, { duration }] of Object.entries(design.motions)) {
    for (let i = 1; i <= POSES; i++) {
      // The added half keeps both ends out: four poses fall at 2/9, 4/9, 6/9 and 8/9 of the
      // duration.
      pictures.push([`${motion} ${i}`, snapshot(design, motion, (duration * i) / (POSES + 0.5))]);
    }
  }
}
for (const name of asked(clips)) {
  const { frames: film, adds } = clips[name]!;
  // Rounding up keeps a clip to at most COLUMNS pictures.
  const step = Math.ceil(film.length / COLUMNS);
  for (let i = 0; i < film.length; i += step) {
    // Where frames add up, the skipped ones must be drawn too.
    const shown = film.slice(adds ? 0 : i, i + 1).map((key) => frames[key]!);
    pictures.push([`${name} ${i + 1}`, { ...shown[0]!, svg: shown.map(({ svg }) => svg).join("") }]);
  }
}

await contactSheet("figures", pictures, 0.25);
