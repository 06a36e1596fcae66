/*
 * Plays the plane and the cannon through simulated touches and a clock moved by hand. The plane's
 * tests look at steering, at taps and at what each weapon earns or costs; the cannon's look at
 * shells, the strength of a push, the barrier and the window's size. Each panel is a single object
 * that all its tests share, so what one test changes and `start` doesn't reset reaches the next.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { WordItem } from "#course/records";
import { chance } from "#platform/chance";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { advanceUntil } from "#test/advanceUntil";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { results, start } from "#test/start";
import { AirplanePanel } from "./AirplanePanel";
import { ArtilleryPanel } from "./ArtilleryPanel";

const item = (id: string): WordItem => ({ id, img: `${id}_png`, sound: `${id}_mp3`, type: 1 });
const [a, b, c] = [item("a"), item("b"), item("c")];

/**
 * Finds the view where it is now, so a moving target is hit too. `dx` puts the finger beside it,
 * and `id` keeps two fingers apart.
 */
function touch(phase: "down" | "move" | "up", view: View, id: number, dx = 0): void {
  const { x, y } = view.middleIn(stage.root);
  finger(phase, x + dx, y, id);
}

/**
 * Kept because a test replaces the function for everyone; it is put back after each test, also a
 * failed one.
 */
const { random } = chance;
beforeAll(() => openApp());
beforeEach(() => DBCenter.enter("zm"));
afterEach(() => {
  chance.random = random;
});

test("one finger steers the plane while another shoots, also by a press that no frame has seen", () => {
  const game = AirplanePanel.Ins;
  start(game, { items: [a], type: 1 });
  const { GP_Airplane, Btn_ToUp, Btn_Shoot, core } = game;
  GP_Airplane.y = 400;
  touch("down", Btn_ToUp, 1);
  // The plane rises 50 in 200 ms: 400 to 300 in the first two steps, then to 250 with the finger
  // beside the button.
  clock.advance(200);
  touch("down", Btn_Shoot, 2);
  touch("up", Btn_Shoot, 2);
  expect(core.flying.bullet.size).toBe(1);
  clock.advance(200);
  expect(GP_Airplane.y).toBe(300);
  // It has slid off the button.
  touch("move", Btn_ToUp, 1, 200);
  clock.advance(200);
  expect(GP_Airplane.y).toBe(250);
  touch("up", Btn_ToUp, 1, 200);
  // A tap without any time between press and lift still moves the plane, here by 40.
  tap(Btn_ToUp);
  clock.advance(200);
  expect(GP_Airplane.y).toBe(210);
});

test("a double tap is one shot, but who steers between two taps shoots twice", () => {
  const game = AirplanePanel.Ins;
  start(game, { items: [a], type: 1 });
  const { Btn_ToUp, Btn_Shoot, core } = game;
  // The numbers are bullets in the air, so they add up while none has left. The second tap comes
  // 150 ms after the first and is dropped; the last one counts because another button was touched
  // in between.
  const shots = [Btn_Shoot, Btn_Shoot, Btn_ToUp, Btn_Shoot].map((button) => {
    tap(button);
    clock.advance(150);
    return core.flying.bullet.size;
  });
  expect(shots).toEqual([1, 1, 1, 2]);
});

test.each<
  [
    what: string,
    button: "Btn_Shoot" | "Btn_DropBomb" | "Btn_DropCargo",
    draw: number,
    score: number,
    lives: number,
  ]
