/*
 * Checks the swap board on dealt boards and on small ones spelled out as rows of letters. The
 * helpers write letters over the deal that the constructor makes and turn cells back into text, so
 * an expectation reads like the board. A round goes through check, clean, fall and refill in that
 * order, and the last test follows one to its end.
 */
import { beforeEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { CleanCore } from "./CleanCore";

const things = (ids: string) => [...ids].map((id) => ({ id }));
type Core = CleanCore<{ id: string }>;

/** A board from its rows. */
function board(...rows: string[]): Core {
  // Refills draw from x, y and z alone, which tells new items from the letters of the rows.
  const core = new CleanCore(things("xyz"), rows.length, rows[0]!.length);
  for (const cell of core.cells.flat()) cell.data = { id: rows[cell.row]![cell.col]! };
  return core;
}

const shown = ({ cells }: Core) => cells.map((row) => row.map(({ data }) => data?.id ?? ".").join(""));
const places = (groups: { row: number; col: number }[][]) =>
  groups.map((group) => group.map(({ row, col }) => `${row}${col}`).join(" "));

beforeEach(() => {
  chance.random = seeded(7);
});

test("a deal has no group yet, but a swap that makes one", () => {
  for (const ids of ["ab", "abcd", "abcdefghij"]) {
    for (let i = 0; i < 50; i++) {
      const core = new CleanCore(things(ids), 5, 4);
      expect(core.check()).toEqual([]);
      expect(core.findSwap()).toBeDefined();
    }
  }
});

// With no unlike item left to draw, the deal falls back on the whole list, and four equal cells
// make one group.
test("a single kind of item is dealt all the same", () =>
  expect(new CleanCore(things("a"), 2, 2).check()).toHaveLength(1));

test("a swap clears groups of any shape at both of its ends, that of the first cell first", () => {
  const core = board("abc", "bad", "bca");
  // After the swap the b's at 00, 10 and 20 touch, as do the a's at 01 and 11; the a at 22 touches
  // neither.
  expect(places(core.change(core.cells[0]![0]!, core.cells[0]![1]!))).toEqual(["00 10 20", "01 11"]);
  expect(shown(core)).toEqual(["bac", "bad", "bca"]);
});

test("a swap that makes no group is taken back", () => {
  const core = board("abc", "def");
  // Each end is a group of one, below the least of 2.
  expect(core.change(core.cells[0]![0]!, core.cells[0]![1]!)).toEqual([]);
  expect(shown(core)).toEqual(["abc", "def"]);
  expect(core.findSwap()).toBeUndefined();
});

test("what falls is told column by column from the left, from below", () => {
  const core = board("ab", "cd", "..");
  // A dot is an item like any other to the helper, so the row must be emptied before anything can
  // fall.
  for (const cell of core.cells[2]!) cell.data = undefined;
  expect(core.fall().map(({ from }) => `${from.row}${from.col}`)).toEqual(["10", "00", "11", "01"]);
});

test("items fall into the gaps below them, and new ones follow", () => {
  const core = board("ab", "cb", "dd", "ef");
  core.clean(core.check());
  expect(shown(core)).toEqual(["a.", "c.", "..", "ef"]);
  expect(core.fall().map(({ from, to }) => `${from.row}${from.col}>${to.row}${to.col}`)).toEqual([
    "10>20",
    "00>10",
  ]);
  // New items are drawn from the last cell back to the first, row by row, not by column as in the
  // fall.
  expect(places([core.refill()])).toEqual(["21 11 01 00"]);
  expect(shown(core).join(" ")).toMatch(/^[xyz]{2} a[xyz] c[xyz] ef$/);
});
