/*
 * Checks how choices read and sound, how a finished test is scored, and what survives being stored
 * and read back. The scoring cases use made-up questions, while the check for unclear choices goes
 * through the loaded unit tests. Results pass through the shared store under fixed keys, so a key
 * has to be still unused where nothing is expected under it.
 */
import { describe, expect, test } from "vitest";
import { store } from "#platform/store";
import { allCourses } from "./books";
import { dayResult } from "./challengeDays";
import { DBCenter } from "./DBCenter";
import { LessonManager } from "./LessonManager";
import { Kind, textOf, voiceOf } from "./questions/question";
import type { Question } from "./records";
import { dateText, keepResult, lastResult, rate } from "./results";

await LessonManager.load(...allCourses);

/**
 * The answer is a number and the choice a text, since isRight compares both as texts; "" stands
 * for a wrong answer.
 */
const run = (right: number, wrong: number): Question[] =>
  Array.from({ length: right + wrong }, (_, i) => ({
    choose: ["10", "9"],
    answer: 10,
    chosen: i < right ? "10" : "",
  }));

describe("choices", () => {
  test.each([
    [undefined, 5, "5", "5_mp3"],
    [Kind.FINAL, "ang_0", "āng", "sound_ang_mp3"],
    [Kind.FINAL, "ve_1", "ué", "sound_ve2_mp3"],
    [Kind.FINAL, "vn_3", "ùn", "sound_vn4_mp3"],
    [Kind.FINAL, "v_2", "ǚ", "sound_v3_mp3"],
    [Kind.SOUND, "zh", "zh", "sound_zh_mp3"],
    [Kind.SOUND, "ve", "üe", "sound_ve_mp3"],
    [Kind.SILENT, "山", "山", ""],
  ])("of kind %s: %s reads %s and sounds as %s", (type, choice, text, voice) => {
    const question: Question = { type, choose: [], answer: "" };
    expect([textOf(question, choice), voiceOf(question, choice)]).toEqual([text, voice]);
  });

  test("of every unit test can be told apart", () => {
    const questions = Object.values(DBCenter.unitTest).flatMap((units) => Object.values(units).flat());
    // Texts are compared, not choices: "ve_1" and "ue_1" differ but both read "ué". An empty text
    // means that a tone wasn't found.
    const unclear = questions.filter((question) => {
      const texts = new Set(question.choose.map((choice) => textOf(question, choice)));
      return texts.size < question.choose.length || texts.has("");
    });
    expect(unclear).toEqual([]);
  });
});

describe("a result", () => {
  // 29 of 50 guards the order of the sum: 100 * 29 / 50 is exactly 58, but 29 / 50 * 100 falls
  // just below and would be floored to 57.
  test.each([
    [18, 2, "90"],
    [17, 3, "85"],
    [29, 21, "58"],
    [0, 20, "0"],
  ])("of %i right and %i wrong scores %s", (right, wrong, score) => {
    expect(rate(run(right, wrong))).toMatchObject({ score, rightNum: right, wrongNum: wrong });
  });

  test("is kept for each test, and nothing is made of one that can't be read", () => {
    const result = rate(run(1, 1));
    keepResult("sx_unit_1", result);
    expect(lastResult("sx_unit_1")).toEqual(result);
    expect(lastResult("sx_unit_2")).toBeUndefined();
    // JSON.stringify drops a field that is undefined, so the last of these is stored without its
    // timuNum.
    const damaged = [{ chooseArray: [null] }, { chooseArray: [{ answer: 1 }] }, { timuNum: undefined }];
    const texts = damaged.map((damage) => JSON.stringify({ ...result, ...damage }));
    for (const text of ["", "null", "{}", '{"score":', ...texts]) {
      store.set("sx_unit_2", text);
      expect(lastResult("sx_unit_2")).toBeUndefined();
    }
  });
});

// The undefined time is likewise missing from the stored text, not null.
test.each([
  [75, true],
  ["75", true],
  [undefined, false],
])("a day's result whose time is %j counts: %s", (sTime, counts) => {
  store.set(`todayChallengeRes_${DBCenter.userid}`, JSON.stringify({ score: 90, sTime, date: dateText() }));
  expect(dayResult("today") !== undefined).toBe(counts);
});
