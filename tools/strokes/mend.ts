/*
 * Overrides single strokes from two tables: pinned ways replace fitted ones before the glyph is
 * cut, borrowed strokes replace cut ones afterwards. A table row holds a character, a stroke
 * counted from 1, and its points, which for a borrowed stroke follow the lender and the lender's
 * stroke. Strokes without a row pass through unchanged.
 */
import { borrowed, pinned } from "#art/strokes/mends";
import type { Line, Point } from "#games/shared/tracing/lines";
import type { Hanzi } from "#hanzi/StrokeView";
import { entryOf } from "./files";
import { stretching } from "./plane";
import { contoursOf, pathOf, whole } from "./shape";

/**
 * Two digits for x and the rest for y, in tens: 0473 is [40, 730].
 */
const point = (digits: string): Point => [Number(digits.slice(0, 2)) * 10, Number(digits.slice(2)) * 10];

/** What a table says about the strokes of a character, by their index. */
function mendsIn(table: string, zi: string): Map<number, string[]> {
  const rows = table.split("\n").map((row) => row.split(" "));
  return new Map(
    rows.filter(([name]) => name === zi).map(([, number, ...words]) => [Number(number) - 1, words]),
  );
}

export const borrows = (zi: string) => mendsIn(borrowed, zi).size > 0;

export function withPinned(zi: string, ways: Line[]): Line[] {
  const pins = mendsIn(pinned, zi);
  return ways.map((way, i) => pins.get(i)?.map(point) ?? way);
}

export function withBorrowed(zi: string, hanzi: Hanzi): Hanzi {
  const [strokes, medians] = [[...hanzi.strokes], [...hanzi.medians]];
  for (const [i, [lender, number, ...corners]] of mendsIn(borrowed, zi)) {
    const from = entryOf(lender!);
    const outline = contoursOf(from.strokes[Number(number) - 1]!)[0]!;
    // The box counts the outline's bending points too. The median must take the same stretch, or
    // it would no longer match its outline.
    const moved = stretching(outline.flat(), corners.map(point));
    strokes[i] = pathOf(outline.map((curve) => curve.map(moved)));
    medians[i] = from.medians[Number(number) - 1]!.map(moved).map(whole);
  }
  return { ...hanzi, strokes, medians };
}
