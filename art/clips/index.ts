/*
 * Gathers films, each a row of pictures, and splits them in two: clips that only name their
 * frames, and the pictures under those names. Some films come ready from the numerals and the
 * openings; the designs here become pictures through shoot, at even steps of a motion. The loop at
 * the end runs on import and fills both records from the table above it.
 */
import type { ClipData } from "#platform/resources/bundle";
import { entries } from "../figures/courses";
import { type Design, range } from "../figures/design";
import { grow, loop, through } from "../figures/motions";
import { pairs as keys } from "../figures/pairs";
import { oval, soft } from "../figures/soft";
import { type Drawing, drawing, icon } from "../pictures/drawing";
import { type Film, shoot } from "./film";
import { numerals } from "./numerals";
import { openings } from "./openings";

/**
 * Shapes of the butterfly icon by number. The wings share out 0 to 46 with none twice, and the
 * body takes its own from 47 on.
 */
const wings = {
  left: [...range(10, 26), ...range(34, 40)],
  right: [...range(0, 9), ...range(27, 33), ...range(41, 46)],
};
const part = (only: number[]) => drawing(120, 120, icon("butterfly", 0, 0, 120, only));
const flap = { scaleX: through(480, 1, 0.35, 1) };

/** A butterfly that leans the way it flies. */
const butterfly = (lean: number): Design => ({
  width: 160,
  height: 150,
  above: 0.5,
  parts: [
    { name: "all", rotation: lean },
    { name: "left", parent: "all", drawing: part(wings.left) },
    { name: "right", parent: "all", drawing: part(wings.right) },
    { name: "body", parent: "all", drawing: part([...range(47, 60), 63, 64]) },
  ],
  motions: { fly: loop(480, { left: flap, right: flap }) },
});

/**
 * The star turns by 72 degrees, a fifth of a circle, so that its five points fall on one another
 * where the loop starts again.
 */
const more: Design = {
  width: 150,
  height: 150,
  parts: [
    { name: "books", drawing: drawing(130, 130, icon("books", 0, 0, 130)), anchor: [0.5, 0.94], y: -8 },
    { name: "star", drawing: drawing(64, 64, icon("star", 0, 0, 64)), x: 42, y: -104 },
  ],
  motions: {
    idle: loop(1200, {
      books: { scaleY: through(1200, 1, 1.06, 1), scaleX: through(1200, 1, 0.97, 1) },
      star: {
        rotation: keys(0, 0, 1200, 72),
        ...grow(through(1200, 0.8, 1.15, 0.8)),
      },
    }),
  },
};

/** The microphone listens: one more ring every second. */
const listening = (rings: number): Drawing =>
  drawing(
    320,
    320,
    ...range(1, rings).map(
      (i) =>
        `<circle cx="160" cy="160" r="${64 + i * 28}" fill="none" stroke="#fff" stroke-width="10" opacity="${1 - i * 0.22}"/>`,
    ),
    soft(oval(160, 160, 74), "#ff8a1f"),
    icon("studio-microphone", 105, 105, 110),
  );

/**
 * Labels count frames from 1. The 12 pictures of moreLesson at 10 a second last 1.2 seconds, as
 * long as its loop of 1200 ms.
 */
const films: Record<string, Film> = {
  ...numerals,
  ...openings,
  moreLesson: { frameRate: 10, pictures: shoot(more, "idle", 12) },
  shuxue: { frameRate: 7.5, pictures: shoot({ ...entries.shuxue!, width: 270, height: 260 }, "idle", 18) },
  hd: {
    frameRate: 12,
    pictures: [...shoot(butterfly(40), "fly", 6), ...shoot(butterfly(-40), "fly", 6)],
    labels: { flyRight: [1, 6], flyLeft: [7, 12] },
  },
  wxMovie: { frameRate: 1, pictures: range(0, 3).map(listening) },
};

/** The clips, and the pictures that their frames name. */
export const clips: Record<string, ClipData> = {};
export const frames: Record<string, Drawing> = {};

for (const [name, { pictures, order = pictures.map((_, i) => i), ...clip }] of Object.entries(films)) {
  // The order counts from 0 and the names from 1, so a 0 in the order of men gives men.1_png. A
  // picture shown twice is named twice but stored once.
  clips[name] = { ...clip, frames: order.map((i) => `${name}.${i + 1}_png`) };
  for (const [i, picture] of pictures.entries()) frames[`${name}.${i + 1}_png`] = picture;
}
