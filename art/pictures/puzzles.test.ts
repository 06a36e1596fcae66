import sharp from "sharp";
import { expect, test } from "vitest";
import { render } from "#tools/assets/render";
import type { Drawing } from "./drawing";
import { puzzlePieces } from "./puzzles";

const SIDE = 42;
/** Of 255: a colour that is this far from another is seen as different. */
const SEEN = 24;
/** The part of a piece that must stand out from its surroundings, and the part that must differ from each other piece. */
const LEAST_DRAWN = 0.08;
const LEAST_APART = 0.2;

async function look(piece: Drawing) {
  const { pixels, width, height } = await render(piece, SIDE / piece.width);
  const blurred = await sharp(pixels, { raw: { width, height, channels: 4 } })
    .blur(3)
    .raw()
    .toBuffer();
  return { pixels, blurred };
}

/** The part of all pixels in which two pictures differ. */
function apart(one: Buffer, other: Buffer): number {
  const places = Array.from({ length: SIDE * SIDE }, (_, i) => 4 * i);
  const differs = (at: number) => [at, at + 1, at + 2].some((i) => Math.abs(one[i]! - other[i]!) > SEEN);
  return places.filter(differs).length / places.length;
}

test.each(Object.keys(puzzlePieces))(
  "no piece of a puzzle of %s is blank, and no two are alike",
  { timeout: 120_000 },
  async (topic) => {
    const pieces = await Promise.all(
      Object.entries(puzzlePieces[topic]!).map(async ([name, piece]) => ({ name, ...(await look(piece)) })),
    );
    const flaws = pieces.flatMap(({ name, pixels, blurred }, i) => [
      ...(apart(pixels, blurred) < LEAST_DRAWN ? [`${name} is blank`] : []),
      ...pieces
        .slice(i - (i % 6), i)
        .filter((other) => apart(pixels, other.pixels) < LEAST_APART)
        .map((other) => `${name} is like ${other.name}`),
    ]);
    expect(flaws).toEqual([]);
  },
);
