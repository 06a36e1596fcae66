/*
 * Holds the pinyin readings against a dictionary, and counts the voices and pictures so that a gap
 * in the charts shows up. The counts are fixed numbers and must change together with the course's
 * tables.
 */
import { pinyin } from "pinyin-pro";
import { expect, test } from "vitest";
import { pyConfig } from "#course/pinyin";
import { pinyinFigures } from "../figures/pinyin";
import { readings, spoken } from "./words-pinyin";

/**
 * Takes off the four tone marks but leaves the dots of ü: "lǜ" becomes "lü".
 */
const unmarked = (syllable: string) =>
  syllable
    .normalize("NFD")
    .replace(/[\u0300\u0301\u0304\u030c]/g, "")
    .normalize();

test("the words are read as the dictionary has them, but for light syllables", () => {
  // Two cries, which the dictionary knows in other tones.
  const { 啊: _, 喔: __, ...texts } = readings;
  for (const [text, reading] of Object.entries(texts)) {
    const syllables = reading.split(" ");
    // A syllable counts as light when it bears no tone mark.
    const isLight = (i: number) => syllables[i] === unmarked(syllables[i] ?? "");
    const dictionary = pinyin(text, { type: "array" });
    // Only there does the dictionary's syllable lose its mark too.
    expect(syllables).toEqual(dictionary.map((syllable, i) => (isLight(i) ? unmarked(syllable) : syllable)));
  }
});

test("every letter, tone and syllable of the charts has a voice", () => {
  const names = Object.keys(spoken);
  // The first tone has no digit in its name; the next line counts the others.
  expect(names.filter((name) => /^sound_[a-z]+$/.test(name) && !name.endsWith("desc"))).toHaveLength(63);
  expect(names.filter((name) => /^sound_[a-z]+[2-4]$/.test(name))).toHaveLength(120);
  expect(names.filter((name) => /^sound_[a-z]+_desc$/.test(name))).toHaveLength(63);
  expect(names.filter((name) => /^(?!sound)[a-z]+[1-4]$/.test(name))).toHaveLength(1536);
  expect(spoken).toMatchObject({
    sound_b: { pinyin: "bō" },
    sound_ui3: { pinyin: "wěi" },
    baa3: { pinyin: "bǎ" },
    lve4: { pinyin: "lüè" },
    ǖ: { pinyin: "yū" },
  });
});

test("every entry has a picture of its own", () => {
  const { Initial, Vowel, WholeSyllable } = pyConfig;
  expect(Object.keys(pinyinFigures).sort()).toEqual([...Initial, ...Vowel, ...WholeSyllable].sort());
  // Two entries with the same picture would make the set smaller.
  expect(new Set(Object.values(pinyinFigures)).size).toBe(63);
});
