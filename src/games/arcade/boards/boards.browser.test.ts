/*
 * Plays the three board games on layouts written as rows of letters, one letter for each card. lay
 * starts a game and overwrites the dealt data, and the other helpers work on the shared game
 * variable, so lay has to come first in each test. Cards are addressed by number, counted from the
 * top left along the rows. The clock is moved by hand to check that moves, words and results come
 * in the right order.
 */
import { beforeAll, expect, onTestFinished, test, vi } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { GameRecord, WordItem } from "#course/records";
import type { Cell } from "#games/shared/boards/cells";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { results, start } from "#test/start";
import type { BoardGame } from "./BoardGame";
import { CleanPanel } from "./CleanPanel";
import { LinkPanel } from "./LinkPanel";
import { PairPanel } from "./PairPanel";

let game: BoardGame;

beforeAll(() => openApp());

const item = (id: string): WordItem => ({ id, img: "", sound: `${id}_mp3`, type: 1 });

/** Starts a game and lays its cards as the rows say. */
function lay(panel: BoardGame, rows: string[], fields: Partial<GameRecord> = {}): void {
  DBCenter.enter("zm");
  // Each letter becomes one item, however often it occurs.
  const ids = [...new Set(rows.join(""))];
  const size = { row: rows.length, col: rows[0]!.length };
  // The given fields come after the defaults, so a test can shorten the time.
  game = start(panel, { time: 90, ...size, ...fields, items: ids.map(item) });
  const laid = [...rows.join("")];
  // The keys of the map are the core's own cells, so this changes what the core judges. The cards
  // go on showing what was dealt.
  for (const cell of inOrder()) cell.data = item(laid.shift()!);
  // Forgets sounds from the start, so that tests see only what their moves cause.
  heard.length = 0;
}

/** Most words last longer than it takes to judge their pair. */
function speakLonger(): void {
  const load = vi.spyOn(speaker, "load").mockReturnValue({ duration: 0.9 });
  // Undone even if the test fails.
  onTestFinished(() => load.mockRestore());
}

/**
 * The map's own order won't do: CleanPanel, for one, fills it by column from the bottom.
 */
const inOrder = () => [...game.cards.keys()].sort((a, b) => a.row - b.row || a.col - b.col);
const touch = (cell: Cell<WordItem>) => tap(game.cards.get(cell)!);

/** Presses one card and lets go on another. */
function swap(from: number, to: number): void {
  const cells = inOrder();
  const [start, end] = [from, to].map((i) => game.cards.get(cells[i]!)!.middleIn(stage.root));
  finger("down", start!.x, start!.y);
  finger("up", end!.x, end!.y);
}

const shown = () =>
  inOrder()
    .map(({ data }) => data!.id)
    .join("");
const board = ["abcd", "bagh", "cdef"];

test("swapped neighbours clear what they touch; other swaps change nothing", () => {
  lay(CleanPanel.Ins, board, { score: 400 });
  clock.advance(300);
  // In turn: the same card, a card two places away, a diagonal one, and a true neighbour whose
  // swap makes no match.
  for (const [from, to] of [
    [0, 0],
    [0, 2],
    [0, 5],
    [3, 7],
  ] as const) {
    swap(from, to);
    // Long enough for the slide there and back, 200 ms each.
    clock.advance(400);
    expect(shown()).toBe(board.join(""));
  }
  expect(heard).toEqual([]);
  // Changes the first "a" with the "b" below it, so that the rows begin "bb" and "aa". Two pairs
  // are cleared, one after the other, for 4 times 10 points, and refilling brings the board back
  // to 12 cards.
  swap(0, 4);
  clock.advance(1000);
  expect(heard).toEqual(["clear_clear", "a", "clear_clear", "b"]);
  expect(CleanPanel.Ins.L_Score.CurentScore).toBe(40);
  expect(game.cards.size).toBe(12);
});

