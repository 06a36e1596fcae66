import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { fileOf } from "#art/voices/files";
import { MsgManager } from "#core/buses";
import { Panel } from "#core/Panel";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { lastResult } from "#course/results";
import { clock } from "#platform/clock";
import { ClassTestMainPanel } from "#screens/ClassTestMainPanel";
import { heard, openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { liftHand, tap } from "#test/finger";
import { players } from "#test/players/index";
import { GameClassTestPanel } from "./GameClassTestPanel";

let menu: ClassTestMainPanel;
let quiz: GameClassTestPanel;
let elsewhere: Record<"ZimuVireoMainPanel" | "PinyinZimuPanel" | "MathMainPanel" | "PopLoginPage", Elsewhere>;

beforeAll(async () => {
  await openApp();
  [menu, quiz] = [ClassTestMainPanel.Ins, GameClassTestPanel.Ins];
});

beforeEach(() => {
  elsewhere = standIns("ZimuVireoMainPanel", "PinyinZimuPanel", "MathMainPanel", "PopLoginPage");
  DBCenter.userid = 0;
});

afterEach(() => {
  for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
});

/** Hands in so many right answers, and wrong ones for the rest. */
function answer(right: number): void {
  // The start takes one touch and each of the 20 questions two, 41 in all. With `right` 17,
  // touches 0 to 34 go right, which makes 17 of 20, or 85.
  for (let i = 0; i < 41; i++) {
    clock.advance(400);
    players.GameClassTestPanel!(quiz, i <= 2 * right);
  }
}

test("another course's test leads back to the menu, and that to the home it was opened from", async () => {
  DBCenter.enter("zm");
  menu.open();
  menu.pageFrom = "zmVireo";
  tap(menu.sxBtn);
  expect(menu.IsShow).toBe(false);
  await vi.waitFor(() => expect(quiz.IsShow).toBe(true), 20_000);
  expect([quiz.unitName.text, quiz.desc.visible]).toEqual(["数学能力测试", true]);

  answer(17);
  expect(quiz.result.tally.score.text).toBe("85");
  // Results are kept by course: the run in maths leaves none for "zm", the course that was entered
  // first.
  expect([lastResult("sx_test")!.rightNum, lastResult("zm_test")]).toEqual([17, undefined]);
  clock.advance(400);
  tap(quiz.btn_Close);
  expect([quiz.IsShow, menu.IsShow]).toEqual([false, true]);

  quiz.open();
  // The 85 from the run before lies between 80 and 89, so the middle level is shown.
  expect(quiz.preCommentLable.text).toBe("20以内加减法掌握中等");
  quiz.close();
  liftHand();
  tap(menu.btn_Close);
  await vi.waitFor(() => expect(elsewhere.ZimuVireoMainPanel.IsShow).toBe(true), 20_000);
  expect([menu.IsShow, menu.pageFrom, DBCenter.CurentProject]).toEqual([false, "", "zm"]);
});

test("a plain home comes by its launch, and stays the way back", async () => {
  DBCenter.enter("zm");
  menu.open();
  menu.pageFrom = "sx";
  liftHand();
  tap(menu.btn_Close);
  await vi.waitFor(() => expect(elsewhere.MathMainPanel.IsShow).toBe(true), 20_000);
  // Unlike "zmVireo" above, the mark "sx" is kept after closing, and the current course changes
  // with the home.
  expect([menu.IsShow, menu.pageFrom, DBCenter.CurentProject]).toEqual([false, "sx", "sx"]);
});

test("the pinyin hub is led back to once", () => {
  DBCenter.enter("py");
  // `clickClose` empties `pageFrom`, so this mark serves for one closing and the second leads to
  // the menu.
  quiz.pageFrom = "pyVireo";
  quiz.open();
  liftHand();
  tap(quiz.btn_Close);
  expect([elsewhere.PinyinZimuPanel.IsShow, menu.IsShow]).toEqual([true, false]);
  quiz.open();
  liftHand();
  tap(quiz.btn_Close);
  expect(menu.IsShow).toBe(true);
});

test("the characters are for those who have logged in", () => {
  menu.open();
  expect([menu.pyBtnSuo.visible, menu.btn_Login.visible]).toEqual([true, true]);
  tap(menu.szBtn);
  // The login opens over the menu, which stays open behind it.
  expect([elsewhere.PopLoginPage.IsShow, menu.IsShow]).toEqual([true, true]);
  expect(heard).toContain("parentOperation");
  Object.assign(DBCenter, { userid: "17", mobile: "13800000000" });
  // The menu is open all the while, so it has to follow the new login through this message.
  MsgManager.emit("updateUserInfo");
  expect([menu.pyBtnSuo.visible, menu.btn_Login.visible, menu.userid.text]).toEqual([false, false, "17"]);
});

test("a question is said again at a touch", () => {
  DBCenter.enter("zm");
  quiz.open();
  clock.advance(400);
  tap(quiz.startBtn);
  clock.advance(2000);
  // A question is read out by itself when it appears. Emptying the list leaves only what the touch
  // causes.
  heard.length = 0;
  const { timu, question } = quiz.asked!;
  tap(timu);
  expect(heard).toEqual([fileOf(question.questionSound!.replace("_mp3", ""))]);
});
