/*
 * Draws along the real strokes of the English letters and checks what PartTrace makes of it.
 * Wobbling fingers must be followed to the end, while shortcuts and neighbouring strokes must not
 * count as written. Each run gets a trace of its own, since a trace remembers the finger and how
 * far it has come.
 */
import { expect, test } from "vitest";
import { englishLines } from "./english";
import { along, apart, type Line, type Point } from "./lines";
import { PartTrace } from "./PartTrace";
import { writeEnglish } from "./writing";

/**
 * Strokes are numbered before the dots, ways of a single point, are filtered out, so a name still
 * tells the stroke's place in its letter.
 */
const parts = Object.keys(englishLines)
  .flatMap((letter) => writeEnglish(letter).strokes.map(({ way }, i) => [`${letter}${i + 1}`, way] as const))
  .filter(([, way]) => way.length > 1);

test.each(parts)("%s is coloured from its start up to a trembling finger", (_, part) => {
  for (const tremble of [0, 12, -12, 24, -24]) {
    const trace = new PartTrace(part);
    const way = along(part, 10).map(([x, y], i): Point => {
      const by = tremble * Math.cos(i / 2);
      return [x + by, y + by];
    });
    expect(trace.begin(way[0]!)).toBe(true);
    const done = way.findIndex((at) => {
      const result = trace.move(at);
      expect(result).not.toBe("lost");
      // The finger swings by up to 24 both across and down, about 34 units off the line, so 40
      // leaves little slack for colour that lags behind or runs ahead.
      if (typeof result !== "string") expect(apart(result.at(-1)!, at)).toBeLessThan(40);
      return result === "done";
    });
    // The end has to come within the last twelve places. A stroke that is never done gives -1 and
    // fails here, too.
    expect(done).toBeGreaterThan(Math.max(4, way.length - 13));
  }
});

const part = (letter: string, i: number): Line => writeEnglish(letter).strokes[i]!.way;

test.each([
  ["P", 1],
  ["c", 0],
  ["e", 1],
])("the bowl of %s isn't done by a finger that goes straight from its start to its end", (letter, i) => {
  const bowl = part(letter, i);
  const trace = new PartTrace(bowl);
  trace.begin(bowl[0]!);
  // One long move is split into steps of 10, so it is judged like a straight line drawn slowly.
  // The short sight along the way keeps it from jumping across the bowl.
  expect(trace.move(bowl.at(-1)!)).not.toBe("done");
});

test.each([
  ["the top bar of I", "its stem", part("I", 0), part("I", 1)],
  ["the arm of k", "its leg", part("k", 1), part("k", 2)],
  ["the second leg of w", "the first upwards", part("w", 1), part("w", 0).toReversed()],
])("%s isn't written by drawing %s", (_, _drawn, due, drawn) => {
  // Each run yields the first result that ends the trace, false if the touch didn't begin one, or
  // undefined if it was still going on. Anything but "done" will do.
  const results = [0, 12, -12, 24, -24].map((tremble) => {
    const trace = new PartTrace(due);
    const way = along(drawn, 10).map(([x, y], i): Point => [x + tremble * Math.cos(i / 2), y]);
    return (
      trace.begin(way[0]!) && way.map((at) => trace.move(at)).find((result) => typeof result === "string")
    );
  });
  expect(results).not.toContain("done");
});

test.each([
  ["the stem of l", part("l", 0), 80],
  ["the bar of f, the shortest part", part("f", 1), 50],
  ["the upper bar of z", part("z", 0), 60],
])("who lifts the finger near the end has written %s", (_, way, near) => {
  const isWritten = (left: number) => {
    const trace = new PartTrace(way);
    trace.begin(way[0]!);
    return along(way, 1)
      .slice(0, -left)
      .some((at) => trace.move(at) === "done");
  };
  // The stem of l is done with 80 units to go, which is eight steps of sight, but not with 100. A
  // short stroke also needs more behind the finger than ahead of it, so there the finger must come
  // nearer.
  expect([near, near + 20].map(isWritten)).toEqual([true, false]);
});

test("the colour runs back by ten units at a time", () => {
  const bar = part("I", 1);
  const [x, y] = bar[0]!;
  const trace = new PartTrace(bar);
  // Without begin the trace counts from the start of its way. Moving 40 units reaches step 4, and
  // each call of back takes one step off before it answers: 4 places, then 3, then 2, then none.
  trace.move([x, y + 40]);
  expect([1, 2, 3, 4].map(() => trace.back()?.length)).toEqual([4, 3, 2, undefined]);
});
