/*
 * Plays the unit test through its real screens, from the child's home to the result and back.
 * Before each test the stored progress is set to the first test, which is then started through
 * TeachingPanel; afterwards the open panels are closed, since the tests share the same panel
 * instances. Time passes only where a test or a helper advances the clock. What a run has led to
 * is read from the panel, from the stored progress and from lastResult.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { fileOf } from "#art/voices/files";
import { Panel } from "#core/Panel";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { lastResult } from "#course/results";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import type { View } from "#platform/view/View";
import { EndPanel } from "#screens/EndPanel";
import { MathMainPanel } from "#screens/homes/MathMainPanel";
import { MathLessonPanel } from "#screens/lists/MathLessonPanel";
import { TeachingPanel } from "#screens/TeachingPanel";
import { heard, openApp } from "#test/app";
import { tap, tapOn } from "#test/finger";
import { players } from "#test/players/index";
import { GameUnitTestPanel } from "./GameUnitTestPanel";

let quiz: GameUnitTestPanel;
let home: MathMainPanel;

beforeAll(async () => {
  await openApp();
  [quiz, home] = [GameUnitTestPanel.Ins, MathMainPanel.Ins];
});

/** The child has come as far as the first test, and starts it from the home. */
beforeEach(async () => {
  store.set("sx_unit_1", "");
  store.set("sxLessons", ",sx_test1_1");
  DBCenter.enter("sx");
  LessonManager.classInit();
  home.open();
  touch(home.tiles[4]!);
  await vi.waitFor(() => expect(TeachingPanel.Ins.btn_Ok.visible).toBe(true));
  touch(TeachingPanel.Ins.btn_Ok);
  expect(quiz.IsShow).toBe(true);
});

afterEach(() => {
  // The children are copied first, as closing a screen may change the list that is being walked.
  for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
});

const move = (right: boolean) => {
  clock.advance(400);
  players.GameUnitTestPanel!(quiz, right);
};

/**
 * A tap with 400 ms before it, where a bare tap follows the one before at the same moment.
 */
const touch = (view: View) => {
  clock.advance(400);
  tap(view);
};

/** Starts a run, from wherever one can, and hands in so many right answers and then so many wrong ones. */
function answer(right: number, wrong: number): void {
  move(true);
  // Each question takes two moves. With 17 right and 3 wrong, 40 moves follow the starting one,
  // and the first 34 of them are right.
  for (let i = 0; i < 2 * (right + wrong); i++) move(i < 2 * right);
}

const opened = () => store.get("sxLessons");

test("nine tenths right open the next lesson, and the close button leads home to it", () => {
  // 17 of 20 make 85, just short of the 90 that passes, so the stored progress must stay as it
  // was.
  answer(17, 3);
  expect([quiz.result.tally.score.text, quiz.testResLable.text]).toEqual(["85", "(未过关)"]);
  expect(opened()).toBe(",sx_test1_1");
  // Going on tapping would begin the test anew.
  tapOn();
  expect(quiz.testRes.visible).toBe(true);

  // The second run starts from the result page of the first, and its pass replaces the stored test
  // with lesson 5.
  answer(18, 2);
  expect([quiz.result.tally.score.text, quiz.testResLable.text]).toEqual(["90", "(过关)"]);
  expect(opened()).toBe(",sx_5_1");
  expect(EndPanel.Ins.IsShow).toBe(false);

  tap(quiz.btn_Close);
  expect([quiz, home, MathLessonPanel.Ins].map(({ IsShow }) => IsShow)).toEqual([false, true, false]);
  expect(home.tiles.find(({ data }) => data === "5")!.unLock).toBe(true);
});

test("when time is up, what was handed in counts, and nothing else", () => {
  answer(18, 0);
  // This is only the first of the two moves for question 19, so nothing is handed in for it and
  // its stored choice stays empty.
  move(true);
  clock.advance(601_000);
  expect(quiz.testRes.visible).toBe(true);
  expect(opened()).toBe(",sx_5_1");
  const { rightNum, chooseArray } = lastResult("sx_unit_1")!;
  expect(rightNum).toBe(18);
  expect(chooseArray.map(({ chosen }) => chosen).slice(18)).toEqual(["", ""]);
});

test("a last touch that comes just too late doesn't begin the test anew, but the next one may", () => {
  move(true);
  clock.advance(601_000);
  // The first tap comes 500 ms after the clock's jump and is ignored. The second comes 600 ms
  // after the first and starts the test.
  for (const isHeard of [false, true]) {
    clock.advance(500);
    // It has come where the last question's button was.
    tap(quiz.startBtn1);
    expect(quiz.test.visible).toBe(isHeard);
    clock.advance(100);
  }
});

test("the last choice before the button counts, and each is read out", () => {
  move(true);
  clock.advance(500);
  // Emptied in place, so that only what is heard from the choices onwards is compared.
  heard.length = 0;
  const [first, second] = quiz.asked!.choose.map(({ value }) => String(value)) as [string, string];
  for (const option of quiz.asked!.choose.slice(0, 2)) tap(option);
  tap(quiz.nextTimu);
  expect(heard.filter((name) => name !== "click")).toEqual([fileOf(first), fileOf(second)]);
  // Running out of time ends the test with one question handed in, which makes its stored choice
  // readable.
  clock.advance(601_000);
  expect(lastResult("sx_unit_1")!.chooseArray[0]!.chosen).toBe(second);
});

test("wrong answers can be looked at again, with the right ones beside them", () => {
  answer(18, 2);
  touch(quiz.result.wrongBtn);
  // Read anew at each call, because quiz.asked changes with the page.
  const shown = () => quiz.asked!.question.question;
  const first = shown();
  // There are just two wrong answers, so the first has none before it and the second none after
  // it.
  expect([quiz.preTimu0.visible, quiz.nextTimu0.visible]).toEqual([false, true]);
  touch(quiz.nextTimu0);
  expect(shown()).not.toBe(first);
  expect([quiz.preTimu0.visible, quiz.nextTimu0.visible]).toEqual([true, false]);
  touch(quiz.backImg);
  expect([quiz.testDesc.visible, quiz.preRes.tally.score.text]).toEqual([true, "90"]);
});

test("a run that is left leaves nothing behind", () => {
  answer(5, 0);
  tap(quiz.btn_Close);
  expect([home.IsShow, MathLessonPanel.Ins.IsShow]).toEqual([true, false]);
  home.close();
  clock.advance(1000);
  // The count is taken once the home is closed and a second has passed. The wait after it is
  // longer than the test's time limit, so a timer left from the run would run out meanwhile and
  // change the count.
  const quiet = clock.alive;
  clock.advance(700_000);
  expect(clock.alive).toBe(quiet);
  expect(lastResult("sx_unit_1")).toBeUndefined();
});
