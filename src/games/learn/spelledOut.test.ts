/*
 * Checks that a syllable has a plain form and four toned ones, with "i an" split so that the final
 * alone takes the tone mark.
 */
import { expect, test } from "vitest";
import { spelledOut } from "./spelledOut";

test.each([
  ["b", "a", "ba bā bá bǎ bà", "b-ǎ bǎ"],
  ["b", "i an", "bian biān bián biǎn biàn", "b-i-ǎn biǎn"],
  ["n", "v", "nv nǖ nǘ nǚ nǜ", "n-ǚ nǚ"],
])("%s and %s make a syllable in four tones", (initial, ending, forms, third) => {
  const syllable = spelledOut(initial, ending.split(" "));
  expect(syllable.forms.join(" ")).toBe(forms);
  expect(syllable.spelled).toHaveLength(4);
  expect(syllable.spelled[2]).toBe(third);
});
