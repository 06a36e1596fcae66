/*
 * Checks the pop-ups that stand between a child and the rest of the app: consent to the terms, the
 * parents' gate and the notice of a locked chapter. Taps go in through the stage as a finger's
 * would, and the clock is advanced by hand for delays. Results are read from the pages, from the
 * messages sent to the host and from the sounds heard, and both of these lists are emptied before
 * each test.
 */
import { beforeAll, beforeEach, describe, expect, onTestFinished, test } from "vitest";
import { MsgManager } from "#core/buses";
import { GameManager } from "#core/GameManager";
import { Panel } from "#core/Panel";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { InitPanel } from "#screens/InitPanel";
import { MathLessonPanel } from "#screens/lists/MathLessonPanel";
import { heard, openApp } from "#test/app";
import { tap, tapAt } from "#test/finger";
import { PopParentPage } from "./PopParentPage";
import { PopUnlockNoticePage } from "./PopUnlockNoticePage";
import { PopXyPage } from "./PopXyPage";
import { PopYhxyPage } from "./PopYhxyPage";
import { PopYszcPage } from "./PopYszcPage";

/** The backdrop is dark, and a sound has ended. */
const SETTLED = 500;
const sent: string[] = [];

beforeAll(async () => {
  window.sendToNative = (message) => sent.push(message);
  await openApp();
  stage.draw();
});

beforeEach(() => {
  for (const view of [...UIManager.uiLayer.children]) (view as unknown as { close(): void }).close();
  sent.length = 0;
  heard.length = 0;
});

test.each([
  ["the gate", () => PopParentPage.Ins],
  ["the notice", () => PopUnlockNoticePage.Ins],
  ["the privacy policy", () => PopYszcPage.Ins],
  ["the agreement", () => PopYhxyPage.Ins],
])("%s keeps touches from the screen below, and leaves nothing behind", (_, page) => {
  let touched = 0;
  // A panel below counts the taps that get through to it. The spot at 5, 5 lies on the backdrop,
  // outside the close button.
  const below = new Panel();
  below.open();
  below.touchable = true;
  below.on("pointertap", () => touched++);
  // Must be the same again after closing, so that no page leaves anything running on the clock.
  const alive = clock.alive;
  page().open();
  // Tapped once right after opening and once when the page has settled, since touches must be held
  // back from the very first moment. Neither tap may close the page.
  tapAt(5, 5);
  clock.advance(SETTLED);
  tapAt(5, 5);
  expect([touched, page().IsShow]).toEqual([0, true]);
  tap(page().popCloseBtn);
  expect(page().IsShow).toBe(false);
  clock.advance(SETTLED);
  expect(clock.alive).toBe(alive);
  // The counter works after all: with the pop-up gone, the same tap reaches the panel.
  tapAt(5, 5);
  expect(touched).toBe(1);
});

describe("consent", () => {
  test("comes before anything else, and is asked for once", () => {
    // Without this entry nobody has agreed yet. It is written only on agreement, and its "1" keeps
    // later launches from asking.
    localStorage.removeItem("showXy");
    const launch = InitPanel.Ins;
    const policy = PopYszcPage.Ins;
    launch.setData("sx");
    launch.open();
    launch.showBtn();
    clock.advance(SETTLED);
    // Entering, closing and refusing are tried in turn, and none of them gets past the policy.
    tap(launch.ImgBtn_Enter);
    tap(policy.popCloseBtn);
    tap(policy.disAgree);
    expect(sent.at(-1)).toBe("closeApp|1");
    expect([launch.IsShow, policy.IsShow, store.get("showXy")]).toEqual([true, true, null]);

    tap(policy.agree);
    expect(sent.at(-1)).toBe("agreeYszc|1");
    expect([policy.IsShow, store.get("showXy")]).toEqual([false, "1"]);
    launch.open();
    expect(policy.IsShow).toBe(false);
  });

  test.each([
    ["login", "agreeLoginXyMsg"],
    ["reg", "agreeRegXyMsg"],
  ])("that a %s lacks is told by %s, and only if it is given", (from, notice) => {
    let told = 0;
    const hear = () => told++;
    MsgManager.on(notice, hear);
    // Closing comes first, while the count must still be 0; agreeing then raises it to 1. The host
    // hears of the closing both times.
    for (const answer of ["popCloseBtn", "agree"] as const) {
      PopXyPage.Ins.open(from);
      clock.advance(SETTLED);
      tap(PopXyPage.Ins[answer]);
      expect([told, PopXyPage.Ins.IsShow]).toEqual([answer === "agree" ? 1 : 0, false]);
      expect(sent.at(-1)).toBe("closeXy|1");
    }
    // The bus outlives the test, so the listener has to be taken off.
    MsgManager.off(notice, hear);
  });
});

