/*
 * Checks that the six brain games stay distinct and open, although the fourth and fifth chapters
 * share an id.
 */
import { expect, it } from "vitest";
import { nl } from "./brain";

it("opens another game from each tile, though two chapters share an id", () => {
  const chaps = nl[0]!.chaps;
  expect(chaps[3]!.chapID).toBe(chaps[4]!.chapID);
  expect(new Set(chaps.map(({ games }) => games[0]!.gameID)).size).toBe(6);
  expect(chaps.every(({ chapIsUnLock }) => chapIsUnLock)).toBe(true);
});
