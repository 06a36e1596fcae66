/*
 * Checks which path ConnectLogic finds between two equal tiles on small boards drawn as text.
 * Paths are written as row and column digits that count the ring, so the first tile is 11 and a 0
 * lies on the ring.
 */
import { expect, test } from "vitest";
import { ConnectLogic } from "./ConnectLogic";

/** A board from its rows: a dot is a cell that was cleared, and no two "x" are equal. */
function board(rows: string[]) {
  const items = [...rows.join("")].map((id, i) => ({ id: id === "x" ? `x${i}` : id }));
  const core = new ConnectLogic(items, rows.length, rows[0]!.length);
  // Cleared afterwards, as the board is built with a tile in each place.
  for (const cell of core.cells.flat()) if (cell.data?.id === ".") cell.data = undefined;
  return core;
}

test.each([
  ["neighbours", ["aax"], "11 12"],
  ["above, although below is nearer", ["...", ".x.", "axa", "..."], "31 11 13 33"],
  ["below, where above is shut", ["xxx", "axa"], "21 31 33 23"],
  ["to the right, where the left is shut", ["xa", "xx", "xa"], "12 13 33 32"],
  ["with the corner in the lower row", ["..a", "...", "a.."], "31 33 13"],
  ["along the left of the ring", ["axx", "xxx", ".ax"], "11 10 30 32"],
  ["not along its top", ["xax.", "xxxa"], undefined],
  ["not along its bottom", ["xxxa", "xax."], undefined],
  ["not along its right", ["xxa", "xxx", "xa."], undefined],
])("a line joins equal tiles: %s", (_, rows, path) => {
  const core = board(rows);
  const [one, other] = core.cells.flat().filter(({ data }) => data?.id === "a");
  // Either order must give the same path, since it starts from the left tile, or from the upper
  // one within a column.
  for (const found of [core.getPath(one!, other!), core.getPath(other!, one!)]) {
    expect(found?.map(({ row, col }) => `${row}${col}`).join(" ")).toBe(path);
  }
  expect(core.prompt()).toEqual(path && [one, other]);
  expect(core.getPath(one!, one!)).toBeUndefined();
});
