/*
 * Plays the letter menu and its games in the browser with simulated fingers, on a clock that the
 * tests move on themselves. A page is reached either through the menu, with its loading, or opened
 * directly; both ways empty `heard`, so a test sees only the sounds that follow. After each test
 * the pages are closed and the menu's instance is discarded, so that no panel or letter carries
 * over.
 */
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { between } from "#platform/chance";
import { clock } from "#platform/clock";
import { res } from "#platform/resources/Resources";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { closeAll, playFor, playThrough, playUntil, scenePage } from "#test/scenes";
import type { ClassPage } from "../ClassPage";
import { eDBCenter } from "../eDBCenter";
import type { eCutCell } from "../games/action/eCutCell";
import { letters } from "./items";
import {
  categoryLetterPage,
  GameLetterCutPage,
  GameLetterPairPage,
  GameLetterSoundPage,
  GameLetterStickFindPage,
} from "./screens";

await openApp();
DBCenter.enter("en");

/**
 * Looked up at each call, because a menu kept from an earlier test would be the discarded one.
 */
const menu = () => categoryLetterPage.getInstance();
const button = (name: string) => (menu() as unknown as Record<string, View>)[name]!;
const shown = () => UIManager.uiLayer.children.map(({ constructor: { name } }) => name);
const playing = () => (scenePage() ? `${scenePage()!.constructor.name} ${scenePage()!.objType}` : "menu");

/** Turns the menu until that button is there, and taps it. */
async function enter(name: string): Promise<ClassPage> {
  // The panel is two parents above its button. A turn is given its full 300 ms, so the panel
  // stands in place before the button is tapped.
  menu().open();
  while (!button(name).parent!.parent!.visible) {
    tap(menu().turnRight);
    clock.advance(300);
  }
  tap(button(name));
  // Loading hangs on promises, which the test's clock doesn't move, so this waits in real time.
  await vi.waitUntil(scenePage, { interval: 1 });
  heard.length = 0;
  return scenePage() as ClassPage;
}

function opened<P extends ClassPage>(page: P): P {
  page.open();
  heard.length = 0;
  return page;
}

afterEach(() => {
  closeAll();
  menu().discard();
});

test.each(letters)("%s is played from the menu along its chain, and opens no lesson", async (letter) => {
  const [capital, next] = [letter, letters[letters.indexOf(letter) + 1]].map((one) => one?.toUpperCase());
  // The empty name gives the tracing page with the small letter, which follows the capital. After
  // z there is no next letter, and the chain ends at the menu.
  const chain = [
    `GameLetterPage ${capital}`,
    ...["", "StickFind", "Pair", "Cut", "Sound"].map((game) => `GameLetter${game}Page ${letter}`),
    next ? `GameLetterPage ${next}` : "menu",
  ];
  // With 101 as the current lesson, a win that counted as a lesson's would show at 102, which has
  // to stay 0.
  eDBCenter.ins.currentLessonId = 101;
  await enter(`${letter}Btn`);
  // A set drops repeats but keeps the order of first sight, so the comparison also proves the
  // order of the chain.
  const seen = new Set([playing()]);
  playThrough(() => seen.add(playing()).size === chain.length);
  expect([...seen]).toEqual(chain);
  expect([shown().length, eDBCenter.ins.lessonSubjects[102]]).toEqual([1, 0]);
});

const doors = [
  ["mBtn", "GameLetterPage M"],
  ["gameLetterStickFindM", "GameLetterStickFindPage m"],
  ["gameLetterPairM", "GameLetterPairPage m"],
  ["gameLetterCutM", "GameLetterCutPage m"],
  ["gameLetterSoundM", "GameLetterSoundPage m"],
];

