/*
 * Checks the maths questions by working them out again from their printed text, apart from the
 * code that made them. One helper yields every intermediate result, and others tell the kind of a
 * question and whether its choices are consecutive numbers. The unit tests are held to exact
 * counts and bounds, the ability test to looser rules.
 */
import { describe, expect, it } from "vitest";
import type { Question } from "../records";
import { classMaths } from "./classMaths";
import { mathsTests } from "./maths";

/** Works "3 + 4 - 2 = ?" out step by step. */
function steps({ question = "" }: Question): number[] {
  // Relies on single spaces between numbers and signs. "3 + 4 - 2 = ?" leaves 3 and then the pairs
  // "+ 4" and "- 2", which give 3, 7 and 5.
  const [first, ...rest] = question.replace(" = ?", "").split(" ");
  const results = [Number(first)];
  for (let i = 0; i < rest.length; i += 2) {
    const number = Number(rest[i + 1]);
    results.push(results.at(-1)! + (rest[i] === "+" ? number : -number));
  }
  return results;
}

const isRun = ({ choose }: Question) => {
  // Sorted as numbers, for as text "10" would come before "9".
  const sorted = choose.map(Number).sort((a, b) => a - b);
  return sorted.every((number, i) => number === sorted[0]! + i);
};

const signsOf = ({ question }: Question) => question?.match(/[+-]/g)?.join("");

describe("the unit tests", () => {
  it("compare every pair of numbers up to five", () => {
    const questions = mathsTests[1]!;
    // Zero counts as well: six numbers on either side make 36 pairs.
    expect(new Set(questions.map(({ question }) => question)).size).toBe(36);
    expect(questions).toContainEqual({ question: "2 ? 5", choose: [">", "<", "="], answer: "<" });
    for (const { question = "", answer } of questions) {
      const [left, right] = question.split(" ? ").map(Number) as [number, number];
      // The answer picks its own claim from the table; an answer that is none of the three signs
      // gives undefined and fails.
      expect({ ">": left > right, "<": left < right, "=": left === right }[answer]).toBe(true);
    }
  });

  it.each([
    [2, 5, { "+": 19, "-": 20 }],
    [3, 10, { "+": 40, "-": 45 }],
    [4, 10, { "++": 28, "+-": 23, "-+": 31, "--": 64 }],
    [5, 20, { "+": 80, "-": 134 }],
  ])("of unit %i stay between 0 and %i", (unit, highest, counts) => {
    const questions = mathsTests[unit]!;
    const kinds = questions.map(signsOf);
    for (const [signs, count] of Object.entries(counts)) {
      expect(kinds.filter((kind) => kind === signs)).toHaveLength(count);
    }
    expect(new Set(questions.map(({ question }) => question)).size).toBe(kinds.length);
    // Twenty questions of unit 4 also offer the first step's result, which lies more than 3 from
    // the answer and so breaks the run of neighbours.
    expect(questions.filter((question) => !isRun(question))).toHaveLength(unit === 4 ? 20 : 0);
    for (const question of questions) {
      const { choose, answer } = question;
      const results = steps(question);
      expect(answer).toBe(String(results.at(-1)));
      expect(choose).toContain(answer);
      expect(new Set(choose).size).toBe(4);
      // Steps on the way count, too: 9 + 4 - 5 ends at 8 but passes 13, which unit 4 must not ask.
      for (const number of [...results, ...choose.map(Number)]) {
        expect(number).toBeGreaterThanOrEqual(0);
        expect(number).toBeLessThanOrEqual(highest);
      }
    }
  });
});

describe("the ability test", () => {
  it("has questions enough, each with its answer", () => {
    expect(classMaths.length).toBeGreaterThanOrEqual(20);
    expect(classMaths.filter(({ type }) => type === 1).length).toBeGreaterThanOrEqual(5);
    for (const item of classMaths) {
      const { question, questionSound, choose, answer } = item;
      expect(questionSound).toBeTruthy();
      expect(choose).toContain(answer);
      // Comparisons, clocks and shapes offer three choices, questions with a number as answer
      // four.
      expect([3, 4]).toContain(new Set(choose).size);
      // Only written calculations can be worked out from their text; "12 ? 9" and the stories
      // don't end in "= ?" and are passed over.
      if (question?.endsWith("= ?")) expect(answer).toBe(String(steps(item).at(-1)));
    }
  });
});
