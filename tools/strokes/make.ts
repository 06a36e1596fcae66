/*
 * Sketches each asked-for character several times, fits every new sketch to the glyph's ink, cuts
 * the glyph along the fitted ways and writes the cheapest result to the character's file. A flawed
 * result is written too; its flaws go to stderr and the exit code becomes 1. Characters are made
 * in turn, and one that borrows a stroke reads its lender's file, which must exist by then.
 */
import { type RoughStroke, sketch } from "#art/strokes/sketch";
import type { Line } from "#games/shared/tracing/lines";
import type { Hanzi } from "#hanzi/StrokeView";
import { write } from "../assets/cache";
import { cut } from "./cut";
import { asked, fileOf } from "./files";
import { fitted } from "./fit";
import { flawsOf } from "./flaws";
import { medianOf } from "./median";
import { withBorrowed, withPinned } from "./mend";
import { least } from "./plane";
import { type Contour, cellsIn, glyphOf, pathOf } from "./shape";
import { spineOf } from "./spine";

// Makes the stroke pages' entry for each character, from its row and the font's glyph.

/** A row doesn't say how its parts share the room: so many ways to share it are tried, at least and at most. */
const [FEWEST, MOST] = [2, 8];

function entry(zi: string, strokes: RoughStroke[], glyph: Contour[], ways: Line[]): Hanzi | undefined {
  const outlines = cut(glyph, ways);
  const medians = outlines.map((outline, i) => medianOf(outline, ways[i]!));
  if (medians.some(({ length }) => length === 0)) return undefined;
  return withBorrowed(zi, {
    strokes: outlines.map(pathOf),
    medians,
    radStrokes: [...strokes.keys()].filter((i) => strokes[i]!.isRadical),
    ch: strokes.map(({ name }) => name).join("、"),
  });
}

async function make(zi: string): Promise<string[]> {
  const glyph = await glyphOf(zi);
  const model = { spine: spineOf(glyph), ink: cellsIn(glyph) };
  const tried = new Map<string, { hanzi?: Hanzi; flaws: string[]; misfit: number }>();
  // A flaw weighs as much as 100 of misfit: 340 without flaws beats 250 with one. An attempt
  // without an entry costs Infinity, so it wins only if all do.
  const best = () =>
    least(tried.values(), ({ hanzi, flaws, misfit }) => (hanzi ? misfit + 100 * flaws.length : Infinity));
  for (let attempt = 0; attempt < MOST && (attempt < FEWEST || best().flaws.length > 0); attempt++) {
    let part = 0;
    // Attempt 0 answers 1 to every call, since sin 0 is 0. Later answers lie between 2/3 and 1.5:
    // attempt 1 begins with about 1.41 and 0.90. Nothing is random, so runs can be repeated.
    const strokes = sketch(zi, () => 1.5 ** Math.sin(attempt * (2.4 * part++ + 1)));
    const key = JSON.stringify(strokes);
    if (tried.has(key)) continue;
    const { ways, misfit } = fitted(strokes, model);
    const hanzi = entry(zi, strokes, glyph, withPinned(zi, ways));
    tried.set(key, {
      hanzi,
      misfit,
      flaws: hanzi ? flawsOf(zi, hanzi, model.ink) : ["a stroke finds no ink"],
    });
  }
  const { hanzi, flaws } = best();
  if (hanzi) write(fileOf(zi), JSON.stringify(hanzi));
  return flaws;
}

for (const zi of asked()) {
  const flaws = await make(zi);
  if (flaws.length === 0) continue;
  console.error(`${zi}: ${flaws.join("; ")}`);
  process.exitCode = 1;
}