describe("the gate", () => {
  const opened: string[] = [];
  // Replaces a real screen by one that merely notes that it was opened, so the gate is tested
  // without the pages behind it.
  const behind = (name: string) => ({
    Ins: { IsShow: false, open: () => void opened.push(name), close: () => {} },
  });

  beforeEach(() => {
    opened.length = 0;
    screens.register({ PopLoginPage: behind("login"), PopUserInfoPage: behind("user centre") });
  });

  function answer(change = 0): void {
    // Taps the right product plus the given change: for 6 and 7 that is 42, or 43 with a change of
    // 1. It doesn't move the clock, so the caller decides when the gate reacts.
    const gate = PopParentPage.Ins;
    const [a = 0, b = 0] = gate.question.text.match(/\d+/g)!.map(Number);
    for (const digit of String(a * b + change)) tap(gate.numbers[Number(digit)]!);
  }

  test("lets pass whoever answers right", () => {
    PopParentPage.Ins.open("login");
    clock.advance(SETTLED);
    // A wrong answer leaves the gate open and clears the digits, ready for the next try.
    answer(1);
    clock.advance(SETTLED);
    expect([opened, PopParentPage.Ins.IsShow, PopParentPage.Ins.answer.text]).toEqual([[], true, ""]);
    answer();
    // The second right answer comes before the gate has reacted to the first, and must not open
    // the login twice.
    answer();
    clock.advance(SETTLED);
    expect([opened, PopParentPage.Ins.IsShow]).toEqual([["login"], false]);
  });

  test("leads to where it was asked for last", () => {
    // The user centre is only for someone logged in, so an account is set for this test and taken
    // away after it.
    Object.assign(DBCenter, { userid: 7, token: "t" });
    onTestFinished(() => void Object.assign(DBCenter, { userid: 0, token: "" }));
    PopParentPage.Ins.open("login");
    PopParentPage.Ins.open("userInfo");
    clock.advance(SETTLED);
    answer();
    clock.advance(SETTLED);
    expect(opened).toEqual(["user centre"]);
    // Asking again while the gate is open changes where it leads, but doesn't repeat the voice.
    expect(heard.filter((voice) => voice === "parentOperation")).toHaveLength(1);
  });

  test("stays shut when it is closed after the answer", () => {
    PopParentPage.Ins.open("login");
    clock.advance(SETTLED);
    answer();
    // Closed between the right answer and the delayed opening, which must then be dropped.
    tap(PopParentPage.Ins.popCloseBtn);
    clock.advance(SETTLED);
    expect(opened).toEqual([]);
  });
});

describe("the notice of a locked chapter", () => {
  beforeEach(() => {
    DBCenter.enter("sx");
    // Progress stands in lesson 3, while the list opens at lesson 5, which is still locked.
    store.set("sxLessons", ",sx_3_1");
    LessonManager.classInit();
    MathLessonPanel.Ins.open("5");
    clock.advance(SETTLED);
  });

  test("leads to the furthest chapter, and on from there", () => {
    const list = MathLessonPanel.Ins;
    // The chapter is locked, so the notice comes up instead of the game.
    list.enterGame(LessonManager.getLessonInfo("sx", "5")!.chaps[0]!);
    clock.advance(SETTLED);
    expect(heard).toContain("meiyouxuewankecheng");
    tap(PopUnlockNoticePage.Ins.popAdBtn);
    expect(GameManager.CurentChapter?.chapID).toBe("sx_3_1");
    expect([list.IsShow, PopUnlockNoticePage.Ins.IsShow]).toEqual([false, false]);
    // The list has moved along to lesson 3: it knows the chapter after sx_3_1, and when the game
    // ends it shows that lesson's chapters instead of those of lesson 5.
    expect(list.checkHaveNextChap()).toBe("sx_3_2");
    GameManager.endGame();
    expect(list.IsShow).toBe(true);
    expect(list.chapsContainer.children).toHaveLength(LessonManager.getLessonInfo("sx", "3")!.chaps.length);
  });

  test("leads on to a test as the home does, for it has no list", () => {
    DBCenter.enter("zm");
    // Here the furthest chapter is a test, which belongs to no lesson list that could start it.
    store.set("zmLessons", ",zm_test1_1");
    LessonManager.classInit();
    PopUnlockNoticePage.Ins.open("F");
    clock.advance(2 * SETTLED);
    tap(PopUnlockNoticePage.Ins.popAdBtn);
    expect([GameManager.CurentChapter?.chapID, PopUnlockNoticePage.Ins.IsShow]).toEqual([
      "zm_test1_1",
      false,
    ]);
  });

  test("offers nothing that needs the network when there is none", () => {
    // The flag is a text, and it is set back at the end because the tests share DBCenter.
    DBCenter.hasNet = "0";
    PopUnlockNoticePage.Ins.open();
    const { popAdBtn, popUnlockConfirm, unlockNotice } = PopUnlockNoticePage.Ins;
    expect([popAdBtn.visible, popUnlockConfirm.visible]).toEqual([false, false]);
    expect(unlockNotice.text).toBe("请打开网络之后再进行学习");
    expect(heard).not.toContain("meiyouxuewankecheng");
    DBCenter.hasNet = "1";
  });
});