test("a board without a swap left is dealt again; the score and the clock go on", () => {
  lay(CleanPanel.Ins, board, { score: 400 });
  const { core, L_Score, L_Timer } = CleanPanel.Ins;
  for (const { data } of inOrder()) data!.sound = "";
  swap(0, 4);
  clock.advance(300);
  // While the cards settle, every cell gets a different item, so neither a group nor a useful swap
  // is left and the board has to be dealt again.
  inOrder().forEach((cell, i) => {
    cell.data = item(String(i));
  });
  clock.advance(1000);
  expect(CleanPanel.Ins.core).not.toBe(core);
  expect(CleanPanel.Ins.core.findSwap()).toBeDefined();
  // The score isn't reset, and 1300 ms of the 90 seconds have passed.
  expect([L_Score.CurentScore, L_Timer.Time_Curent]).toEqual([40, 89]);
});

// The swap is worth 40 points. A goal of 40 is secured before the words are said, but a goal of 50
// isn't.
test.each([
  [40, Result.WON],
  [50, Result.LOST],
])("time runs out while 40 points are cleared: with a goal of %i the result is %i", (score, result) => {
  lay(CleanPanel.Ins, board, { score, time: 1 });
  clock.advance(1700);
  swap(0, 4);
  clock.advance(3000);
  expect(results).toEqual([result]);
});

test("linked pieces leave the board, and no touch counts while their line is drawn; the last word is heard whole", () => {
  speakLonger();
  lay(LinkPanel.Ins, ["wzzw"]);
  const [a, b, c, d] = inOrder();
  // "z" is selected, then "w" takes over, and the other "w" completes the pair. The last two
  // touches fall into the drawing and make no sound.
  for (const piece of [b, a, d, b, c]) touch(piece!);
  expect(heard).toEqual(["touch", "touch", "touch", "w", "link_line"]);
  clock.advance(500);
  expect(results).toEqual([]);
  // The first piece has gone, so only the two "z" count. The line is done after 500 ms, but the
  // word lasts 900 ms, so the win comes between 800 and 900 ms.
  for (const piece of [a, b, c]) touch(piece!);
  clock.advance(800);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
});

test("a line that is drawn between two equal pieces links them", () => {
  lay(LinkPanel.Ins, ["abba"]);
  // The first line joins unequal pieces and does nothing. The second removes both "b", and the
  // third removes both "a" and wins.
  for (const [from, to] of [
    [0, 1],
    [1, 2],
    [0, 3],
  ] as const) {
    expect(results).toEqual([]);
    swap(from, to);
    clock.advance(1000);
  }
  expect(results).toEqual([Result.WON]);
});

test.each([
  ["links what it connects", ["aaaa"], [1, 2], "a  a"],
  ["that can't reach its end links nothing", ["axax", "xaxx", "xxxx"], [2, 5], "axaxxaxxxxxx"],
] as const)("while a piece waits for its partner, a line %s", (_, rows, [from, to], left) => {
  lay(LinkPanel.Ins, [...rows]);
  const pieces = inOrder();
  touch(pieces[0]!);
  swap(from, to);
  clock.advance(1000);
  expect(pieces.map(({ data }) => data?.id ?? " ").join("")).toBe(left);
});

test("two cards are turned at a time: equal ones leave, others are turned back", () => {
  speakLonger();
  lay(PairPanel.Ins, ["xy", "yx"]);
  const cells = inOrder();
  const turn = (...places: number[]) => {
    for (const i of places) {
      touch(cells[i]!);
      clock.advance(500);
    }
  };
  const open = () => cells.map((cell) => (game.cards.get(cell)!.cell.visible ? 1 : 0)).join("");
  // The second touch comes within the 500 ms pause and is lost.
  touch(cells[0]!);
  touch(cells[1]!);
  clock.advance(500);
  expect(open()).toBe("1000");
  // Card 0 is already open, so touching it changes nothing, and card 1 becomes the second of the
  // pair.
  turn(0, 1);
  expect(open()).toBe("1100");
  clock.advance(300);
  expect(open()).toBe("0000");
  // Both are "x", so they are hidden, while the other two remain.
  turn(0, 3);
  clock.advance(200);
  expect(cells.map((cell) => game.cards.get(cell)!.visible)).toEqual([false, true, true, false]);
  expect(results).toEqual([]);
  turn(1, 2);
  // The last word is heard whole, and once more.
  clock.advance(1250);
  // The word is said for the card and once more for the pair, 1800 ms in all. The win is still out
  // 1750 ms after the last touch and there at 1850 ms.
  expect(heard.slice(-6)).toEqual(["touch", "y", "touch", "y", "coin", "y"]);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
});
