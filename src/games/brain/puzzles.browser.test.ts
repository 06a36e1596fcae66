/*
 * Plays the game of pairs and the sliding picture in the opened app, with taps from a made finger
 * and a clock that moves only when told to. The app is opened once and the pages are shared
 * between the tests, so after each test they are closed and the list of sounds is emptied. A test
 * opens a page, taps and lets time pass, and then compares what is shown and heard. The waits add
 * up, so changing one shifts the moment of all that follows in the same test.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { PassLevel } from "#core/effects/PassLevel";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import { clock } from "#platform/clock";
import { NaoliMainPanel } from "#screens/homes/NaoliMainPanel";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { GamePairNaoliPage } from "./GamePairNaoliPage";
import { GamePuzzleImageNaoliPage } from "./GamePuzzleImageNaoliPage";

let pairs: GamePairNaoliPage;
let slides: GamePuzzleImageNaoliPage;

beforeAll(async () => {
  await openApp();
});
beforeEach(() => {
  pairs = GamePairNaoliPage.getInstance();
  slides = GamePuzzleImageNaoliPage.getInstance();
});
afterEach(() => {
  // Leaving a puzzle opens the main panel, so that has to be closed as well.
  for (const page of [pairs, slides, NaoliMainPanel.Ins]) page.close();
  heard.length = 0;
});

/** The cards, so that those with the same word follow one another. */
const byWord = () => [...pairs.cards.values()].sort((a, b) => a.word.localeCompare(b.word));

type Card = ReturnType<typeof byWord>[number];

/**
 * Waits after each tap until the next one counts; a card tapped sooner stays as it is.
 */
function turn(...cards: Card[]): void {
  for (const card of cards) {
    tap(card);
    clock.advance(800);
  }
}

/** Leaves the picture one slide from its end, and makes that slide. */
function solve(): void {
  // Overwrites the order in place, with only the last two pieces exchanged.
  slides.core.order.splice(0, 6, 0, 1, 2, 3, 5, 4);
  tap(slides.puzzleBox.children[4]! as typeof slides.puzzleBox);
}

test("two cards are turned at a time: equal ones leave, others are turned back", () => {
  pairs.open();
  const [a, a2, b] = byWord() as [Card, Card, Card];
  const open = () => [a, a2, b].map(({ isFaceUp }) => isFaceUp);
  tap(a);
  // This tap comes while the first card is still turning, so it does nothing: one touch is heard,
  // and b stays face down.
  tap(b);
  clock.advance(800);
  expect(heard).toEqual(["touch", a.word]);
  expect([pairs.plate.text, ...open()]).toEqual([a.word, true, false, false]);
  // The first card is already open, and tapping it again neither turns it back nor makes it the
  // second of a pair.
  turn(a, b);
  expect(open()).toEqual([true, false, true]);
  clock.advance(800);
  expect(open()).toEqual([false, false, false]);
  turn(a, a2);
  clock.advance(500);
  expect([a.zoom, a2.zoom, b.zoom, pairs.plate.text]).toEqual([0, 0, 1, "GOOD JOB"]);
});

test("five pairs lead to stars, and on to new cards", () => {
  pairs.open();
  turn(...byWord());
  // The stars aren't there yet when the last card has been turned; they come within the next 1100
  // ms.
  expect(PassLevel.Ins.parent).toBeNull();
  clock.advance(1100);
  expect(PassLevel.Ins.parent).toBe(pairs);
  expect(heard.slice(-2)).toEqual(["taibangle", "win"]);
  clock.advance(1200);
  tap(pairs.nextLevel);
  expect([pairs.currentLevel, pairs.cards.size, PassLevel.Ins.parent]).toEqual([1, 10, null]);
});

test("who has turned the last pair when time runs out has won; who hasn't begins again", () => {
  pairs.open();
  const cards = byWord();
  turn(...cards.slice(0, 9));
  // Nine turns took 9 × 800 = 7200 ms, so the last card is tapped 60,500 ms after the start, when
  // the 60 seconds are over but the loss hasn't been declared.
  clock.advance(60_500 - 9 * 800);
  turn(cards[9]!);
  clock.advance(100);
  expect([heard.includes("lose"), heard.at(-1)]).toEqual([false, "win"]);
  clock.advance(5000);
  // Waiting on shows that the time that ran out brings no second ending.
  expect(heard.filter((sound) => sound === "win")).toHaveLength(1);
  tap(pairs.nextLevel);
  clock.advance(61_100);
  expect(heard.at(-1)).toBe("lose");
  tap(pairs.restart);
  // Losing on the second level leads back to level 0, with the full time.
  expect([pairs.currentLevel, pairs.timeGroup.Time_Curent, pairs.board.visible]).toEqual([0, 60, true]);
});

test.each([
  [25, "taibangle"],
  [20, "taibangle"],
  [19, "bucuo"],
  [10, "bucuo"],
  [9, "zhengeili"],
  [1, "zhengeili"],
  [0, "taibangle"],
])("a picture that is done with %i seconds left earns %s", (left, praise) => {
  slides.open();
  // For 25 seconds left this waits 74,000 - 500 = 73,500 ms. The half second keeps the end of the
  // puzzle away from the change of a second.
  clock.advance((99 - left) * 1000 - 500);
  solve();
  clock.advance(1000);
  // The word is shown first and the stars only after it, never both at these two moments.
  expect([wordImageShowPage.Ins.IsShow, PassLevel.Ins.parent]).toEqual([true, null]);
  clock.advance(3000);
  expect([wordImageShowPage.Ins.IsShow, PassLevel.Ins.parent]).toEqual([false, slides]);
  expect(heard.slice(-2)).toEqual([praise, "win"]);
});

test("a picture that is done takes no more touches", () => {
  slides.open();
  solve();
  solve();
  // The second call mixes the order up again, and its tap is ignored, so the picture stays
  // unsolved.
  expect(slides.core.isSolved).toBe(false);
  clock.advance(4000);
  expect(heard.filter((sound) => sound === "win")).toHaveLength(1);
});

test("a lost picture comes again, the last one leads nowhere", () => {
  slides.open();
  // Kept from before the loss, to show that the same word comes after the restart.
  const [english] = slides.words;
  clock.advance(103_000);
  expect(heard.at(-1)).toBe("lose");
  tap(slides.restart);
  solve();
  clock.advance(2800);
  expect(heard.filter((sound) => sound === english)).toHaveLength(2);
  // Levels count from 0, so 1 to 19 are the other nineteen of the twenty pictures.
  for (let level = 1; level < 20; level++) {
    clock.advance(3000);
    tap(slides.nextLevel);
    expect(slides.currentLevel).toBe(level);
    solve();
    clock.advance(3000);
  }
  clock.advance(3000);
  expect([slides.nextLevel.visible, PassLevel.Ins.parent]).toEqual([false, slides]);
});

test("whoever leaves hears and sees nothing more of the page", () => {
  slides.open();
  solve();
  // Leaves between the end of the puzzle and its stars, while more is still to come.
  clock.advance(1500);
  tap(slides.closeBtn);
  heard.length = 0;
  // Longer than the 103 seconds after which an untouched picture was lost above, so a clock still
  // running would be heard.
  clock.advance(200_000);
  expect([slides, wordImageShowPage.Ins, NaoliMainPanel.Ins].map(({ IsShow }) => IsShow)).toEqual([
    false,
    false,
    true,
  ]);
  expect([heard, PassLevel.Ins.parent]).toEqual([[], null]);
});
