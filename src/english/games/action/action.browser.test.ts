/*
 * Plays the action games in the opened app with simulated fingers and a clock that the tests move
 * on by hand. A test opens its page, lets time pass or has playUntil play up to some state, then
 * compares the page's state and the sounds in heard. Since time passes only through the clock,
 * many numbers here follow from the durations in the pages, and a changed duration there can break
 * a test here. After each test the pages are closed and the spies taken off, so nothing runs on
 * into the next one.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { PassLevel } from "#core/effects/PassLevel";
import { SoundManager } from "#core/SoundManager";
import { eDBCenter } from "#english/eDBCenter";
import type { WordPlate } from "#english/pieces/WordPlate";
import type { ScenePage } from "#english/ScenePage";
import { clock } from "#platform/clock";
import { Figure } from "#platform/figure/Figure";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap, tapAt } from "#test/finger";
import { hop, thumb } from "#test/players/action.players";
import { closeAll, playUntil } from "#test/scenes";
import { GameWhackPage } from "../boards/GameWhackPage";
import type { eCutCell } from "./eCutCell";
import {
  GameArtilleryPage,
  GameCutFindPage,
  GameCutPage,
  GameDrumFallPage,
  GameFallPage,
  GameJumpPage,
} from "./screens";

await openApp();
afterEach(() => {
  closeAll();
  vi.restoreAllMocks();
});

function opened<P extends ScenePage>(page: P): P {
  page.open();
  // What sounded while the page opened is dropped, so a test's list begins with what comes after.
  heard.length = 0;
  return page;
}

describe("the cannon", () => {
  const cannon = () => opened(GameArtilleryPage.getInstance("home"));

  function fire(page: GameArtilleryPage, ms = 1200): void {
    thumb("down", page.gobtn);
    clock.advance(ms);
    thumb("up", page.gobtn);
  }

  test.each([
    ["at the last word's balloon", 290],
    ["that still flies when the next word comes", 0],
  ])("between two rounds a shot %s costs nothing and skips no word", (_, x) => {
    const page = cannon();
    fire(page);
    playUntil(() => page.plate.text === "GOOD JOB");
    heard.length = 0;
    tapAt(x, 245);
    fire(page);
    clock.advance(3000);
    // All three balls are left, and after the charge and the shot the next word, table, is said as
    // usual.
    expect([page.ballCount, page.isFlying, heard]).toEqual([3, false, ["xuli", "biu", "table"]]);
  });

  test("who has shot between two rounds, and presses again while that ball flies, charges for the next word", () => {
    const page = cannon();
    playUntil(() => page.plate.text === "GOOD JOB");
    fire(page);
    // This press comes while the ball still flies. It is held, not repeated, and must be charging
    // by the time that table is asked.
    thumb("down", page.gobtn);
    expect(page.isFlying).toBe(true);
    clock.advance(1200);
    expect([page.plate.text, page.bar.charge]).toEqual(["table", 12]);
    thumb("up", page.gobtn);
  });

  test("keeps its aim under the fire button; a press during the flight starts no charge", () => {
    const page = cannon();
    clock.advance(1500);
    tap(page.backObj[0]!);
    const { angle } = page.pao;
    fire(page);
    heard.length = 0;
    thumb("down", page.gobtn);
    // The touch ends away from the button, and even so it must neither turn the cannon nor make a
    // sound.
    finger("up", 10, 740, 2);
    expect([page.pao.angle, page.isFlying, heard]).toEqual([angle, true, []]);
  });

  test("a finger that lies on the glass when a shot ends goes on aiming, and aims as it is lifted", () => {
    const page = cannon();
    clock.advance(1500);
    const [left, , right] = page.backObj.map((balloon) => balloon.middleIn(stage.root));
    fire(page, 500);
    finger("down", left!.x, left!.y);
    clock.advance(3000);
    // The finger came down on the left balloon during the flight, so it hasn't aimed: the angle is
    // still 0. Only its next move does, and to the right the angle is positive.
    expect([page.isFlying, page.pao.angle]).toEqual([false, 0]);
    finger("move", right!.x, right!.y);
    expect(page.pao.angle).toBeGreaterThan(20);
    page.goLevel();
    expect(page.pao.angle).toBe(0);
    finger("up", left!.x, left!.y);
    expect(page.pao.angle).toBeLessThan(-20);
  });

  test("a thumb that only holds the phone doesn't aim, but a finger that moves does", () => {
    const page = cannon();
    clock.advance(1500);
    const [left, , right] = page.backObj.map((balloon) => balloon.middleIn(stage.root));
    finger("down", right!.x, right!.y, 2);
    tap(page.backObj[0]!);
    const { angle } = page.pao;
    // Three units count as a tremble and leave the angle that the tap on the left balloon gave.
    // The move to 60 units counts as aiming, and the angle goes from below -20 to above 20.
    finger("move", right!.x - 3, right!.y, 2);
    expect([page.pao.angle, angle < -20]).toEqual([angle, true]);
    finger("move", right!.x - 60, right!.y, 2);
    expect(page.pao.angle).toBeGreaterThan(20);
    finger("up", left!.x, left!.y, 2);
  });

  test("a miss costs a ball, and the word stays", () => {
    const page = cannon();
    clock.advance(1500);
    // Released at once, the shot has no time to charge and reaches no balloon.
    fire(page, 0);
    clock.advance(5000);
    expect([page.ballCount, page.plate.text, heard]).toEqual([2, "chair", ["chair", "xuli", "biu", "fail"]]);
  });

  test("the block of a third level leaves a way to every balloon", () => {
    const page = opened(GameArtilleryPage.getInstance("animal"));
    // Levels count from 0, so this is the third.
    page.currentLevel = 2;
    page.goLevel();
    expect(page.objBlock.visible).toBe(true);
    // This stops at the finish button or at the first lost ball, so three balls afterwards mean
    // that no shot was lost on the way.
    playUntil(() => page.finishBtn.visible || page.ballCount < 3);
    expect(page.ballCount).toBe(3);
  });
});

test("the lion comes back on the platform that it missed, whose picture is lost; taps meanwhile do nothing", () => {
  const page = opened(GameJumpPage.getInstance("home"));
  // Goes on until a gap comes next and a picture stands right behind it, so that a hop of one step
  // must fall.
  while (page.cells[1]!.isFirm || !page.cells[2]!.objString) {
    hop(page, true);
    clock.advance(500);
  }
  // The hop drops the first cell and the fall's scroll drops the gap, so what is cells[2] now will
  // be cells[0] when the lion is back.
  const [missed, score] = [page.cells[2]!, page.L_Score.CurentScore];
  // The hop takes 400 ms, the fall 500 and the lion's return 600, so it stands again at 1500. The
  // last tap comes at 1400, still too early to start a hop.
  for (let ms = 0; ms < 1500; ms += 100) {
    tap(page.jumpBtn1);
    clock.advance(100);
  }
  clock.advance(100);
  expect(page.cells[0]).toBe(missed);
  // The lion is put back without a landing, so the platform is cleared but earns nothing.
  expect([page.isStanding, missed.objString, page.L_Score.CurentScore]).toEqual([true, undefined, score]);
  expect([page.hearts.CurentBlood, page.track.x + missed.x]).toEqual([2, 0]);
});

test("the picture that is being named stays clear of the score, also when the lion hops on", () => {
  const page = opened(GameJumpPage.getInstance("professions"));
  // A hop takes its cells off at the start, so cells[0] is already the platform that the lion is
  // flying to, with its picture still in place.
  playUntil(() => page.cells[0]!.objString !== undefined && !page.isStanding);
  const picture = page.cells[0]!.children.at(-1) as View;
  const score = page.L_Score.boxIn(stage.root);
  for (let ms = 0; ms < 1700; ms += 20) {
    clock.advance(20);
    // Tried every 20 ms, so the lion hops on as soon as it stands and the track moves while the
    // picture is still on its way.
    hop(page, true);
    expect(picture.boxIn(stage.root).intersects(score)).toBe(false);
  }
  expect(picture.zoom).toBe(0);
});

/**
 * Functions, not pages, so that each page is made inside its own test and not while the table is
 * read.
 */
