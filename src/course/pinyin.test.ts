/*
 * Checks the pinyin tables against pinyin-pro and against one another. The chart is flattened once
 * into whole spellings, such as "g", "u" and "ang" into "guang", and that list serves both the
 * tone test and the count of distinct syllables.
 */
import { convert } from "pinyin-pro";
import { expect, test } from "vitest";
import { inTones, pyConfig, soundOf } from "./pinyin";

const syllables = Object.entries(pyConfig.pinduConfig).flatMap(([initial, endings]) =>
  endings.map((parts) => initial + parts.join("")),
);

test("every syllable of the chart carries its tone marks where they belong", () => {
  for (const syllable of [...syllables, ...pyConfig.WholeSyllable, "er"]) {
    // Tone numbers 1 to 4 give the same order as the result of inTones; "nv" is asked as "nü1" to
    // "nü4", because the tables write v for ü.
    const spelled = [1, 2, 3, 4].map((tone) => convert(syllable.replace("v", "ü") + tone));
    expect(inTones(syllable)).toEqual(spelled);
  }
});

test("the chart builds its forms from the final alone", () => {
  for (const [initial, endings] of Object.entries(pyConfig.pinduConfig))
    for (const parts of endings) {
      // Only the last part is marked: "gu" before the forms of "ang" must equal "guang" marked as
      // a whole. A mark that belonged on the medial would fail here.
      const stem = initial + parts.slice(0, -1).join("");
      const forms = pyConfig.getTone(parts.at(-1)!).map((form) => stem + form);
      expect(forms).toEqual(inTones(initial + parts.join("")));
    }
});

test("the chart holds each initial's syllables once", () => {
  const counts = Object.fromEntries(
    Object.entries(pyConfig.pinduConfig).map(([initial, endings]) => [initial, endings.length]),
  );
  expect(counts).toEqual({
    ...{ b: 16, p: 17, m: 19, f: 9, d: 23, t: 20, n: 25, l: 26, g: 19, k: 19, h: 19, j: 14, q: 14, x: 14 },
    ...{ zh: 20, ch: 19, sh: 19, r: 15, z: 17, c: 16, s: 16, y: 15, w: 9 },
  });
  // The counts above add up to 400, so a set of that size means that no spelling occurs twice.
  expect(new Set(syllables).size).toBe(400);
});

test("only finals and whole syllables have tones", () => {
  expect(pyConfig.getTone("ve")).toEqual(["üē", "üé", "üě", "üè"]);
  expect(pyConfig.getTone("ue")).toEqual(["uē", "ué", "uě", "uè"]);
  // "nv" is a syllable of the chart but no key of the tones, and "constructor" would find
  // something inherited if they were kept in a plain object.
  for (const key of ["b", "nv", "", "constructor"]) expect(pyConfig.getTone(key)).toEqual([]);
});

test("entries are read out as syllables", () => {
  const said = {
    b: "bo",
    zh: "zhi",
    y: "yi",
    w: "wu",
    v: "yu",
    ui: "wei",
    un: "wen",
    an: "an",
    yuan: "yuan",
  };
  for (const [entry, sound] of Object.entries(said)) expect(soundOf(entry)).toBe(sound);
});
