/*
 * Checks the item lists of the letter games by length and by content.
 */
import { expect, test } from "vitest";
import { drillOf, itemsOf, jumpItemsOf, letters, pairItemsOf } from "./items";

// Two forms, two words and the two forms of the letter before make six. The letter a has none
// before it, hence 4; r's repeated forms make 8.
test.each([
  ["listening", itemsOf, { 4: "akqvx", 5: "iuyz" }],
  ["pairs", pairItemsOf, { 4: "akqvx", 5: "iuyz" }],
  ["silhouettes and thrown pictures", drillOf, { 4: "akqvx", 5: "iuyz", 8: "r" }],
  ["the jump", jumpItemsOf, { 4: "aknquvx", 5: "eiyz", 8: "r" }],
])("in %s all letters have six items but these", (_, listOf, others) => {
  // Letters are appended in alphabetical order, so the expected strings must keep it too.
  const byLength: Record<number, string> = {};
  for (const letter of letters) {
    const { length } = listOf(letter);
    if (length !== 6) byLength[length] = (byLength[length] ?? "") + letter;
  }
  expect(byLength).toEqual(others);
});

test("a letter's words begin with it, and the letter before comes last", () => {
  expect(itemsOf("i")).toEqual(["big I", "small i", "ice cream", "big H", "small h"]);
  for (const letter of letters)
    expect(itemsOf(letter).filter((item) => !/^(big|small) /.test(item) && item[0] !== letter)).toEqual([]);
});
