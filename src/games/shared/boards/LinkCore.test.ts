/*
 * Checks which paths the link-up board finds and how selecting and clearing pieces work together.
 * Paths are written as row and column with the ring counted in, so the first piece of a board is
 * at 11.
 */
import { expect, test } from "vitest";
import { LinkCore } from "./LinkCore";

/** A board from its rows; a dot is a cell that was cleared. */
function board(...rows: string[]) {
  const core = new LinkCore(
    [...rows.join("")].map((id) => ({ id })),
    rows.length,
    rows[0]!.length,
  );
  for (const cell of core.cells.flat()) if (cell.data?.id === ".") cell.data = undefined;
  return core;
}

// The shorter way round has two open ways: over row 4 of the ring with length 2 + 3 + 2 = 7, and
// over row 1 with 1 + 3 + 1 = 5. The longer one is tried first, so the paths must be sorted by
// length.
test.each([
  ["neighbours", ["aab"], "11 12"],
  ["across cleared cells", ["a..a"], "11 14"],
  ["round a corner", ["axx", "..a"], "11 21 23"],
  ["through the ring", ["abca", "defg"], "11 01 04 14"],
  ["the shorter way round", ["....", "axxa", ".x.."], "21 11 14 24"],
  ["never with three turns", ["axx", "xxx", "xxa"], undefined],
])("a line joins equal pieces: %s", (_, rows, path) => {
  const core = board(...rows);
  const [from, to] = core.cells.flat().filter(({ data }) => data?.id === "a");
  expect(
    core
      .getPath(from!, to!)
      ?.map(({ row, col }) => `${row}${col}`)
      .join(" "),
  ).toBe(path);
});

test("a piece that doesn't fit the one before takes its place; the last pair clears the board", () => {
  const core = board("abba");
  // The slice cuts off the ring cells at both ends.
  const [a, b, c, d] = core.cells[1]!.slice(1, -1);
  expect(core.select(a!)).toBeUndefined();
  expect(core.select(a!)).toBeUndefined();
  expect(core.select(b!)).toBeUndefined();
  expect(core.selected).toBe(b);
  for (const [one, other] of [
    [b, c],
    [a, d],
  ]) {
    // A joined pair leaves nothing selected, so the next first piece is set by hand.
    core.selected = one;
    expect(core.isCleared).toBe(false);
    const path = core.select(other!)!;
    expect(core.selected).toBeUndefined();
    core.clear(path);
  }
  expect(core.isCleared).toBe(true);
});
