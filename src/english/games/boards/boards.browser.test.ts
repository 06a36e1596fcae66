/*
 * Plays whole board pages in the opened app, with simulated fingers and a platform clock that
 * moves only as far as a test advances it. The app is opened and the English course entered once,
 * before the tests; after each test closeAll clears the pages away. A test opens its page through
 * open(), touches views or lets the playing helpers do it, then compares the page's state with the
 * shared list of sounds heard. Since that list is emptied at opening, a test reads only what its
 * own page has sounded since.
 */
import { afterEach, expect, test, vi } from "vitest";
import { PassLevel } from "#core/effects/PassLevel";
import { DBCenter } from "#course/DBCenter";
import { isRude } from "#course/rude";
import type { ClockPage } from "#english/ClockPage";
import { eDBCenter } from "#english/eDBCenter";
import { GameDialogueStickPage } from "#english/games/dialogue/GameDialogueStickPage";
import type { ScenePage } from "#english/ScenePage";
import { clock } from "#platform/clock";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { carry } from "#test/carry";
import { finger, tap } from "#test/finger";
import { closeAll, playThrough, playUntil, scenePage } from "#test/scenes";
import { wayOf } from "#test/stroke";
import type { eSpellCell } from "./eSpellCell";
import { GameLinkPage } from "./GameLinkPage";
import { GameNumbersPage } from "./GameNumbersPage";
import { GamePairPage } from "./GamePairPage";
import { GamePuzzleImagePage } from "./GamePuzzleImagePage";
import { GamePuzzleStickPage } from "./GamePuzzleStickPage";
import { GameSpellPage } from "./GameSpellPage";
import { GameWhackPage } from "./GameWhackPage";
import { GameWhackSmashPage } from "./GameWhackSmashPage";
import { gameStickPage } from "./gameStickPage";
import { BOMB } from "./WhackCell";

await openApp();
DBCenter.enter("en");
afterEach(closeAll);

function open<P extends ScenePage>(page: P): P {
  page.open();
  // Emptied in place: the list belongs to the test helper, and a new array here wouldn't be the
  // one it fills.
  heard.length = 0;
  return page;
}

/** Carries a view to a place so far beside the middle of another. */
function carryBeside(view: View, to: View, by: number): void {
  // Both middles are taken before the first touch, as the touch itself may move the view. They are
  // in the stage root's units, in which the finger is placed.
  const [from, end] = [view.middleIn(stage.root), to.middleIn(stage.root)];
  finger("down", from.x, from.y);
  // The offset counts for both axes: -40 lets go 40 units left of and 40 above the target's
  // middle.
  for (const phase of ["move", "up"] as const) finger(phase, end.x + by, end.y + by);
  clock.advance(700);
}

test("the numbers come in their chain, and the lesson counts with the step to the last", () => {
  const progress = eDBCenter.ins;
  // Subject 302 starts at 0, so any count found there later comes from this run.
  progress.currentLessonId = 301;
  progress.lessonSubjects[302] = 0;
  open(GameNumbersPage.getInstance());
  const met = new Set<string>();
  playThrough(() => {
    const page = scenePage();
    // The callback runs many times per page; the set keeps each name once, in the order of first
    // meeting. The mark shows whether the lesson had counted by then: a lone "ten!" at the end
    // means that it counted before ten was first seen, and on none of the earlier pages.
    if (page) met.add(page.objType + (progress.lessonSubjects[302] ? "!" : ""));
    return !page;
  });
  expect([...met].join(" ")).toBe("one four two five seven three six nine eight ten!");
});

test("colour runs back from a lifted finger; a number that is lost is named, and only closing is left", () => {
  const page = open(GameNumbersPage.getInstance());
  // Only the first two points of the way are read, and the x of the first serves for both: the
  // finger goes straight down and lifts halfway.
  const [[x, top], [, bottom]] = wayOf(page.card) as [[number, number], [number, number]];
  // A function, so that the height is measured anew at each call: over 100 at the lift, 0 after
  // 300 ms.
  const coloured = () => page.card.step!.fill.draw.getLocalBounds().height;
  finger("down", x, top);
  for (const phase of ["move", "up"] as const) finger(phase, x, (top + bottom) / 2);
  expect(coloured()).toBeGreaterThan(100);
  clock.advance(300);
  expect(coloured()).toBe(0);
  const shown = () => [page.timeGroup.visible, page.card.step!.Img_Finger.visible];
  expect(shown()).toEqual([true, true]);
  clock.advance(100_000);
  expect(shown()).toEqual([false, false]);
  clock.advance(10_000);
  expect(heard.filter((sound) => /^(one|一|win|lose)$/.test(sound))).toEqual(["one", "一", "one", "lose"]);
  expect([page.restart.visible, page.nextLevel.visible]).toEqual([false, false]);
});

