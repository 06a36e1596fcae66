/*
 * Checks the rules of the brain games without opening a page. Chance is seeded before each test,
 * so a draw that fails comes again on the next run. The drawing functions are called hundreds of
 * times, and each result is held against what must be true of any draw. N-back and the route are
 * instead led step by step, as a player would, and then asked for their counts or cells.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { store } from "#platform/store";
import { drawCrowd } from "./crowds";
import { NBack } from "./NBack";
import { Route } from "./Route";
import { recordLevel } from "./recordLevel";
import { type Board, drawBoard, findPaths } from "./routes";
import { drawSighting } from "./sightings";

const MANY = 300;

beforeEach(() => {
  // Seeding anew also undoes the constant source of chance that one n-back test puts in.
  chance.random = seeded(5);
});

test.each([
  ["the first", null, 1, "1"],
  ["a higher one, by its number", "9", 10, "10"],
  ["a lower one", "12", 3, "12"],
  ["one after something unreadable", "?", 3, "3"],
])("keeps %s", (_, highest, level, then) => {
  // Each case gets a name of its own, so none reads what another has stored.
  const game = `test${level}${highest}`;
  if (highest !== null) store.set(`${game}MaxGuan`, highest);
  recordLevel(game, level);
  // The highest is compared as a number: as text, "9" would come after "10". What can't be read
  // becomes NaN and then 0, so level 3 wins over "?".
  expect([store.get(`${game}PreGuan`), store.get(`${game}MaxGuan`)]).toEqual([String(level), then]);
});

test.each([
  [10, 3, 6, 12],
  [11, 4, 7, 14],
  [30, 5, 8, 15],
])(
  "a crowd of level %i has %i kinds, %i to %i figures, and asks for one of three",
  (level, kinds, fewest, most) => {
    // The fewest are 2 + 2 + 2 = 6 for three kinds; the fourth and the fifth kind add at least one
    // each, which gives 7 and 8.
    for (let i = 0; i < MANY; i++) {
      const { figures, asked, answer, choose } = drawCrowd(level);
      expect(figures.includes("ao") && figures.includes("cat"), "two kinds of cat").toBe(false);
      expect(new Set(figures).size).toBe(kinds);
      expect(figures.length).toBeGreaterThanOrEqual(fewest);
      expect(figures.length).toBeLessThanOrEqual(most);
      expect(figures.filter((name) => name === asked)).toHaveLength(answer);
      // Two kinds may be there equally often, so the three numbers needn't differ and only their
      // count is checked.
      expect(choose).toHaveLength(3);
      expect(choose).toContain(answer);
    }
  },
);

test("one of six cards always shows an animal that was there", () => {
  // Many rounds are needed, because it is rare that no card fits by itself. Of eleven animals,
  // four seen leave seven unseen and five leave six, just enough for six wrong cards; from six
  // seen on it can't happen.
  for (let i = 0; i < 10 * MANY; i++) {
    const { seen, cards } = drawSighting([..."abcdefghijk"]);
    expect(cards.some((name) => seen.includes(name))).toBe(true);
    // The card that is put in can't be there twice: it is put in only when no card shows an animal
    // that was seen.
    expect(new Set(cards).size).toBe(6);
  }
});

describe("n-back", () => {
  const pictures = [..."abcdefg"];

  test("begins with three pictures in turn, and ends after 30 trials and n", () => {
    const core = new NBack(4, pictures);
    // With n = 4 there are 30 + 4 = 34 trials, so the call after them gives nothing.
    const trials = Array.from({ length: 34 }, () => core.next()!);
    expect(trials.slice(0, 4).map(({ picture }) => picture)).toEqual(["a", "b", "c", "a"]);
    expect(core.next()).toBeUndefined();
  });

  test("counts a press on a repeated trait as right, any other and a missed one as wrong", () => {
    const core = new NBack(1, pictures);
    core.next();
    // With n = 1 the first trial has nothing before it to repeat, so a press there is neither
    // right nor wrong.
    expect(core.press("cell")).toBeUndefined();
    let [right, missed, mistaken] = [0, 0, 0];
    for (let trial = core.next(); trial; trial = core.next()) {
      const isRepeated = core.isRepeated("cell");
      // Presses on odd counts and lets even ones pass, whether or not the cell is repeated, so
      // that right, mistaken and missed answers all come up.
      if (core.count % 2) {
        expect(core.press("cell")).toBe(isRepeated);
        // A second press in the same trial gives nothing; the totals below would be off if it
        // counted.
        expect(core.press("cell")).toBeUndefined();
        if (isRepeated) right++;
        else mistaken++;
      } else if (isRepeated) missed++;
    }
    // Were one of these zero, the sums below would hold without proving anything about that case.
    expect([right, missed, mistaken].every((count) => count > 0)).toBe(true);
    expect(core.right.cell).toBe(right);
    expect(core.wrong.cell).toBe(missed + mistaken);
  });

  test("doesn't count what was missed in the last trial", () => {
    // Always the same cell and picture.
    chance.random = () => 0;
    // From the second of the 31 trials on, each repeats both traits, which makes 30 misses;
    // without the last trial 29 are left.
    const core = new NBack(1, ["a"]);
    while (core.next());
    expect(core.wrong).toEqual({ cell: 29, picture: 29 });
    expect(core.isPassed).toBe(false);
  });

  test.each([
    [3, 2, true],
    [59, 41, false],
    [0, 0, false],
  ])("with %i right and %i wrong answers: passed %s", (right, wrong, passed) => {
    const core = new NBack(1, pictures);
    // The right answers go to one trait and the wrong ones to the other, so the result must come
    // from both together: 3 of 5 is 60% and passes, 59 of 100 doesn't, and no answer at all
    // doesn't either.
    core.right.cell = right;
    core.wrong.picture = wrong;
    expect(core.isPassed).toBe(passed);
  });
});

test("every board leaves a way without bombs between ends far apart", () => {
  for (let i = 0; i < MANY; i++) {
    const { ends, bombs } = drawBoard();
    const paths = findPaths(...ends);
    // A path counts both of its ends. From 0 to 14 it is three rows and two columns, five steps
    // and so six cells.
    expect(Math.min(...paths.map(({ length }) => length))).toBeGreaterThanOrEqual(6);
    expect(bombs.length).toBeGreaterThan(0);
    // The limit is drawn from 7 up to 9, but a path with little room beside it gets fewer bombs.
    expect(bombs.length).toBeLessThanOrEqual(9);
    expect(paths.some((path) => !path.some((cell) => bombs.includes(cell)))).toBe(true);
  }
});

describe("a route", () => {
  const board: Board = { ends: [0, 15], bombs: [] };
  const draw = (...strokes: number[][]) => {
    const route = new Route(board);
    for (const [first, ...others] of strokes) {
      // When a stroke may not begin where it does, its other cells are dropped too, and the next
      // stroke is tried.
      if (!route.begin(first!)) continue;
      for (const cell of others) route.extend(cell);
    }
    return route;
  };

  test.each([
    ["beside the other end", [[0, 1, 2, 3, 7, 11]], true],
    ["on the other end", [[15, 14, 13, 12, 8, 4, 0]], true],
    [
      "in two strokes",
      [
        [0, 1, 2],
        [2, 6, 10, 14],
      ],
      true,
    ],
    ["from the other end, after a touch on the first", [[0], [15, 14, 13, 12, 8, 4]], true],
    ["on its way", [[0, 1, 2, 3, 7]], false],
    ["begun in the middle", [[5, 6, 10, 14]], false],
    [
      "begun at the other end in a second stroke",
      [
        [0, 1],
        [15, 14],
      ],
      false,
    ],
  ])("%s", (_, strokes, complete) => expect(draw(...strokes).isComplete).toBe(complete));

  // Stepping back onto the cell before takes the last one away: 0, 1, 2, 6 loses 6 on the way back
  // to 2, and then 2 on the way back to 1.
  test("gets shorter when the finger goes back, and keeps its way over a corner", () => {
    const back = draw([0, 1, 2, 6, 2, 1]);
    expect(back.cells).toEqual([0, 1]);
    // A way belongs to a cell that the route leaves, so the last cell has none.
    expect([...back.ways]).toEqual([[0, "right"]]);
    expect(draw([0, 1, 0]).cells).toEqual([0]);
    // 9 is in neither the row nor the column of 4, yet 4 keeps its way down.
    expect([...draw([0, 4, 9]).ways]).toEqual([
      [0, "down"],
      [4, "down"],
    ]);
  });
});
