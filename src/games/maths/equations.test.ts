/*
 * Checks that readOut turns an equation into voice names in their order, and leaves a question
 * mark at the end unsaid.
 */
import { expect, test } from "vitest";
import { readOut } from "./equations";

test.each([
  ["3 + 4 - 2 = 5", "sound_3 jia sound_4 jian sound_2 dengyu sound_5"],
  ["8 + ? = 10", "sound_8 jia sound_ji dengyu sound_10"],
  ["13 - 10 = ?", "sound_13 jian sound_10 dengyu"],
  ["7 > 5", "sound_7 dayu sound_5"],
])("%s", (equation, voices) => {
  expect(readOut(equation)).toEqual(voices.split(" ").map((voice) => `${voice}_mp3`));
});
