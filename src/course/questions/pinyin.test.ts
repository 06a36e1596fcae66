/*
 * Holds the pinyin questions of the unit tests and of classPinyin to what a quiz needs: options
 * that differ, an answer among them, and a word that the answer completes. Options are compared as
 * the child reads them, so coded choices are first turned into toned text. The last check reorders
 * one question's options in place to see that its neighbour keeps its own.
 */
import { expect, test } from "vitest";
import { pyConfig, soundOf } from "../pinyin";
import type { Question } from "../records";
import { classPinyin } from "./classPinyin";
import { gaps, pinyinTests } from "./pinyin";

const all = [...Object.values(pinyinTests).flat(), ...classPinyin];

/** An option as the quiz writes it. */
function shown({ type }: Question, option: string): string {
  // Type 3 codes an option as a final and a tone from 0: "ve_1" becomes "ue" and then "ué", while
  // "v_2" keeps its v and gives "ǚ".
  if (type !== 3) return option;
  const [final = "", tone] = option.split("_");
  return pyConfig.getTone(final.replace(/^v(?=[en])/, "u"))[Number(tone)]!;
}

test("the units have their questions of each kind", () => {
  const kinds = Object.values(pinyinTests).map((unit) =>
    [2, 3, 4].map((type) => unit.filter((question) => question.type === type).length),
  );
  // A row for each unit from 1 to 5; the 36 are nine syllables in four tones.
  expect(kinds).toEqual([
    [36, 0, 0],
    [0, 57, 60],
    [0, 40, 33],
    [0, 50, 0],
    [0, 43, 0],
  ]);
  expect(classPinyin.length).toBeGreaterThanOrEqual(20);
});

test("the answer is among different options", () => {
  for (const question of all) {
    const options = question.choose.map((option) => shown(question, String(option)));
    // An empty or missing option makes this false, which is neither 3 nor 4.
    expect(options.every(Boolean) && options.length).toBeOneOf([3, 4]);
    expect(new Set(options).size, question.question).toBe(options.length);
    expect(question.choose).toContain(question.answer);
  }
});

test("the answer completes the word", () => {
  for (const [unit, rows] of Object.entries(gaps))
    rows.forEach((row, i) => {
      // Questions are made from the rows in order, so the same index finds the pair.
      const question = pinyinTests[Number(unit)]![i]!;
      const filled = question.question!.replace(/_+/, shown(question, String(question.answer)));
      expect(filled.replace(/（.*/, "")).toBe(row.replace(/[[\]]/g, ""));
    });
});

test("letters to choose from by ear sound different", () => {
  for (const { choose } of all.filter(({ type }) => type === 4))
    expect(new Set(choose.map((option) => soundOf(String(option)))).size).toBe(choose.length);
});

test("a ü that has lost its dots is explained", () => {
  const dotless = all.filter(
    ({ question = "", answer }) => /[jqx]_/.test(question) && /^v/.test(String(answer)),
  );
  // The rows of unit 4 give four of these and those of unit 5 three.
  expect(dotless.length).toBeGreaterThanOrEqual(7);
  for (const { question } of dotless) expect(question).toMatch(/（ü.*）$/);
});

test("no word is asked twice", () => {
  const words = Object.values(gaps)
    .flat()
    .map((row) => row.split(" ").at(-1));
  expect(new Set(words).size).toBe(words.length);
});

test("a quiz that shuffles the options leaves the tone table alone", () => {
  pinyinTests[1]![0]!.choose.reverse();
  expect(pyConfig.getTone("a")[0]).toBe("ā");
  expect(pinyinTests[1]![1]!.choose[0]).toBe("ā");
});
