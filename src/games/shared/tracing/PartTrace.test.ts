import { expect, test } from "vitest";
import { englishLines, letterPartShape } from "./english";
import { along, type Point } from "./lines";
import { PartTrace } from "./PartTrace";
import { type Stroke, writeEnglish } from "./writing";

const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz"];
const parts = letters.flatMap((letter) =>
  writeEnglish(letter).strokes.map((stroke, i): [string, Stroke] => [`${letter}${i + 1}`, stroke]),
);

test("every part of every letter has a kind", () => {
  const counts = (of: Record<string, unknown[]>) => letters.map((letter) => `${letter}${of[letter]?.length}`);
  expect(counts(letterPartShape)).toEqual(counts(englishLines));
});

test.each(parts)(
  "%s can be followed by a trembling finger, which colours most of it before it's done",
  (_, part) => {
    for (const tremble of [0, 12, -12, 24, -24]) {
      const trace = new PartTrace(part);
      const way = along(part.way, 10).map(([x, y], i): Point => {
        const by = tremble * Math.cos(i / 2);
        return [x + by, y + by];
      });
      expect(trace.begin(way[0]!)).toBe(true);
      const results = way.map((at) => trace.move(at));
      expect(results).not.toContain("lost");
      expect(results).toContain("done");
      // Nobody is done halfway, unless the part is short.
      const done = results.indexOf("done") * 10;
      const length = way.length * 10;
      expect(length - done).toBeLessThan(Math.max(200, length * 0.5));
    }
  },
);

const part = (letter: string, i: number) => writeEnglish(letter).strokes[i]!;

test("a bowl isn't done by a finger that goes straight from its start to its end", () => {
  const bowl = part("P", 1);
  const [[x, y], [, bottom]] = [bowl.way[0]!, bowl.way.at(-1)!];
  const trace = new PartTrace(bowl);
  trace.begin([x, y]);
  const results = along(
    [
      [x, y],
      [x, bottom - 81],
    ],
    10,
  ).map((at) => trace.move(at));
  expect(results).toContain("lost");
});

test("the colour of a bar runs back by ten units at a time, that of a bowl by five degrees", () => {
  const countBack = (shape: Stroke, x: number, y: number) => {
    const trace = new PartTrace(shape);
    trace.move([x, y]);
    let count = 0;
    while (trace.back()) count++;
    return count;
  };
  const bar = part("I", 1);
  expect(countBack(bar, bar.way[0]![0], bar.box.y + 35)).toBe(3);
  const { box } = part("D", 1);
  const angle = ((70 - 90) * Math.PI) / 180;
  const [x, y] = [box.x + 190 * Math.cos(angle), box.y + box.height / 2 + 190 * Math.sin(angle)];
  expect(countBack(part("D", 1), x, y)).toBe(13);
});