const throwing = [
  ["for hearts", () => GameCutPage.getInstance()],
  ["for points", () => GameCutFindPage.getInstance()],
] as const;

test.each([
  ["thrown for hearts", 4000, () => GameCutPage.getInstance()],
  ["thrown for points", 4000, () => GameCutFindPage.getInstance()],
  ["from a hole", 4500, () => GameWhackPage.getInstance()],
])("of a picture %s, the word has been on its way since the turn before", (_, turnMs, build) => {
  const fetched = vi.spyOn(SoundManager, "loadSound");
  const page = opened<ScenePage & { plate: WordPlate }>(build());
  const praise = /^(goodjob|win|lose)_mp3$/;
  const words = () => fetched.mock.calls.flat().filter((key) => !praise.test(key));
  for (const turn of [1, 2, 3]) {
    // Before turn n begins, n words have been fetched, and the newest must be the one on the plate
    // once the clock has moved on.
    expect(words()).toHaveLength(turn);
    clock.advance(turn === 1 ? 1000 : turnMs);
    expect(words()[turn - 1]).toBe(`${page.plate.text}_mp3`);
  }
  // Praise is fetched as well, which is why words() leaves it out of the count.
  expect(fetched).toHaveBeenCalledWith("goodjob_mp3");
});

test("the words of the pictures that the lion comes to are on their way", () => {
  const fetched = vi.spyOn(SoundManager, "loadSound");
  const page = opened(GameJumpPage.getInstance("home"));
  playUntil(() => page.L_Score.CurentScore > 50);
  const coming = page.cells.flatMap(({ objString }) => objString ?? []);
  // Words of platforms already passed may be in the list, too; what counts is that none of those
  // ahead is absent.
  expect(fetched.mock.calls.flat()).toEqual(expect.arrayContaining(coming.map((word) => `${word}_mp3`)));
});

