/*
 * Checks the bounds between the levels of a result, and that the loaded courses can fill a whole
 * ability test.
 */
import { expect, test } from "vitest";
import { allCourses } from "#course/books";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { assess, subjects } from "./assessments";

await LessonManager.load(...allCourses);

test.each([
  [0, "英语较差"],
  [79, "英语较差"],
  [80, "英语入门中等"],
  [89, "英语入门中等"],
  [90, "英语入门较好"],
])("%i of a hundred is %s", (score, level) => {
  expect(assess(subjects.zm!, score)).toBe(level);
});

test("every ability test has enough questions", () => {
  // GameClassTestPanel draws 20 questions, so a smaller bank would give a shorter test.
  for (const course of Object.keys(subjects) as (keyof typeof subjects)[])
    expect(DBCenter.classTest[course]!.length, course).toBeGreaterThanOrEqual(20);
});
