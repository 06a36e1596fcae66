/*
 * Checks how a mixed text is split into languages, how it is written out as sounds, and after
 * which parts the voice pauses.
 */
import { expect, test } from "vitest";
import { endsPhrase, parts, sounding } from "./speech";

test.each([
  ["找到“apple”，点一点。", "zhao3 dao4 | apple, | dian3 yi5 dian3.", [false, true, true]],
  ["cat和dog在哪？", "cat | he2 | dog | zai4 na3?", [false, false, false, true]],
  ["跟我说：It’s a……", "gen1 wo3 shuo1, | It's a...", [true, true]],
])("%s gives each language its own signs, and breathes only at them", (text, sounds, breaths) => {
  expect(sounding(parts(text))).toBe(sounds);
  expect(parts(text).map(endsPhrase)).toEqual(breaths);
});

// The 3 stands right beside a Chinese character, which makes `parts` throw before it splits
// anything.
test("a digit in a Chinese text isn't passed over in silence", () => {
  expect(() => parts("找到3个苹果")).toThrow("in words");
});