describe.each(throwing)("thrown %s, the asked picture takes the touch", (_game, build) => {
  function thrown() {
    const page = opened(build());
    clock.advance(2500);
    const cells = page.air.children as eCutCell[];
    const asked = cells.find(({ cutString }) => cutString === page.currentString)!;
    return { page, asked, other: cells.find((cell) => cell !== asked)! };
  }

  test.each([
    ["inside its box, under a neighbour", 80, "pass"],
    ["but not beside its box", 120, "fail"],
  ] as const)("%s", (_where, beside, mark) => {
    const { page, asked, other } = thrown();
    Object.assign(asked, { x: 600, y: 500, angle: 0 });
    // Adding it again puts the neighbour on top. The boxes are 200 wide, so they span 500 to 700
    // and 650 to 850: a tap 80 beside the asked picture's middle lies in both, one 120 beside it
    // only in the neighbour's.
    Object.assign(page.air.addChild(other), { x: 750, y: 500, angle: 0 });
    const { x, y } = asked.middleIn(stage.root);
    tapAt(x + beside, y);
    expect(page.marks[mark].visible).toBe(true);
  });

  test("and a wrong one counts after it, but not for a hand that only goes on", () => {
    const { page, asked, other } = thrown();
    asked.position.copyFrom(other);
    tap(asked);
    // The times add up: a wrong touch 200 ms after the hit is forgiven, one 900 ms after it
    // counts.
    for (const [ms, isWrong] of [
      [200, false],
      [700, true],
    ] as const) {
      clock.advance(ms);
      tap(other);
      expect(page.marks.fail.visible).toBe(isWrong);
    }
  });

  test("behind the word's plate", () => {
    const { page, asked } = thrown();
    asked.position.copyFrom(page.plate);
    tap(asked);
    expect(page.marks.pass.visible).toBe(true);
  });
});

test("a wrong thrown picture costs points while there are any, one that falls costs nothing", () => {
  const page = opened(GameCutFindPage.getInstance("numbers"));
  const { LB_Score } = page.L_Score;
  expect(LB_Score.text).toBe("0 分");
  // Undefined equals neither true nor false, so in the third turn no picture is found and all of
  // them fall untouched. Each turn takes 2500 + 900 + 600 = 4000 ms.
  const scores = [false, true, undefined, false].map((right) => {
    clock.advance(2500);
    const cells = page.air.children as eCutCell[];
    const cell = cells.find(({ cutString }) => (cutString === page.currentString) === right);
    if (cell) tap(cell);
    return [900, 600].map((ms) => {
      clock.advance(ms);
      return LB_Score.text;
    });
  });
  // The points fly for a second.
  expect(scores).toEqual([
    ["0 分", "0 分"],
    ["0 分", "10"],
    ["10", "10"],
    ["10", "0"],
  ]);
});

