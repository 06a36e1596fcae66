/*
 * Checks the laid-out strokes of letters and digits against the tracing that has to accept them.
 * Pinyin letters and digits go through the same checks as one list, built on loading because
 * `test.each` needs its rows at once; English letters are checked only for their place on the
 * guides.
 */
import { expect, test } from "vitest";
import { StrokeDrawType } from "#course/strokes";
import { along, digitLines, letterLines, type Point } from "./lines";
import { isCurved, Trace } from "./Trace";
import { PEN, type Stroke, writeEnglish, writeLetter, writeNumber } from "./writing";

const strokes: [name: string, stroke: Stroke][] = [
  ...Object.keys(letterLines).flatMap((letter) =>
    writeLetter(letter).strokes.map((stroke, i): [string, Stroke] => [`Ss_${letter}_${i + 1}`, stroke]),
  ),
  ...Object.keys(digitLines).flatMap((digit) =>
    writeNumber(digit).strokes.map((stroke, i): [string, Stroke] => [`write_${digit}_${i + 1}`, stroke]),
  ),
];

test("every stroke that has a kind is drawn, and no other", () => {
  // Compared as whole lists because `glyph` falls back to kind 1 for a stroke without a kind,
  // which would otherwise go unnoticed.
  expect(strokes.map(([name]) => name).sort()).toEqual(Object.keys(StrokeDrawType).sort());
});

test("a number's digits stand side by side", () => {
  const [one, ...nought] = writeNumber("10").strokes;
  expect(nought).toHaveLength(2);
  // The ways are the middle of the ink, which reaches half a pen further on both sides, so a gap
  // of one `PEN` is where the digits would touch.
  expect(Math.max(...one!.way.map(([x]) => x))).toBeLessThan(
    Math.min(...nought.flatMap(({ way }) => way.map(([x]) => x))) - PEN,
  );
});

test.each(strokes.filter(([, { way }]) => way.length > 1))(
  "%s can be followed by a trembling finger, and is coloured whole",
  (_, stroke) => {
    // Dots are filtered out above since they get a `DotTrace`, which makes this cast hold.
    const { course } = stroke.trace as Trace;
    const { kind, way, box } = course;
    for (const tremble of [0, 12, -12, 25, -25]) {
      const trace = new Trace(course);
      const places = along(way, 10).map(([x, y], i): Point => {
        // Starts at the full offset, as cos 0 is 1, so the first touch is already beside the way;
        // at 25 it is about 35 off, counting both axes.
        const by = tremble * Math.cos(i / 2);
        return [x + by, y + by];
      });
      expect(trace.begin(places[0]!)).toBe(true);
      expect(trace.move(places[0]!)).toBeTypeOf("object");
      // The first text that comes back has to be "done"; any other ending fails.
      expect(places.map((at) => trace.move(at)).find((result) => typeof result === "string")).toBe("done");
    }
    if (!isCurved(kind)) return;
    const middle = [box.x + box.width / 2, box.y + box.height / 2] as const;
    // Measured from the middle of the box, which `room` may have moved away from the middle of the
    // stroke, so one side can reach further than half its size.
    const reach = Math.max(...way.map(([x, y]) => Math.hypot(x - middle[0], y - middle[1])));
    expect(reach + PEN / 2).toBeLessThan(250);
  },
);

test.each([
  ["b", 1],
  ["d", 0],
  ["g", 0],
  ["p", 1],
  ["q", 0],
])("the bowl of %s isn't written by a touch between its start and its end", (letter, i) => {
  const { way, trace } = writeLetter(letter).strokes[i]!;
  // The straight gap between the two open ends of the bowl, tried at about every unit.
  const between = along([way[0]!, way.at(-1)!], 1);
  expect(between.filter((at) => trace.begin(at) && trace.move(at) === "done")).toEqual([]);
});

test("English letters stand on the same four lines, and fill the rows that they fill in a copybook", () => {
  const rows = (letter: string) => {
    const { strokes, guides } = writeEnglish(letter);
    const ys = strokes.flatMap(({ way, pen }) => way.flatMap(([, y]) => [y - pen / 2, y + pen / 2]));
    // A few units of tolerance, as the points of an arc may just miss its highest or lowest place;
    // -1 means no guide is near.
    const lineAt = (y: number) => guides.findIndex((guide) => Math.abs(guide[0]![1] - y) < 5);
    return `${letter}${lineAt(Math.min(...ys))}${lineAt(Math.max(...ys))}`;
  };
  expect([..."Oobp"].map(rows)).toEqual(["O02", "o12", "b02", "p13"]);
});
