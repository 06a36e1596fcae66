/*
 * Checks the letters course's unit tests and its ability test with one shared notion of a faulty
 * question: too few or too many choices, a repeated one, or no right answer among them.
 */
import { describe, expect, it } from "vitest";
import type { Question } from "../records";
import { units } from "../tables/alphabet";
import { classLetters } from "./classLetters";
import { letterTests } from "./letters";

const faulty = ({ choose, answer }: Question) =>
  choose.length < 3 ||
  choose.length > 4 ||
  new Set(choose).size !== choose.length ||
  !choose.includes(answer);

describe("the questions on letters", () => {
  it.each([
    [1, 30],
    [2, 30],
    [3, 30],
    [4, 28],
    [5, 24],
  ])("unit %i asks twice for each of its words, and only for what it has taught", (unit, count) => {
    const questions = letterTests[unit]!;
    // Units count from 1, but their list from 0.
    const letters = units[unit - 1]!.map(({ small }) => small);
    expect(questions).toHaveLength(count);
    expect(questions.filter(faulty)).toEqual([]);
    // The first character decides for letters and whole words alike, so both kinds of choice are
    // checked at once.
    expect(
      questions.flatMap(({ choose }) => choose).filter((text) => !letters.includes(`${text}`.charAt(0))),
    ).toEqual([]);
  });

  it("has enough for an ability test", () => {
    expect(classLetters.length).toBeGreaterThanOrEqual(20);
    expect(classLetters.filter(faulty)).toEqual([]);
  });
});
