/*
 * Checks the two ways of drawing wrong answers by how many come back and which ids they have.
 * Results are sorted or only counted, because both draws shuffle.
 */
import { describe, expect, test } from "vitest";
import { drawFromAll, drawOthers } from "./distractors";

const item = (id: string, sound = id) => ({ id, sound });
const [a, b, c] = [item("a"), item("b"), item("c")];
const ids = (list: { id: string }[]) => list.map(({ id }) => id).sort();

describe("wrong answers from everything", () => {
  // Another id with the sound of the right answer, so only the comparison of sounds can keep it
  // out.
  const capital = item("A", "a");

  test.each([
    ["none without extra items", [], 3, 0],
    ["at most as many as there are extra items", [capital, item("d")], 3, 2],
    ["as many as there are extra items when none is asked for", [item("d"), item("e")], 0, 2],
    ["as many as asked for", [item("d"), item("e")], 1, 1],
  ])("%s", (_, extra, count, drawn) => expect(drawFromAll(a, [a, b, c], extra, count)).toHaveLength(drawn));

  test("never sound like the right one, but may be equal", () => {
    // Both a's and the capital drop out, and the b of each list stays: two answers, though three
    // are allowed.
    expect(ids(drawFromAll(a, [a, b], [capital, a, b], 3))).toEqual(["b", "b"]);
  });
});

test.each([
  ["as many as asked for", [a, b, c], 1, 1],
  ["all for a count of 0, each once", [a, b, b, c], 0, 2],
  ["no more than there are", [a, b], 4, 1],
  ["none for a single item", [a], 2, 0],
])("wrong answers from the items: %s", (_, items, count, drawn) => {
  const others = drawOthers(a, items, count);
  // Equal numbers of distinct ids and of answers prove that none comes twice.
  expect(new Set(ids(others)).size).toBe(drawn);
  expect(others).toHaveLength(drawn);
  expect(ids(others)).not.toContain("a");
});
