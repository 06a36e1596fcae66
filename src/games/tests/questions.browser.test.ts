/*
 * Lays out each distinct question text of the class and unit tests in a QuestionView and gathers
 * the unfit ones, so that a failure lists them all.
 */
import { beforeAll, expect, test } from "vitest";
import { DBCenter } from "#course/DBCenter";
import { loadFonts, loadLackingFonts } from "#platform/fonts";
import { Label } from "#platform/view/Label";
import { openApp } from "#test/app";
import { QuestionView } from "./QuestionView";

beforeAll(() => Promise.all([openApp(), loadFonts(), loadLackingFonts("/")]));

test("every question of every bank stands inside its card, large enough to be read", () => {
  const units = Object.values(DBCenter.unitTest).flatMap((course) => Object.values(course));
  const questions = [...Object.values(DBCenter.classTest), ...units].flat();
  // Keyed by wording: of questions with the same text only the last is laid out.
  const texts = new Map(questions.map((question) => [question.question, question]));
  const unfit = [...texts.values()].filter((question) => {
    const view = new QuestionView({ ...question, choose: [] }, "", false);
    const { timu } = view;
    const text = timu.children.find((child) => child instanceof Label);
    // A card without a Label child passes.
    const fits = !text || (text.size >= 48 && timu.box().containsRect(text.boxIn(timu)));
    view.destroy({ children: true });
    return !fits;
  });
  // Without this, empty banks would pass the next check.
  expect(texts.size).toBeGreaterThan(100);
  expect(unfit).toEqual([]);
});
