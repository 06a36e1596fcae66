/*
 * Plays the match game in the opened app, with a finger on the stage and a clock that the tests
 * move on by hand. Tests lay known letters over the dealt cards, pull one, let some time pass, and
 * then compare the board, the score, the time left and the sounds that were heard. Two equal
 * neighbours already make a line, and each picture in a line brings ten points.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PassLevel } from "#core/effects/PassLevel";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { GameCleanNaoliPage } from "#games/brain/GameCleanNaoliPage";
import { chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { NaoliMainPanel } from "#screens/homes/NaoliMainPanel";
import { LoadingClass } from "#screens/LoadingClass";
import { heard, openApp } from "#test/app";
import { standIns } from "#test/elsewhere";
import { finger, tap } from "#test/finger";

await openApp();

let page: GameCleanNaoliPage;

beforeEach(() => {
  // Set before the page deals its board: the pictures that fill the gaps are drawn too, and other
  // draws could make further lines and change the scores.
  chance.random = seeded(2);
  page = GameCleanNaoliPage.getInstance();
  page.open();
});
afterEach(() => page.close());

/** Lays the cards as the rows say, with these letters for words. */
function lay(...rows: string[]): void {
  for (const [cell, card] of page.cards) {
    const id = rows[cell.row]![cell.col]!;
    // Cell and card both carry the word, so both are changed, or the two would disagree.
    cell.data = { id };
    Object.assign(card, { word: id });
  }
  // The shared array is emptied in place, so that a test compares just the sounds that follow.
  heard.length = 0;
}

const cardAt = (row: number, col: number) => page.cards.get(page.core.cells[row]![col]!)!;
const shown = () => page.core.cells.map((row) => row.map(({ data }) => data?.id ?? ".").join(""));

/** Pulls a card so many cards to the right and down, and lifts the finger. */
function pull(row: number, col: number, right: number, down: number): void {
  const { x, y } = cardAt(row, col).middleIn(stage.root);
  finger("down", x, y);
  finger("move", x + right * 100, y + down * 100);
  finger("up", x + right * 100, y + down * 100);
}

const rows = ["abcd", "efgh", "ijkl", "mnon"];

test("a touched picture says its word; a pull that makes no line changes nothing", () => {
  lay(...rows);
  tap(cardAt(1, 1));
  expect([heard, page.plate.text]).toEqual([["f"], "f"]);
  // To the right this would give "bacd", which holds no line; to the left there is no neighbour.
  pull(0, 0, 1, 0);
  pull(0, 0, -1, 0);
  clock.advance(3000);
  expect(shown()).toEqual(rows);
});

test("a pull that makes two lines clears first that of the pulled picture", () => {
  lay("abcd", "efgh", "inpl", "mpno");
  pull(2, 1, 0, 1);
  // n and p have changed places in column 1, which gives pp in row 2 and nn in row 3.
  expect(shown().slice(2)).toEqual(["ippl", "mnno"]);
  clock.advance(500);
  expect(page.L_Score.CurentScore).toBe(20);
  clock.advance(1000);
  expect(page.L_Score.CurentScore).toBe(40);
  // No picture takes a touch until the board is full again.
  tap(cardAt(3, 0));
  clock.advance(2000);
  expect(heard).toEqual(["coin", "n", "coin", "p", "fall"]);
  // Columns 1 and 2 lost their two lowest pictures, so b, f and c, g came down two rows.
  expect(shown().slice(2)).toEqual(["ibcl", "mfgo"]);
  tap(cardAt(3, 0));
  expect(heard.at(-1)).toBe("m");
});

