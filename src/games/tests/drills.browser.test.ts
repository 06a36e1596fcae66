/*
 * Runs the two number drills in a browser through the keys, tabs and close button they share.
 * `drill` holds the one under test, and it is closed after each test. One player answers for both
 * drills, and time passes only as `clock` is advanced, so a test can act between an answer and
 * what follows from it.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { GameBase } from "#core/GameBase";
import { Player } from "#core/Player";
import { clock } from "#platform/clock";
import { openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { tap, tapOn } from "#test/finger";
import { players } from "#test/players/index";
import type { DrillGame } from "./DrillGame";
import { GameFenhezhuanxiangPanel } from "./GameFenhezhuanxiangPanel";
import { GameJisuanqiPanel } from "./GameJisuanqiPanel";

let homes: Record<"MathMainPanel" | "MathVireoMainPanel", Elsewhere>;
let drill: DrillGame<unknown>;

beforeAll(() => openApp());

beforeEach(() => {
  homes = standIns("MathMainPanel", "MathVireoMainPanel");
});

afterEach(() => drill.close());

function open(type: new () => DrillGame<unknown>): void {
  // A new drill each time, not the shared `Ins`, keeps a chosen tab from reaching the next test.
  drill = new type();
  drill.open();
}

function answer(right: number, wrong: number): void {
  for (let i = 0; i < right + wrong; i++) {
    players.GameJisuanqiPanel!(drill, i < right);
    // The pause lets the next task come up before it is answered.
    clock.advance(700);
  }
}

test("a run ends with its result, and any key begins the next", () => {
  open(GameFenhezhuanxiangPanel);
  // This tab splits only the number 10, which gives 18 tasks instead of 20.
  tap(drill.tabs[2]!);
  answer(12, 5);
  expect(drill.tixu.text).toBe("第18/18题 对12题 错5题");
  players.GameJisuanqiPanel!(drill, false);
  tapOn();
  const { score, rightNum, wrongNum } = drill.testRes;
  // 12 of 18 is 66.67 percent, and the score is cut to 66, not rounded up.
  expect([score.text, rightNum.text, wrongNum.text, drill.testRes.visible]).toEqual(["66", "12", "6", true]);
  clock.advance(1000);
  tap(drill.digits[4]!);
  expect([drill.test.visible, drill.tixu.text, drill.resLabel.text]).toEqual([
    true,
    "第1/18题 对0题 错0题",
    "?",
  ]);
});

test("a drill opens on the tab that was chosen last, however many games were played since", () => {
  drill = GameFenhezhuanxiangPanel.Ins;
  drill.open();
  tap(drill.tabs[2]!);
  drill.close();
  for (let i = 0; i < 11; i++) {
    const game = new (class extends GameBase {})();
    game.start({ gameID: 1 }, new Player(), () => {});
    game.close();
  }
  drill = GameFenhezhuanxiangPanel.Ins;
  drill.open();
  // The 18 tasks show that the third tab is open again, as the first one would ask 20.
  expect(drill.tixu.text).toBe("第1/18题 对0题 错0题");
});

test("the last tab of the bonds asks the same tasks again", () => {
  open(GameFenhezhuanxiangPanel);
  // `tasks` isn't public, hence the cast. Sets are compared because the order of the tasks doesn't
  // matter.
  const asked = () => new Set((drill as unknown as { tasks: unknown[] }).tasks);
  tap(drill.tabs[3]!);
  const before = asked();
  // There are five ranges, for tabs 0 to 4. Tab 5 finds none, so `draw` hands back the tasks it
  // already has.
  tap(drill.tabs[5]!);
  expect(asked()).toEqual(before);
  expect(drill.titleLabel.text).toBe("再练一遍");
});

test.each([
  [GameFenhezhuanxiangPanel, "?"],
  [GameJisuanqiPanel, ""],
])("%o takes an answer digit by digit, until it is wiped", (type, wiped) => {
  open(type);
  // Zeros in front are dropped, so 0, 0, 5, 0 reads as 50.
  for (const digit of [0, 0, 5, 0]) tap(drill.digits[digit]!);
  expect(drill.resLabel.text).toBe("50");
  tap(drill.cancelKey);
  expect(drill.resLabel.text).toBe(wiped);
  // Confirming a wiped answer hands in nothing: the first task stays and neither count moves.
  tap(drill.confirmKey);
  clock.advance(1000);
  expect(drill.tixu.text).toBe("第1/20题 对0题 错0题");
});

test("an answer counts once, and not in the run after", () => {
  open(GameJisuanqiPanel);
  players.GameJisuanqiPanel!(drill, true);
  // The second confirmation comes before the next task is up, and must not count again.
  tap(drill.confirmKey);
  clock.advance(600);
  expect(drill.tixu.text).toBe("第2/20题 对1题 错0题");
  players.GameJisuanqiPanel!(drill, true);
  // The tab changes while the last answer is still being dealt with, so nothing of it may reach
  // the new run.
  tap(drill.tabs[1]!);
  clock.advance(1000);
  expect(drill.tixu.text).toBe("第1/20题 对0题 错0题");
});

test("when time is up, what is open counts as wrong", () => {
  open(GameJisuanqiPanel);
  answer(2, 0);
  players.GameJisuanqiPanel!(drill, true);
  // The two answers took 1.4 seconds, so this stops at 899.9, just short of 900. The next step
  // passes it, and 3 right of 20 make 15.
  clock.advance(898_500);
  expect(drill.testRes.visible).toBe(false);
  clock.advance(2000);
  expect([drill.testRes.visible, drill.testRes.score.text]).toEqual([true, "15"]);
});

test.each([
  ["vireo", "MathVireoMainPanel"],
  ["mathMain", "MathMainPanel"],
] as const)("opened from %s, it leads back to %s and leaves nothing going", (mark, home) => {
  clock.advance(1000);
  // What is alive before opening is the measure for what may be left after closing.
  const quiet = clock.alive;
  open(GameFenhezhuanxiangPanel);
  drill.pageFrom = mark;
  players.GameJisuanqiPanel!(drill, true);
  // Closing right after an answer catches the drill while something is still due.
  tap(drill.btn_Close);
  clock.advance(1000);
  expect([drill.IsShow, homes[home].IsShow, clock.alive]).toEqual([false, true, quiet]);
});