test("the second card of a wrong pair lies still, face up, before both turn back", () => {
  const cards = [...open(GamePairPage.getInstance()).cards.values()];
  // The first card with another word than card 0, so the pair is wrong however the cards were
  // dealt.
  const second = cards.find(({ word }) => word !== cards[0]!.word)!;
  tap(cards[0]!);
  clock.advance(1000);
  tap(second);
  // The looks fall 620, 780 and 1500 ms after the second tap, with a further tap halfway to each,
  // at 310, 700 and 1140 ms. A scaleX of 1 means that the card isn't in the middle of a turn: it
  // lies flat face up at the first two looks and flat on its face at the third.
  const seen = [620, 160, 720].map((ms) => {
    clock.advance(ms / 2);
    // It takes no touch until its back shows.
    tap(second);
    clock.advance(ms / 2);
    return [second.isFaceUp, second.scaleX];
  });
  expect(seen).toEqual([
    [true, 1],
    [true, 1],
    [false, 1],
  ]);
});

test("link-up waits for its tiles, and a third touch doesn't change the pair that goes", () => {
  const page = open(GameLinkPage.getInstance("animal"));
  const pair = page.core.prompt()!;
  const third = [...page.elementViews.keys()].find((cell) => !pair.includes(cell))!;
  clock.advance(3100);
  // After 3.1 s a touch is still without effect: no sound comes of it. The next 1.1 s bring the
  // time to 4.2 s, which the other link-up tests wait in one go.
  tap([...page.elementViews.values()].at(-1)!);
  expect([heard, page.timeGroup.Time_Curent]).toEqual([[], 99]);
  clock.advance(1100);
  for (const cell of [...pair, third]) tap(page.elementViews.get(cell)!);
  clock.advance(900);
  // A cell that is cleared stays in the map as a key and only loses its data, so the empty keys
  // are exactly the pair.
  expect([...page.elementViews.keys()].filter(({ data }) => !data)).toEqual(pair);
  expect([page.tiles.children.length, page.timeGroup.Time_Curent]).toEqual([34, 98]);
});

test("link-up's clock and its last word go with the level, before the stars come", () => {
  const page = open(GameLinkPage.getInstance("animal"));
  const parts = () => [page.timeGroup.visible, page.plate.visible, PassLevel.Ins.parent !== null];
  // The plate must have been seen first, or finding it hidden later would prove nothing.
  playUntil(() => page.plate.visible);
  playUntil(() => !page.timeGroup.visible, false);
  expect(parts()).toEqual([false, false, false]);
});

test("a line that is drawn between two equal pictures joins them; one to another picture leaves the first picked", () => {
  const { core, elementViews } = open(GameLinkPage.getInstance("animal"));
  const [from, to] = core.prompt()!;
  const other = [...elementViews.keys()].find(({ data }) => data!.id !== from!.data!.id);
  clock.advance(4200);
  // The wrong target comes first: `from` must still be selected after it. The second line then
  // ends at the true partner, which clears both cells and the selection.
  for (const end of [other, to]) {
    carryBeside(elementViews.get(from!)!, elementViews.get(end!)!, 0);
    expect(core.selected).toBe(end === to ? undefined : from);
  }
  expect([from!.data, to!.data]).toEqual([undefined, undefined]);
});

test("a line joins what it connects, also while another picture waits for its partner", () => {
  const { core, elementViews } = open(GameLinkPage.getInstance("animal"));
  const tiles = [...elementViews.keys()];
  const partners = (tile: (typeof tiles)[0]) => tiles.filter((other) => core.join(tile, other));
  // A tile with at least two partners is needed: one is tapped and left waiting, the other is
  // where the line ends.
  const from = tiles.find((tile) => partners(tile).length > 1)!;
  const [waiting, to] = partners(from);
  clock.advance(4200);
  tap(elementViews.get(waiting!)!);
  carryBeside(elementViews.get(from)!, elementViews.get(to!)!, 0);
  clock.advance(300);
  // Both sides are filtered from the same list, so they agree in order whichever end the line
  // began at.
  expect(tiles.filter(({ data }) => !data)).toEqual(tiles.filter((tile) => tile === from || tile === to));
});