test("four silhouettes take any of six places", () => {
  // The letter a has only four items, so two of the six places stay empty in a deal; twenty deals
  // are enough to see them all used.
  const page = opened(GameLetterSoundPage.getInstance("a"));
  const taken = new Set<string>();
  for (let deal = 0; deal < 20; deal++) {
    page.goLevel();
    expect(page.currentObjArray).toHaveLength(4);
    for (const { x, y } of page.currentObjArray) taken.add(`${x} ${y}`);
  }
  expect(taken.size).toBe(6);
});

test.each(doors)("%s opens %s, which can be left at any moment", async (name, page) => {
  menu().open();
  // Counted with the menu already open, so its running welcome text is included. A game that is
  // left may add nothing to this number.
  const quiet = clock.alive;
  for (const ms of [0, 400, 2400, 6000]) {
    const game = await enter(name);
    expect(playing()).toBe(page);
    playFor(ms);
    tap(game.closeBtn);
    // The closing tap may sound; after it, five seconds must pass in silence.
    heard.length = 0;
    clock.advance(5000);
    // The letter m has index 12, and at three letters a panel that is panel 4.
    expect([heard, shown(), menu().currentIndex]).toEqual([[], ["categoryLetterPage"], 4]);
    expect(clock.alive).toBeLessThanOrEqual(quiet);
  }
});

test.each(doors.slice(1))(
  "after two wild fingers, %s can still be lost, begun again and won",
  async (name) => {
    const game = await enter(name);
    for (let i = 0; i < 60; i++) {
      // The upper bound of `between` is left out: 0 to 5 picks a phase, and 1 or 2 a finger.
      const phase = (["down", "down", "move", "up", "up", "cancel"] as const)[between(0, 6)]!;
      finger(phase, between(0, stage.width), between(130, 480), between(1, 3));
      clock.advance(between(0, 30));
    }
    // Both fingers are let go, so that no half-finished drag disturbs the game that follows.
    for (const one of [1, 2]) finger("cancel", 0, 0, one);
    playUntil(() => game.restart.visible, false);
    // Time for anything late from the wild touches to turn the loss into a win, which must not
    // happen.
    clock.advance(2000);
    expect([game.nextLevel.visible, heard.includes("win")]).toEqual([false, false]);
    tap(game.restart);
    playThrough(() => game.destroyed);
  },
);

test.each(["song", "song4"])("%s opens the alphabet song, which closes to the menu", async (name) => {
  const song = await enter(name);
  expect(shown()).toEqual(["GameLetterSongPage"]);
  tap(song.closeBtn);
  expect(shown()).toEqual(["categoryLetterPage"]);
});

test("the jump is won with 200 points, and leads back to the menu", async () => {
  menu().open();
  menu().enterGameLetterJump("r");
  await vi.waitUntil(scenePage);
  heard.length = 0;
  playThrough();
  // "big R" is heard as "big" and then "r", and the pattern takes only the first, so a caught item
  // counts once: twenty for 200 points.
  expect(heard.filter((sound) => /^(big|small|rabbit|roller coaster)$/.test(sound))).toHaveLength(20);
  expect(shown()).toEqual(["categoryLetterPage"]);
});

test("the menu goes round both ways, and closes to the English home", () => {
  menu().open();
  const panels = () => menu().letterArray.flatMap(({ visible }, i) => (visible ? [i] : []));
  tap(menu().turnLeft);
  // From panel 0 a left turn gives (0 - 1 + 9) % 9 = 8. The clock hasn't moved yet, so the panel
  // still stands one width to the left.
  expect([panels(), menu().letterArray[8]!.x]).toEqual([[8], -stage.width]);
  tap(menu().turnRight);
  clock.advance(300);
  expect([panels(), menu().letterArray[0]!.x]).toEqual([[0], 0]);
  tap(menu().closeBtn);
  expect(shown()).toEqual(["mainPage"]);
});

