/*
 * Drives the older action games with simulated fingers and a clock that is moved by hand. One
 * table takes four games through a loss, a win and the way out; the other tests each pin down one
 * rule of aiming, charging or touching. The stars, the sounds heard and the random source are
 * shared state, so the first test sets them itself.
 */
import { afterEach, expect, test } from "vitest";
import { NotificationManager } from "#core/buses";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { thumb } from "#test/players/action.players";
import { closeAll, playThrough, playUntil } from "#test/scenes";
import type { ClassPage } from "../ClassPage";
import { eDBCenter } from "../eDBCenter";
import { FallCell } from "./FallCell";
import { GameArtilleryHorPage, GameArtilleryPaoPage, GameDrumFallPage1, GameJumpXuLiPage } from "./screens";

await openApp();
afterEach(closeAll);

// The last column is what lesson 902 holds after lesson 901 is won. The jump leaves it at 0,
// because its `finishLesson` does nothing.
test.each<[string, () => ClassPage, number]>([
  ["the side cannon", () => GameArtilleryHorPage.getInstance("farm"), 1],
  ["the fixed cannon", () => GameArtilleryPaoPage.getInstance("farm"), 1],
  ["the upright drums", () => GameDrumFallPage1.getInstance("farm"), 1],
  ["the charged jump", () => GameJumpXuLiPage.getInstance("farm"), 0],
])("%s: lost, won, and left in silence", (_, build, unlocked) => {
  const progress = eDBCenter.ins;
  progress.currentLessonId = 901;
  progress.lessonSubjects[902] = 0;
  // Who only jumps wrong mustn't land on a picture: in the charged jump the first one wins.
  chance.random = seeded(2);
  const page = build();
  page.open();
  playUntil(() => page.restart.visible, false);
  tap(page.restart);
  playThrough();
  // The orientation matters for the upright drums: the way back to the chapter has to turn the
  // stage again.
  expect([screens.get("categoryFarmPage").IsShow, stage.orientation]).toEqual([true, "landscape"]);
  expect(progress.lessonSubjects[902]).toBe(unlocked);
  closeAll();
  // From here on, any timer or motion that outlived its page and makes a sound fails the test.
  heard.length = 0;
  clock.advance(5000);
  expect(heard).toEqual([]);
});

test("the side cannon can't be turned while it charges", () => {
  const page = GameArtilleryHorPage.getInstance();
  page.open();
  tap(page.backObj[1]!);
  const { angle } = page.pao;
  thumb("down", page.gobtn);
  tap(page.backObj[0]!);
  // 10 is the lower end of `aimRange`, so the first half proves that the tap before the press did
  // turn the cannon.
  expect([angle > 10, page.pao.angle]).toEqual([true, angle]);
  thumb("up", page.gobtn);
});

test("the fixed cannon stops charging when it is let go, also while a ball flies", () => {
  const page = GameArtilleryPaoPage.getInstance("farm");
  page.open();
  // The first press fires. The second ends 300 ms into the flight, and the check follows 300 ms
  // later; as a flight lasts at least 800 ms, the ball is still in the air.
  for (const ms of [500, 300]) {
    thumb("down", page.gobtn);
    clock.advance(ms);
    thumb("up", page.gobtn);
  }
  clock.advance(300);
  expect([page.isFlying, page.bar.charge]).toEqual([true, 0]);
});

test("presses too short for a hop add up", () => {
  const page = GameJumpXuLiPage.getInstance();
  page.open();
  // After 200 ms the charge is below 3, so the release only stops the bar and keeps what it has.
  // The next 100 ms carry it over the limit, and the lion hops.
  const stands = [200, 100].map((ms) => {
    thumb("down", page.gobtn);
    clock.advance(ms);
    thumb("up", page.gobtn);
    return page.isStanding;
  });
  expect(stands).toEqual([true, false]);
});

test.each([
  ["apple", "addScore"],
  ["pear", "addFailed"],
])("an apple touched in the turn of the %s sends %s, once", (target, name) => {
  const [scope, cell] = [new Scope(), UIManager.uiLayer.addChild(new FallCell("apple"))];
  const sent: unknown[] = [];
  const hear = ({ args }: { args?: unknown }) => sent.push(args);
  NotificationManager.registerMsg(name, hear);
  cell.init(target, 600, scope);
  clock.advance(1800);
  tap(cell);
  // The first touch stops the listening, so this one must send nothing.
  tap(cell);
  clock.advance(600);
  NotificationManager.removeMsg(name, hear);
  expect([sent.length, cell.destroyed]).toEqual([1, true]);
});