test("three in a line give ten more seconds; what falls into line vanishes too", () => {
  lay("abcd", "efgh", "qxlk", "xzxl");
  // The x comes down between two others: three pictures bring 30 points, and 90 seconds become
  // 100.
  pull(2, 1, 0, 1);
  clock.advance(500);
  expect([page.L_Score.CurentScore, page.timeGroup.Time_Curent]).toEqual([30, 100]);
  clock.advance(2000);
  // Three columns drop by one row, which leaves "qzll" at the bottom; its ll adds 20.
  expect([page.L_Score.CurentScore, page.timeGroup.Time_Curent]).toEqual([50, 98]);
  clock.advance(3000);
  expect(shown().slice(2)).toEqual(["efch", "qzgk"]);
  expect(page.cards.size).toBe(16);
});

test("a fallen picture that has gone with one line counts again in the next", () => {
  // The pull clears the two z below the second column's a's, which fall into an L with the third column's.
  lay("badc", "eagh", "iazl", "mzkn");
  // The z's bring 20, then each arm of the L another 20, as the corner picture counts in both.
  pull(2, 2, -1, 0);
  clock.advance(8000);
  expect(page.L_Score.CurentScore).toBe(60);
});

test("more time doesn't hold up the second that is running", () => {
  lay("abcd", "efgh", "qxlk", "xzxl");
  pull(2, 1, 0, 1);
  clock.advance(1000);
  // Had the added time started the second anew, this would still be 100.
  expect(page.timeGroup.Time_Curent).toBe(99);
});

test("once time has run out nothing is swapped", () => {
  lay("abcd", "efgh", "inpl", "mpno");
  clock.advance(91_100);
  pull(2, 1, 0, 1);
  clock.advance(1000);
  expect([shown()[3], page.L_Score.CurentScore]).toEqual(["mpno", 0]);
});

test("the goal ends a board at the next second; after the last one only the close button is left", () => {
  // The last but one, so the loop's second round meets the last.
  page.currentLevel = 28;
  for (const isLast of [false, true]) {
    page.L_Score.CurentScore = page.L_Score.MaxScore;
    clock.advance(3000);
    expect(PassLevel.Ins.parent).toBe(page);
    clock.advance(1300);
    expect([page.nextLevel.visible, page.restart.visible]).toEqual([!isLast, false]);
    if (isLast) break;
    tap(page.nextLevel);
    expect([page.L_Score.MaxScore, page.timeGroup.Time_Curent, PassLevel.Ins.parent]).toEqual([
      500,
      90,
      null,
    ]);
  }
});

test("when time runs out the same board can be tried again", () => {
  page.currentLevel = 2;
  page.goLevel();
  clock.advance(93_100);
  expect(page.restart.visible).toBe(true);
  tap(page.restart);
  expect([page.currentLevel, page.L_Score.CurentScore, page.timeGroup.Time_Curent]).toEqual([2, 0, 90]);
  expect(page.cards.size).toBe(16);
});

test("the close button leads home, and nothing of the game is left", () => {
  const { NaoliMainPanel } = standIns("NaoliMainPanel");
  lay("abcd", "efgh", "inpl", "mpno");
  pull(2, 1, 0, 1);
  // The board isn't full again yet, so sounds would still follow if closing didn't stop them.
  clock.advance(600);
  tap(page.closeBtn);
  heard.length = 0;
  clock.advance(5000);
  expect([NaoliMainPanel.IsShow, page.IsShow, heard]).toEqual([true, false, []]);
});

test("the home of brain training leads here, behind the game's title", async () => {
  // It was opened before the test, and would pass the check below without being led to.
  page.close();
  DBCenter.enter("nl");
  LessonManager.classInit();
  const home = NaoliMainPanel.Ins;
  const title = LoadingClass.Ins;
  home.open();
  tap(home.xiaoxiaoleBtn);
  expect([title.IsShow, title.className.text]).toEqual([true, "益智消消乐"]);
  // Loading may need real waiting too, so each try moves the clock on again.
  await vi.waitFor(() => {
    clock.advance(3000);
    expect(page.IsShow).toBe(true);
  });
  expect([title.IsShow, home.IsShow]).toEqual([false, false]);
});