test.each([
  [21, 3],
  [11, 2],
  [2, 1],
])("the last thrown picture, hit with %i seconds left, earns %i of three stars", (left, stars) => {
  const shown = vi.spyOn(PassLevel.prototype, "play");
  const filled = vi.spyOn(Figure.prototype, "setSlot");
  const page = opened(GameCutFindPage.getInstance("numbers"));
  clock.advance(2500);
  page.L_Score.add(90);
  // Sets the clock to exactly `left` seconds, however many have gone by.
  page.timeGroup.add(left - page.timeGroup.Time_Curent);
  // A wrong one that is touched after it takes nothing back.
  for (const right of [true, false])
    tap(
      (page.air.children as eCutCell[]).find(
        ({ cutString }) => (cutString === page.currentString) === right,
      )!,
    );
  clock.advance(3000);
  expect(shown).toHaveBeenCalledWith(stars, undefined);
  expect(filled.mock.calls.filter(([, picture]) => picture === "xing_png")).toHaveLength(stars);
});

test("who leaves right after the last points has finished the lesson", () => {
  const { lessonSubjects } = eDBCenter.ins;
  eDBCenter.ins.currentLessonId = 301;
  lessonSubjects[302] = 0;
  const page = opened(GameCutFindPage.getInstance("numbers"));
  page.currentLevel = page.totalLevel - 1;
  page.goLevel();
  clock.advance(2500);
  // Leaves just the ten points of one picture to the goal.
  page.L_Score.add(page.L_Score.MaxScore - 10);
  const open = [lessonSubjects[302]];
  tap((page.air.children as eCutCell[]).find(({ cutString }) => cutString === page.currentString)!);
  // No time passes between the hit and this tap, so the page's check at each second can't have
  // ended the level: the lesson must be finished by the score itself.
  tap(page.closeBtn);
  expect([...open, lessonSubjects[302]]).toEqual([0, 1]);
});

test("a thrown six never turns into a nine", () => {
  const page = opened(GameCutFindPage.getInstance("numbers"));
  page.currentLevel = 1;
  page.goLevel();
  const angles = Array.from({ length: 20 }, () => {
    clock.advance(4000);
    const cells = page.air.children as eCutCell[];
    return cells.filter(({ cutString }) => /six|nine/.test(cutString)).map(({ angle }) => Math.abs(angle));
  }).flat();
  // Makes sure that there were sixes and nines to measure.
  expect(angles.length).toBeGreaterThan(5);
  // They turn by at most 180 * 0.5 * 0.15 = 13.5 degrees a second and fly for 3.6 seconds, which
  // makes 48.6 degrees.
  expect(Math.max(...angles)).toBeLessThan(50);
});

test("a drum rests for a second after a beat", () => {
  const page = opened(GameDrumFallPage.getInstance("ocean"));
  playUntil(() => page.L_Score.CurentScore > 0);
  const drum = page.drumList.find(({ word }) => word === page.plate.text)!;
  const scores = [500, 500].map((ms) => {
    clock.advance(ms);
    tap(drum);
    return page.L_Score.CurentScore;
  });
  // The tap after 500 ms finds the drum at rest and adds nothing; the one after 1000 ms earns ten.
  expect(scores).toEqual([10, 20]);
});

test("the basket stops at the arrows", () => {
  const page = opened(GameFallPage.getInstance("food"));
  const ends = [page.leftBtn, page.rightBtn].map((button) => {
    for (let i = 0; i < 20; i++) {
      tap(button);
      clock.advance(150);
    }
    return page.moveObj.x;
  });
  // x is the basket's left edge, so at the right end its own width is taken off.
  expect(ends).toEqual([0, page.air.width - page.moveObj.width]);
});

test("the basket takes one picture of a wave at most", () => {
  const page = opened(GameFallPage.getInstance("food"));
  const most = Array.from({ length: 18 }, (_, i) => {
    page.moveObj.x = 50 * i;
    heard.length = 0;
    clock.advance(8000);
    return heard.filter((sound) => ["coin", "fail"].includes(sound)).length;
  });
  // Exactly 1, not just at most: if the basket caught nothing at any of its 18 places, the test
  // would prove nothing.
  expect(Math.max(...most)).toBe(1);
});
