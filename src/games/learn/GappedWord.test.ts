/*
 * Tries GappedWord on words with repeated parts, with nothing else to offer, and with more gaps
 * than room.
 */
import { expect, test } from "vitest";
import { GappedWord } from "./GappedWord";

/**
 * A 0 in ind makes a gap: both "e" parts are missing here, "l" and "phant" are given.
 */
const elephant = { py: ["e", "l", "e", "phant"], ind: [0, 1, 0, 1] };

test("the same part fills one gap after the other", () => {
  const word = new GappedWord(elephant, 4);
  expect(word.shown).toBe("_ l_ phant");
  expect([word.fill("l"), word.fill("e"), word.shown]).toEqual([false, true, "el_ phant"]);
  expect([word.fill("e"), word.shown, word.isWhole]).toEqual([true, "elephant", true]);
  expect(word.fill("e")).toBe(false);
});

test("each missing part is offered, and others up to the room there is", () => {
  expect(new GappedWord(elephant, 4).options(["a"], 4).sort()).toEqual(["a", "a", "e", "e"]);
  expect(new GappedWord(elephant, 6).options(["a", "b"], 6)).toHaveLength(6);
  // Without others to draw from, only the two missing parts come back, though there is room for
  // four.
  expect(new GappedWord(elephant, 4).options([], 4)).toEqual(["e", "e"]);
});

test("a word with more gaps than there is room for can be completed", () => {
  const word = new GappedWord({ py: [..."abcde"], ind: [0, 0, 0, 0, 1] }, 3);
  // Four gaps exceed the room of 3, so only 3 - 1 = 2 stay open and c and d are filled already.
  expect(word.shown).toBe("_ _ cde");
  const options = word.options(["x"], 3);
  expect(options.sort()).toEqual(["a", "b", "x"]);
  // The sort above was in place, so a comes before b, as fill demands; x is refused and changes
  // nothing.
  for (const part of options) word.fill(part);
  expect(word.isWhole).toBe(true);
});