test("a piece that is drawn into the gap goes there and stays; the last one solves the puzzle", () => {
  const { core, puzzleBox } = open(GamePuzzleImagePage.getInstance("food"));
  const [, , , , piece, gap] = puzzleBox.children as View[];
  // Rewritten in place to one move from the end: exchanging the last two turns 0 1 2 3 5 4 into 0
  // 1 2 3 4 5. The tap on the gap that follows must not get in the way of that move.
  core.order.splice(0, 6, 0, 1, 2, 3, 5, 4);
  tap(gap!);
  carryBeside(piece!, gap!, 0);
  expect(core.isSolved).toBe(true);
  clock.advance(3000);
  expect(heard).toContain("hamburger");
});

test.each<[string, (page: GamePuzzleImagePage) => View]>([
  ["the small picture", ({ model }) => model],
  ["a piece beside the gap", ({ puzzleBox }) => puzzleBox.children[4] as View],
])("a picture that was dealt in order is solved by a touch on %s", (_, touched) => {
  const page = open(GamePuzzleImagePage.getInstance("food"));
  // Sorts in place without a move, so the page hasn't yet had occasion to notice that the picture
  // is whole. The default sort compares as text, which is right for the single digits 0 to 5.
  page.core.order.sort();
  tap(touched(page));
  clock.advance(3000);
  expect(heard).toContain("hamburger");
});

test("a piece goes to the free frame that it covers most; a wrong one blocks it until it is taken out", () => {
  const { frames, stickCellArray } = open(GamePuzzleStickPage.getInstance("park"));
  const [wrong, right] = [0, 4].map((i) => stickCellArray.find(({ imgNumber }) => imgNumber === i)!);
  // Piece 0 is let go off centre and still lands in frame 4. Piece 4 then hits that frame exactly
  // and is turned away, with inPos -1, because the frame is taken.
  carryBeside(wrong!, frames[4]!, -40);
  carryBeside(right!, frames[4]!, 0);
  expect([wrong!.inPos, right!.inPos]).toEqual([4, -1]);
  tap(wrong!);
  clock.advance(400);
  carryBeside(right!, frames[4]!, 30);
  // The tap has sent the wrong piece back to its starting x, and the right one now counts although
  // it was dropped 30 units off.
  expect([wrong!.inPos, wrong!.x, right!.status]).toEqual([-1, wrong!.originX, true]);
});

test("the last piece, placed as the clock shows 0, wins once", () => {
  const page = open(GamePuzzleStickPage.getInstance("farm"));
  // Half a second short of the 100 s after which the next test takes the time to be up.
  clock.advance(99_500);
  for (const piece of page.stickCellArray) carry(piece, page.frames[piece.imgNumber]!);
  clock.advance(10_000);
  expect(heard.filter((sound) => /^(win|lose)$/.test(sound))).toEqual(["win"]);
});

test("what isn't placed when the time is up can still be, but wins nothing", () => {
  const { stickCellArray, frames } = open(GamePuzzleStickPage.getInstance("farm"));
  clock.advance(100_500);
  for (const piece of stickCellArray) carry(piece, frames[piece.imgNumber]!);
  expect(stickCellArray.every(({ status }) => status)).toBe(true);
  // The second half needs a page of its own. Opening it empties the sounds, so the single "lose"
  // at the end is the spelling page's.
  closeAll();

  const page = open(GameSpellPage.getInstance("park"));
  clock.advance(100_500);
  // The tiles are copied before the loop, which may change the group. A filled slot leaves
  // downLetterArray, so a letter that occurs twice finds its second slot the next time.
  for (const tile of [...page.tiles.children] as eSpellCell[])
    carry(tile, page.downLetterArray.find(({ letter }) => letter === tile.letter)!);
  expect(page.downLetterArray).toEqual([]);
  clock.advance(5000);
  expect(heard.filter((sound) => /^(win|lose)$/.test(sound))).toEqual(["lose"]);
});

