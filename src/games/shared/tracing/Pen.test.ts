/*
 * Draws whole signs with a Pen and counts the pieces that get written. The real strokes with their
 * traces are wrapped as bare pieces, so order, lifting and passing from one stroke to the next are
 * tested without any view. A simulated finger goes along the given ways in steps of 10, and each
 * written piece notes how far that finger still had to go.
 */
import { expect, test } from "vitest";
import { along, type Line, type Point } from "./lines";
import { Pen, type Piece } from "./Pen";
import { type Stroke, writeEnglish, writeLetter, writeNumber } from "./writing";

/**
 * The pen needs to know only whether a trace goes on or how it ended, so any coloured shape
 * becomes "on".
 */
const piece = (stroke: Stroke): Piece => ({
  stroke,
  begin: (at) => stroke.trace.begin(at),
  move: (at) => {
    const result = stroke.trace.move(at);
    return typeof result === "string" ? result : "on";
  },
  end: () => {},
});

/** Draws the ways, lifting the finger between them. Tells how much of each was left when a piece was written. */
function draw(strokes: Stroke[], ways: Line[], tremble = 0): number[] {
  const left: number[] = [];
  let toGo = 0;
  const pen = new Pen(strokes.map(piece), () => left.push(toGo * 10));
  for (const way of ways) {
    const places = way.length > 1 ? along(way, 10) : way;
    places.forEach(([x, y], i) => {
      const at: Point = [x + tremble * Math.cos(i / 2), y + tremble * Math.sin(i / 3)];
      // Set before the pen hears of the place, because a piece may be written within that very
      // call, and the callback then reads this. A dot is written by the touch alone, with 0 to go.
      toGo = places.length - 1 - i;
      if (i === 0) pen.down(1, at);
      else pen.move(1, at);
    });
    pen.up(1);
  }
  return left;
}

const writers = { pinyin: writeLetter, digit: writeNumber, English: writeEnglish };
const signs = (script: keyof typeof writers, all: string) => [...all].map((sign) => [script, sign] as const);

test.each([...signs("pinyin", "eowz"), ...signs("digit", "0236789"), ...signs("English", "OUVWZLeovwzad")])(
  "%s %s is written without lifting the finger",
  (script, sign) => {
    for (const tremble of [0, 18, -18]) {
      const { strokes } = writers[script](sign);
      // All ways are joined into one, so the finger goes down once and crosses straight from the
      // end of each stroke to the start of the next.
      const left = draw(strokes, [strokes.flatMap(({ way }) => way)], tremble);
      expect(left).toHaveLength(strokes.length);
      // The last stroke may be done early, but with at most 16 steps of 10 units left. This
      // catches a stroke that counts as written while the finger has hardly set out on it.
      expect(left.at(-1)).toBeLessThan(170);
    }
  },
);

test.each([...signs("pinyin", "ijv"), ...signs("English", "ij")])(
  "%s %s ends with a tap on each dot",
  (script, sign) => {
    const { strokes } = writers[script](sign);
    const ways = strokes.map(({ way }) => way);
    expect(ways.at(-1)).toHaveLength(1);
    expect(draw(strokes, ways, 18)).toHaveLength(strokes.length);
  },
);

test.each([...signs("pinyin", "t"), ...signs("digit", "5")])(
  "%s %s gets its bar last, with a touch of its own",
  (script, sign) => {
    const written = (group: (body: Line, bar: Line) => Line[]) => {
      const { strokes } = writers[script](sign);
      const ways = strokes.map(({ way }) => way);
      // The bar is the one way whose points all lie at the same height.
      const bar = ways.find((way) => way.every(([, y]) => y === way[0]![1]))!;
      return draw(strokes, group(ways.filter((way) => way !== bar).flat(), bar)).length === strokes.length;
    };
    expect(written((body, bar) => [body, bar])).toBe(true);
    // The pen asks only the piece whose turn it is, so a bar drawn too early isn't remembered for
    // later.
    expect(written((body, bar) => [bar, body])).toBe(false);
    expect(written((body, bar) => [[...body, ...bar]])).toBe(false);
  },
);

test("the lower bar of I isn't written by a finger that stays at the end of the stem", () => {
  const { strokes } = writeEnglish("I");
  const [top, stem] = strokes.map(({ way }) => way);
  const [x, y] = stem!.at(-1)!;
  // The finger hops 10 units up and back at the end of the stem. It keeps moving but doesn't get
  // nearer to the start of the lower bar, so only the top bar and the stem may count.
  const staying = Array.from({ length: 20 }, (_, i): Point => [x, y - 10 * (i % 2)]);
  expect(draw(strokes, [top!, [...stem!, ...staying]], 12)).toHaveLength(2);
});
