/*
 * Checks the stroke data of the course's characters against other sources: a second list of
 * strokes, the row each entry is made from, the font's glyph, and the sound files. The entries are
 * read once at load, and the strokes are flattened from them, so the tests share both and change
 * neither. The last test puts shaken copies of each stroke through the tracing code. The path of
 * the sounds is relative, so the run has to start where "resource" lies.
 */
import { existsSync } from "node:fs";
import cnchar from "cnchar";
import order from "cnchar-order";
import { expect, test } from "vitest";
import { characters } from "#course/tables/characterRows";
import { follows } from "#games/shared/tracing/follows";
import { along, type Line } from "#games/shared/tracing/lines";
import { entryOf } from "#tools/strokes/files";
import { flawsOf } from "#tools/strokes/flaws";
import { cellsIn, glyphOf } from "#tools/strokes/shape";
import { sketch } from "./sketch";

// The plugin must be in place before the first call that asks for stroke order.
cnchar.use(order);

const entries = characters.map(({ zi }) => ({ zi, ...entryOf(zi) }));
/**
 * The index counts from 0, as follows() is given it, while the label counts from 1 for the reader
 * of a failure.
 */
const strokes = entries.flatMap(({ zi, medians }) =>
  medians.map((way, index) => ({ way, medians, index, label: `${zi} ${index + 1}` })),
);

/** Strokes that the list has no name of their own for. */
const LISTED_AS: Record<string, string> = { 竖折: "竖弯", 横折弯钩: "横斜钩" };

test("every row has the strokes that a second source lists, in its order", () => {
  const differing = entries.filter(({ zi }) => {
    const [listed] = cnchar.stroke(zi, "order", "name") as string[][];
    const names = sketch(zi).map(({ name, listedAs }) => listedAs ?? LISTED_AS[name] ?? name);
    // A place in the list may allow several names: "a|b" accepts either.
    const allowed = listed!.map((name) => name.replace("点2", "点").split("|"));
    // Lengths are compared first, so allowed[i] exists for each name looked up.
    return names.length !== allowed.length || names.some((name, i) => !allowed[i]!.includes(name));
  });
  expect(differing.map(({ zi }) => zi)).toEqual([]);
});

test("every entry is made from its row as it stands", () => {
  for (const { zi, ch, radStrokes } of entries) {
    const row = sketch(zi);
    expect(ch, zi).toBe(row.map(({ name }) => name).join("、"));
    expect(radStrokes, zi).toEqual([...row.keys()].filter((i) => row[i]!.isRadical));
  }
});

test("the strokes cover the font's glyph, hardly leave it, and run as their names say", async () => {
  const flaws: string[] = [];
  for (const entry of entries) {
    flaws.push(
      ...flawsOf(entry.zi, entry, cellsIn(await glyphOf(entry.zi))).map((flaw) => `${entry.zi}: ${flaw}`),
    );
  }
  expect(flaws).toEqual([]);
}, 120_000);

test("every stroke's name has a voice", () => {
  // The separator is the one by which the names were joined in ch.
  const names = new Set(entries.flatMap(({ ch }) => ch!.split("、")));
  expect([...names].filter((name) => !existsSync(`resource/assets/allSound/${name}_write.mp3`))).toEqual([]);
});

/** A finger that is some 25 units off the line, sways about that, and shakes. */
const trembling = (way: Line, seed: number): Line =>
  along(way, 8).map(([x, y], i) => [
    x + 25 * Math.cos(seed) + 14 * Math.sin(i / 4 + seed) + 7 * Math.sin(i * 2.3),
    y + 25 * Math.sin(seed) + 14 * Math.cos(i / 5 + 2 * seed) + 7 * Math.cos(i * 1.9),
  ]);

test("a trembling finger writes every stroke, but none backwards and none before its turn", () => {
  const faults = strokes.flatMap(({ way, medians, index, label }, seed) => {
    // The exact line, unshaken, is offered while each earlier stroke is still due; one acceptance
    // is enough to fail.
    const isEarly = medians.slice(0, index).some((_, due) => follows(way, medians, due));
    return [
      !follows(trembling(way, seed), medians, index) && `${label} is refused`,
      follows(trembling(way, seed).reverse(), medians, index) && `${label} is taken backwards`,
      isEarly && `${label} is taken too early`,
    ];
  });
  expect(faults.filter(Boolean)).toEqual([]);
}, 60_000);