// The table holds functions, so each page is fetched inside its own test and not while the table
// is read.
test.each<[string, () => ClockPage]>([
  ["silhouette", () => gameStickPage.getInstance()],
  ["fruit of the stall", () => GameDialogueStickPage.getInstance()],
  ["pair", () => GamePairPage.getInstance()],
  ["piece", () => GamePuzzleStickPage.getInstance("farm")],
])("the clock runs on for a second after the last %s, and then makes the stars", (_, build) => {
  const page = open(build());
  // This file doesn't take the spy off between tests, so the calls of the previous row must be
  // cleared: the loop below counts them from 0.
  const stars = vi.spyOn(PassLevel.Ins, "play").mockClear();
  for (const [i, seconds] of [20, 10, 1].entries()) {
    page.goLevel();
    playUntil(() => {
      // The cast reaches a protected scope. It is read anew each time because goLevel may replace
      // it.
      const { play } = page as unknown as { play: Scope };
      // Set again at every step while play lasts, so the last item is placed with exactly this
      // many seconds left, however long the playing took.
      if (!play.ended) page.timeGroup.Time_Curent = seconds;
      return stars.mock.calls.length > i;
    });
  }
  // 20 seconds left earn 2 stars and 10 earn 1. With 1 left, the second that runs on uses up the
  // clock, and 3 are expected.
  expect(stars.mock.calls.map(([earned]) => earned)).toEqual([2, 1, 3]);
});

test("a letter fits any slot of its own and no other; a lost word comes again", () => {
  const page = open(GameSpellPage.getInstance("fruit"));
  page.currentLevel = page.words.indexOf("apple");
  page.goLevel();
  // A copy, since filled slots leave the page's own list. In "apple" index 4 is the e, which
  // refuses the p, and index 2 is the second p, which takes it.
  const slots = [...page.downLetterArray];
  const p = (page.tiles.children as eSpellCell[]).find(({ letter }) => letter === "p")!;
  const home = [p.x, p.y];
  carryBeside(p, slots[4]!, 0);
  expect([[p.x, p.y], heard]).toEqual([home, ["p"]]);
  carryBeside(p, slots[2]!, 20);
  expect([page.downLetterArray, heard.at(-1)]).toEqual([slots.filter((_, i) => i !== 2), "goodjob"]);
  clock.advance(102_000);
  tap(page.restart);
  expect(page.downLetterArray.map(({ letter }) => letter).join("")).toBe("apple");
});

test("the letters of a pear never lie as another word that a child shouldn't read", () => {
  const page = open(GameSpellPage.getInstance("fruit"));
  page.currentLevel = page.words.indexOf("pear");
  // The deal is random, so one wouldn't tell much. Four different letters have 24 orders; if all
  // are equally likely, a given one stays away from 100 deals about once in 70 runs.
  for (let deal = 0; deal < 100; deal++) {
    page.goLevel();
    expect(isRude((page.tiles.children as eSpellCell[]).map(({ letter }) => letter).join(""))).toBe(false);
  }
});

test("a wrong hit costs a heart also after the right one; the level ends when the last wave has sunk", () => {
  const page = open(GameWhackPage.getInstance("numbers"));
  const times = (name: string) => heard.filter((sound) => sound === name).length;
  playUntil(() => times("goodjob") === 4);
  playUntil(() => times("fail") === 1, false);
  // Longer than the 3000 + 500 = 3500 ms that a plain WhackCell needs to rise and sink, so the
  // second miss isn't made on the same showing as the first.
  clock.advance(4500);
  playUntil(() => times("fail") === 2, false);
  clock.advance(6000);
  expect([page.hearts.CurentBlood, heard.at(-1)]).toEqual([1, "win"]);
});

test("bombs take no more points than there are", () => {
  const page = open(GameWhackSmashPage.getInstance("farm"));
  clock.advance(1400);
  const [picture] = page.holeArray.filter(({ objString }) => objString !== BOMB);
  // Two taps but 10 points: a cell stops listening at its first hit.
  for (let i = 0; i < 2; i++) tap(picture!.img);
  expect(page.scoreGroup.CurentScore).toBe(10);
  // A bomb's img is hidden, but it sits at the same point as the bomb, and the touch is taken by
  // the content around both.
  for (const { objString, img } of page.holeArray) if (objString === BOMB) tap(img);
  expect(page.scoreGroup.CurentScore).toBe(0);
});
