/*
 * Drives the writing panels through simulated fingers and a clock that is moved by hand, then
 * looks at the sounds, the card's current step and the results. Each test calls write first, which
 * enters a course and starts a panel with the letters or numbers to trace. A finished stroke moves
 * the card to another step, and step is undefined once no stroke is left.
 */
import { beforeAll, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap, tapAt } from "#test/finger";
import { results, start } from "#test/start";
import { wayOf, writeStroke } from "#test/stroke";
import { MathWritePanel } from "./MathWritePanel";
import type { TracingGame } from "./TracingGame";
import { WritePanel } from "./WritePanel";

let game: TracingGame;

/**
 * Enters the course before the panel starts, keeps the panel in game for the test to read, and
 * lets 100 ms pass so that the opening sound is already in heard.
 */
function write(panel: TracingGame, course: string, ...ids: string[]): void {
  DBCenter.enter(course);
  game = panel;
  const items = ids.map((id) => ({ id, img: "", sound: "" }));
  start(panel, { items });
  clock.advance(100);
}

beforeAll(async () => {
  await openApp();
  stage.draw();
});

test("a number is written stroke by stroke, said again, and won a second later", () => {
  write(MathWritePanel.Ins, "sx", "10");
  for (let stroke = 0; stroke < 3; stroke++) writeStroke(game.card);
  expect(game.card.step).toBeUndefined();
  expect(heard).toEqual(["sound_10", "coin", "coin", "sound_10", "coin"]);
  // 950 ms and then 100 more close in on the second: nothing may be reported before it, and the
  // win must be there just after.
  clock.advance(950);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
  expect(game.player!.StarLevel).toBe(3);
});

test("only the finger that began at the start writes, and only while it stays down", () => {
  write(MathWritePanel.Ins, "sx", "4");
  const [from, corner, to] = wayOf(game.card) as [x: number, y: number][];
  const first = game.card.step;
  finger("down", ...from!);
  // Finger 1 stops at the corner and finger 2 goes to the end. If the card took points from both,
  // the stroke would count as done.
  finger("move", ...corner!);
  finger("down", ...to!, 2);
  finger("move", ...to!, 2);
  finger("up", ...to!, 2);
  expect(game.card.step).toBe(first);

  // Lifting at the corner drops the trace, and a touch there doesn't take it up again, so reaching
  // the end leaves the step as it was.
  finger("up", ...corner!);
  finger("down", ...corner!);
  finger("move", ...to!);
  finger("up", ...to!);
  expect(game.card.step).toBe(first);

  // The touch that ends a stroke doesn't go on with one that begins elsewhere.
  for (const [i, at] of [from, corner, to].entries()) finger(i === 0 ? "down" : "move", ...at!);
  const second = game.card.step;
  expect(second).not.toBe(first);
  for (const [x, y] of wayOf(game.card)) finger("move", x, y);
  expect(game.card.step).toBe(second);
});

test("a single letter has its card too, and its dot is tapped", () => {
  write(WritePanel.Ins, "py", "i");
  writeStroke(game.card);
  tap(game.GP_List.children[0] as View);
  expect(heard).toEqual(["sound_i", "coin", "touch", "sound_i"]);
  // The tap threw away the stroke written before it, so it has to be written again before the
  // dot's turn comes.
  writeStroke(game.card);
  tapAt(...wayOf(game.card)[0]!);
  expect(game.card.step).toBeUndefined();
});

test("a tap on a card begins its letter afresh, with a full minute", () => {
  write(WritePanel.Ins, "py", "a", "i");
  writeStroke(game.card);
  clock.advance(30_000);
  tap(game.GP_List.children[0] as View);
  // Half a minute had gone by, so 60 shows that the tap set the time back instead of letting it
  // run on.
  expect(game.L_Timer.Time_Curent).toBe(60);
  writeStroke(game.card);
  writeStroke(game.card);
  // The next letter follows by itself; here time runs out on it.
  clock.advance(60_000);
  expect(results).toEqual([]);
  clock.advance(2000);
  expect(results).toEqual([Result.LOST]);
});
