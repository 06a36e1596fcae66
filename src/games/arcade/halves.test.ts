/*
 * Checks which word two halves make, whichever comes first.
 */
import { expect, test } from "vitest";
import { joinedWord } from "./halves";

const words = [
  { id: "1", text: "apple" },
  { id: "2", text: "airplane" },
  { id: "3", text: "bear" },
];

// Either half's word may be the result. In the last row nothing fits, but both halves belong to
// one word, so that one is taken.
test.each([
  ["1 a", "1 pple", "apple"],
  ["1 pple", "1 a", "apple"],
  ["2 a", "1 pple", "apple"],
  ["1 a", "2 irplane", "airplane"],
  ["2 irplane", "1 a", "airplane"],
  ["3 b", "1 pple", undefined],
  ["1 a", "3 ear", undefined],
  ["3 bear", "3 s", "bear"],
])("%s and %s make %s", (one, other, made) => {
  const [first, second] = [one, other].map((half) => {
    const [id, text] = half.split(" ");
    return { id: id!, text: text! };
  });
  expect(joinedWord(words, first!, second!)?.text).toBe(made);
});
