/*
 * Checks that the voices named in the maths tables come out as Chinese words, and that the fixed
 * readings are possible ones. Names are gathered by walking the tables for strings that end in
 * "_mp3".
 */
import { pinyin } from "pinyin-pro";
import { expect, test } from "vitest";
import { classMaths } from "#course/questions/classMaths";
import { sx, sxVireo } from "#course/tables/maths";
import { readings, spoken } from "./words-maths";

/** Every text in a table that names a voice. */
const voices = (value: unknown): string[] =>
  typeof value === "string"
    ? value.endsWith("_mp3")
      ? [value.slice(0, -4)]
      : []
    : value && typeof value === "object"
      ? Object.values(value).flatMap(voices)
      : [];

test("every voice of the lessons and of the test has Chinese words to say", () => {
  const choices = classMaths.flatMap(({ choose }) => choose.map(String));
  const names = new Set([...voices([sx, sxVireo, classMaths]), ...choices]);
  // A name without an entry is read out as it stands, so it has to be Chinese itself. Entries
  // given as pinyin are objects and pass the filter below.
  const texts = [...names].map((name) => spoken[name] ?? name);
  expect(
    texts.filter((text) => typeof text === "string" && !/^[\p{Script=Han}，。？]+$/u.test(text)),
  ).toEqual([]);
});

test("a reading is one that each character has, or its light form", () => {
  for (const [phrase, reading] of Object.entries(readings)) {
    const syllables = reading.split(" ");
    expect(syllables).toHaveLength(phrase.length);
    for (const [i, character] of [...phrase].entries()) {
      const known = pinyin(character, { multiple: true, type: "array" });
      const light = pinyin(character, { multiple: true, type: "array", toneType: "none" });
      // "yi" in "shǔ yi shǔ" passes through the toneless list.
      expect([...known, ...light]).toContain(syllables[i]);
    }
  }
});
