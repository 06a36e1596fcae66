/*
 * Checks the rules of the lives, the countdown and the score, mostly without showing them on the
 * stage. Time is moved by hand with clock.advance, so seconds of ticking and flying pass at once
 * and in a fixed order. Callbacks are spies or write to a list, which shows how often and when
 * they are called.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { clock } from "#platform/clock";
import { loadFonts } from "#platform/fonts";
import { openApp } from "#test/app";
import { LBlood } from "./LBlood";
import { LScore } from "./LScore";
import { LTimer } from "./LTimer";

// The fonts must be there before the score's text is measured.
beforeAll(() => Promise.all([openApp(), loadFonts()]));

// Stars are rounded: of 5 lives, 3 left give 3 / (5 / 3) = 1.8, so 2 stars, and 1 left gives 0.6,
// so 1.
test.each([
  [1, [3, 0]],
  [2, [3, 2, 0]],
  [3, [3, 2, 1, 0]],
  [5, [3, 2, 2, 1, 1, 0]],
])("%i lives are worth %j stars as they go", (lives, stars) => {
  const lost = vi.fn();
  const bar = new LBlood();
  bar.init(lives, lost);
  const earned = [bar.getStarLevel()];
  while (bar.CurentBlood > 0) {
    expect(lost).not.toHaveBeenCalled();
    bar.sub();
    earned.push(bar.getStarLevel());
  }
  expect(earned).toEqual(stars);
  expect(lost).toHaveBeenCalledOnce();
});

test.each([
  ["grey", true],
  ["gone", false],
])(
  "every change of the lives is shown and told, what is lost is %s, and the last loss comes before the end",
  (as, keepsLost) => {
    const heard: string[] = [];
    const bar = new LBlood(keepsLost);
    // Looked up at each call, as init replaces the row; the hearts are in the last child, after
    // the plate behind them.
    const hearts = () => bar.GP_Content.children.at(-1)!.children;
    const lost = () =>
      hearts().filter(({ filters, visible }) => (keepsLost ? filters?.length : !visible)).length;
    // Reads the lives and hearts while the callback runs, which proves that both were updated
    // before it was told.
    const tell = (what: string) => () => heard.push(`${what} ${bar.CurentBlood}, ${lost()} ${as}`);
    bar.init(2, tell("end"), tell("sub"), tell("add"));
    bar.sub();
    bar.add(3);
    bar.sub(3);
    expect(heard).toEqual([`sub 1, 1 ${as}`, `add 2, 0 ${as}`, `sub 0, 2 ${as}`, `end 0, 2 ${as}`]);
    expect(bar.GP_Content.visible).toBe(keepsLost);
  },
);

test("a countdown shows its seconds, tells the stars by what is left of them, and ends once", () => {
  const [first, end] = [vi.fn(), vi.fn()];
  const timer = new LTimer();
  timer.start(5, first);
  clock.advance(3000);
  // Restarted with the first countdown unfinished, whose ticks and ending must both be dropped.
  timer.start(10, end);
  const seen = Array.from({ length: 11 }, () => {
    const second = `${timer.LB_Time.text}:${timer.getStarLevel()}`;
    clock.advance(1000);
    return second;
  });
  // A third of 10 is 3.33, so 7 still earns three stars and 4 still earns two.
  expect(seen.join(" ")).toBe("10:3 9:3 8:3 7:3 6:2 5:2 4:2 3:1 2:1 1:1 0:1");
  clock.advance(5000);
  expect(end).toHaveBeenCalledOnce();
  expect(first).not.toHaveBeenCalled();
});

test("a score wins when it reaches its goal, and never falls below nought", () => {
  const won = vi.fn();
  const score = new LScore();
  score.init(20, won);
  score.add(10);
  score.sub(15);
  score.add(20);
  score.add(10);
  expect(won).toHaveBeenCalledOnce();
  clock.advance(1000);
  // 10 - 15 stops at 0, then 20 and 10 make 30; without that floor it would be 25.
  expect(score.LB_Score.text).toBe("30/20");
});

test("the longest score fits its plate, which keeps its width while points fly in", () => {
  const score = new LScore();
  const { width } = score;
  score.init(500);
  score.add(500);
  // After 200 ms the points hang still below the plate, in the pause of their flight.
  clock.advance(200);
  const flying = score.width;
  clock.advance(1000);
  expect([flying, score.width]).toEqual([width, width]);
  expect(score.LB_Score.x + score.LB_Score.width).toBeLessThan(width - 16);
});