>([
  ["a bomb on something else", "Btn_DropBomb", 0.9, 210, 3],
  ["a bomb on the same", "Btn_DropBomb", 0.1, 150, 2],
  ["the cargo on the same", "Btn_DropCargo", 0.1, 300, 3],
  ["the cargo on something else", "Btn_DropCargo", 0.9, 100, 2],
  ["a shot at something else", "Btn_Shoot", 0.9, 210, 3],
  ["a shot at the same", "Btn_Shoot", 0.1, 180, 2],
])("%s counts", (_, button, draw, score, lives) => {
  const game = AirplanePanel.Ins;
  // Set before the start, so that the first tiles are drawn with it too: 0.1 gives the lesson's
  // word, 0.9 the other one.
  chance.random = () => draw;
  start(game, { items: [a], interferenceItems: [b], type: 2, blood: 3, score: 1000 });
  const { core, GP_Airplane: plane, L_Score } = game;
  // With 200 points in hand a loss can be seen, and the goal of 1000 stays out of reach, so the
  // game goes on.
  L_Score.add(200);
  const row = button === "Btn_Shoot" ? core.sky : core.ground;
  const tile = () => [...row][0];
  advanceUntil(() => tile() !== undefined, 100);
  const { y } = tile()!;
  // Level with the tiles in the sky to shoot them, else out of their way.
  const depth = draw > 0.5 ? 400 : 250;
  plane.y = row === core.sky ? y : y - depth;
  // What is dropped gets down as fast as the tiles come.
  advanceUntil(() => tile()!.x - plane.x <= depth);
  tap(game[button]);
  // Stops at the first change of the score, before another tile can be hit. If nothing is hit
  // within two seconds, the score is still 200 and the check fails.
  for (let ms = 0; ms < 2000 && L_Score.CurentScore === 200; ms += 20) clock.advance(20);
  expect([L_Score.CurentScore, game.L_Blood.CurentBlood]).toEqual([score, lives]);
});

/** Turns the cannon to a target, or to where there is none, and fires. */
function shoot(game: ArtilleryPanel, isRight: boolean, ms = 500): void {
  clock.advance(1000);
  // Hidden targets keep their data, so they are left out. `game.item` changes with each hit and is
  // read anew for every shot.
  tap(game.targets.find(({ visible, Data }) => visible && (Data!.id === game.item.id) === isRight)!);
  touch("down", game.Btn_Go, 1);
  clock.advance(ms);
  touch("up", game.Btn_Go, 1);
  clock.advance(1100);
}

// Three words need three hits. Four shells allow one miss; with three shells a miss leaves only
// two hits, so the game is lost.
test.each([
  ["the last shell wins", [true, false, true, true], 4, [Result.WON]],
  ["without shells the game is lost, though the last one hit", [true, false, true], 3, [Result.LOST]],
])("%s", (_, shots, bulletCount, end) => {
  const game = ArtilleryPanel.Ins;
  start(game, { items: [a, b, c], interferenceItems: [a, b], bulletCount });
  for (const isRight of shots) {
    expect(results).toEqual([]);
    shoot(game, isRight);
  }
  expect(results).toEqual(end);
});

test("a short push isn't enough, and a finger lifted beside the button doesn't fire", () => {
  const game = ArtilleryPanel.Ins;
  start(game, { items: [a, b, c], interferenceItems: [a, b], bulletCount: 2 });
  touch("down", game.Btn_Go, 1);
  clock.advance(300);
  expect(game.GP_Dynamics.filter(({ source }) => source === "r1_png")).toHaveLength(3);
  // Lifted 300 to the left of the button, the push ends without the sound of a shot.
  touch("up", game.Btn_Go, 1, -300);
  clock.advance(1100);
  expect(heard).not.toContain("biu");
  // At 60 ms the push is too weak, and the word to hit stays the same.
  shoot(game, true, 60);
  expect(game.item.id).toBe("a");
  shoot(game, true);
  // Two shells were given and only one word was hit, so the weak shot has used up a shell.
  expect(results).toEqual([Result.LOST]);
});

test("a standing barrier stands in its place also after a game in which it moved", () => {
  const game = ArtilleryPanel.Ins;
  // The same panel plays all three games, so the place it had in the second must not leak into the
  // third.
  const [before, moved, after] = [1, 2, 1].map((difficulty) => {
    start(game, { items: [a], interferenceItems: [b], difficulty });
    clock.advance(500);
    game.close();
    return game.Img_Barrier.x;
  });
  expect(moved).not.toBe(before);
  expect(after).toBe(before);
});

test("in a window of another size the shells that are left keep their places, and one is in the cannon", () => {
  const game = ArtilleryPanel.Ins;
  start(game, { items: [a], interferenceItems: [b], bulletCount: 3 });
  shoot(game, false);
  const fromTheRight = () => game.width - game.GP_Bullet.boxIn(game).x;
  const before = fromTheRight();
  game.sized(1500, 750);
  expect(fromTheRight()).toBeCloseTo(before);
  expect(game.Bullet.x).toBe(game.GP_Transmitter.x);
  // Later games use the same panel, so it gets its usual size back.
  game.sized(1334, 750);
});
