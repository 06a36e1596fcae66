/*
 * Checks MatchCore without a page, on small boards written as rows and on each board of
 * matchWords. Lines are compared as texts such as "21 11", row before column, in the order in
 * which the cells were followed. The seed is set anew before each test, so shuffles and draws
 * repeat from run to run.
 */
import { beforeEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { matchWords } from "./actionWords";
import { MatchCore } from "./MatchCore";

type Core = MatchCore<{ id: string }>;

/** A board from its rows; a dot is an empty cell. */
function board(...rows: string[]): Core {
  const core = new MatchCore([..."abcdefg"].map((id) => ({ id })));
  for (const cell of core.cells.flat()) {
    const id = rows[cell.row]![cell.col]!;
    cell.data = id === "." ? undefined : { id };
  }
  return core;
}

const places = (groups: { row: number; col: number }[][]) =>
  groups.map((group) => group.map(({ row, col }) => `${row}${col}`).join(" "));

beforeEach(() => {
  chance.random = seeded(5);
});

test("every board begins without a line, and ten swaps in its middle make one", () => {
  for (const words of Object.values(matchWords).flat()) {
    const core = new MatchCore(words.map((id) => ({ id })));
    expect(core.check()).toEqual([]);
    const swaps = core.cells.flat().flatMap((from) =>
      core.neighbours(from).filter((to) => {
        if (core.change(from, to).length === 0) return false;
        // A swap that makes a line stays on the board, so it is taken back before the next pair is
        // tried.
        [from.data, to.data] = [to.data, from.data];
        return true;
      }),
    );
    // Each swap is found from both of its cells, so 20 finds are ten swaps.
    expect(swaps).toHaveLength(20);
    expect(swaps.every(({ col }) => col === 1 || col === 2)).toBe(true);
  }
});

test("a line is straight, and goes both ways from its picture", () => {
  const core = board("aaxb", "xaxb", "xaaa", "xxxx");
  const line = (row: number, col: number) => places(core.check([core.cells[row]![col]!]));
  expect(line(0, 0)).toEqual(["00 01"]);
  expect(line(1, 1)).toEqual(["11 01 21"]);
  // Up to 01 and right to 23. 00 touches 01 but isn't straight from 21, so it stays out.
  expect(line(2, 1)).toEqual(["21 11 01 22 23"]);
  expect(line(1, 3)).toEqual(["13 03"]);
  expect(line(0, 3)).toEqual(["03 13"]);
});

test("new pictures make no line", () => {
  for (let i = 0; i < 50; i++) {
    const core = board("....", "..a.", "b.cd", "daeb");
    core.refill();
    expect(core.check()).toEqual([]);
  }
});