test("the menu shows whose account it is, with the picture when it has come", async () => {
  // The callback may name `userid` before its declaration, as it runs only when the test has
  // finished.
  onTestFinished(() => {
    DBCenter.userid = userid;
    eDBCenter.ins.avatar = undefined;
  });
  const { userid } = DBCenter;
  DBCenter.userid = "7";
  // The data must be set before `menu()` builds the page, whose constructor reads it. An untouched
  // canvas is 300 pixels wide, which gives the natural width expected below.
  eDBCenter.ins.setUserData({ avatar_key: document.createElement("canvas").toDataURL(), gold_num: 12 });
  const { login, userInfo, gold, avatar } = menu();
  // The mask is set after the texture and in one go with the layout, so once it is there the sizes
  // can be read.
  await vi.waitUntil(() => avatar.mask);
  expect([login.visible, userInfo.visible, gold.text]).toEqual([false, true, "12"]);
  expect([avatar.natural.width, Math.round(avatar.sprite.width)]).toEqual([300, 64]);
});

test("the loading view takes every touch, and a group that fails holds nothing up", async () => {
  const loading = vi.spyOn(res, "loadGroup").mockResolvedValue(false);
  onTestFinished(() => loading.mockRestore());
  menu().open();
  tap(button("aBtn"));
  // The loading view already covers the menu, so this tap doesn't reach b, and the page that opens
  // is A's.
  tap(button("bBtn"));
  expect(shown()).toEqual(["categoryLetterPage", "LoadingNet"]);
  await vi.waitUntil(scenePage);
  expect([playing(), shown().length]).toEqual(["GameLetterPage A", 1]);
});

test("the letter that follows 'big' is the one asked for, however soon it is found", () => {
  // No words begin with k here, so its items are forms of k and j, and the target's name always
  // splits into a size and a letter.
  const page = opened(GameLetterSoundPage.getInstance("k"));
  const target = page.target!;
  const [size, letter] = target.word.toLowerCase().split(" ");
  tap(page.playSound);
  tap(target);
  // One millisecond short of the 600 after which the letter is spoken. The find falls in between
  // and must not replace or drop it.
  clock.advance(599);
  expect(heard).toEqual([size, "touch", "goodjob"]);
  clock.advance(1);
  expect(heard.at(-1)).toBe(letter);
});

test("pairs grow by an item and ten seconds a level, and a loss leads back to the first", () => {
  const page = opened(GameLetterPairPage.getInstance("a"));
  const board = () => [page.cards.size, page.timeGroup.Time_All];
  // Level 0 draws two items, so 4 cards and 60 seconds; level 2 draws four, so 8 cards and 60 + 20
  // = 80.
  expect(board()).toEqual([4, 60]);
  playThrough(() => page.currentLevel === 2);
  expect(board()).toEqual([8, 80]);
  // Just longer than the 80 seconds of this level, so the time runs out.
  clock.advance(81_000);
  tap(page.restart);
  expect(board()).toEqual([4, 60]);
});

test("after a wrong touch the right picture costs a second heart if it falls", () => {
  const page = opened(GameLetterCutPage.getInstance("b"));
  const wrong = () =>
    (page.air.children as eCutCell[]).find(({ cutString, y }) => cutString !== page.currentString && y < 500);
  playUntil(() => wrong() !== undefined);
  expect(page.hearts.CurentBlood).toBe(3);
  tap(wrong()!);
  // Long enough for the right picture to fall unanswered: 3 hearts, less one for the touch and one
  // for the fall, leave 1.
  clock.advance(3000);
  expect(page.hearts.CurentBlood).toBe(1);
});

test("won silhouettes can be played again", () => {
  const page = opened(GameLetterStickFindPage.getInstance("r"));
  playUntil(() => page.nextLevel.visible);
  // The button exists only while a win's ways are offered, so it is looked up by label after the
  // win.
  tap(page.getChildByLabel("again") as View);
  expect([playing(), page.tray.currentImg?.source]).toEqual(["GameLetterStickFindPage r", "big R_png"]);
});
