/*
 * Plays the English board games by reading the solution from the page's own data and touching the
 * pieces. In the tracing, linking, sliding, sticking and spelling games wrong play means doing
 * nothing; in the two whacking games it means hitting the wrong words. The sliding picture is the
 * only one that needs a search, which is run afresh for each move.
 */
import type { eSpellCell } from "#english/games/boards/eSpellCell";
import type { GameLinkPage } from "#english/games/boards/GameLinkPage";
import type { GamePuzzleImagePage } from "#english/games/boards/GamePuzzleImagePage";
import type { GamePuzzleStickPage } from "#english/games/boards/GamePuzzleStickPage";
import type { GameSpellPage } from "#english/games/boards/GameSpellPage";
import type { GameWhackPage } from "#english/games/boards/GameWhackPage";
import type { GameWhackSmashPage } from "#english/games/boards/GameWhackSmashPage";
import { SlideCore } from "#english/games/boards/SlideCore";
import type { TracePage } from "#english/games/boards/TracePage";
import { BOMB, type WhackCell } from "#english/games/boards/WhackCell";
import type { View } from "#platform/view/View";
import { carry } from "../carry";
import { tap } from "../finger";
import { writeStroke } from "../stroke";
import { team } from "./team";

export function traceSign({ card }: TracePage, right: boolean): void {
  if (right) writeStroke(card);
}

function link({ core, elementViews }: GameLinkPage, right: boolean): void {
  const views = core.prompt()?.map((cell) => elementViews.get(cell)!) ?? [];
  // Each view is checked just before its own tap, as an earlier tap may have destroyed it.
  if (right) for (const view of views) if (!view.destroyed) tap(view);
}

/** The piece that the shortest way to the picture begins with. */
function nextSlide(start: number[]): number {
  const core = new SlideCore();
  // Maps each order reached to the piece slid first on the way there. A Map's loop also visits
  // entries added while it runs, so this is both the queue and the record of what was met, and
  // shorter ways are tried before longer ones.
  const ways = new Map<string, number | undefined>([[start.join(""), undefined]]);
  for (const [order, first] of ways) {
    for (const piece of start) {
      // One core serves all trials, so its six places are set back to the order under study before
      // each slide.
      core.order.splice(0, 6, ...[...order].map(Number));
      core.slide(piece);
      // From the start there is no first piece yet, so the piece just slid counts. Later orders
      // hand on the one they inherited, even when it is 0.
      if (core.isSolved) return first ?? piece;
      if (!ways.has(core.order.join(""))) ways.set(core.order.join(""), first ?? piece);
    }
  }
  throw new Error(`No slides lead from ${start} to the picture.`);
}

function slide({ core, puzzleBox }: GamePuzzleImagePage, right: boolean): void {
  // The piece's number is also its index among the children. Once the picture is solved, the child
  // at index 5 is tapped instead.
  if (right) tap(puzzleBox.children[core.isSolved ? 5 : nextSlide(core.order)] as View);
}

/** What lies in a wrong frame goes back to the tray first. */
function stick({ stickCellArray: pieces, frames, timeGroup }: GamePuzzleStickPage, right: boolean): void {
  const loose = pieces.filter(({ status }) => !status);
  // A piece with a position but no status lies in a frame that isn't its own.
  const astray = loose.find(({ inPos }) => inPos >= 0);
  if (!right) return;
  if (astray) carry(astray, timeGroup);
  else if (loose[0]) carry(loose[0], frames[loose[0].imgNumber]!);
}

function spell({ downLetterArray, tiles }: GameSpellPage, right: boolean): void {
  // Only the first slot is served, with a tile that can still be touched and bears its letter.
  const [slot] = downLetterArray;
  const tile = (tiles.children as eSpellCell[]).find(
    ({ letter, touchable }) => touchable && letter === slot?.letter,
  );
  if (right && tile) carry(tile, slot!);
}

function hit(holes: WhackCell[], isWanted: (word: string) => boolean): void {
  // The picture counts as up when its middle, measured within the hole, is above the hole's
  // origin. One call may hit several holes.
  for (const hole of holes) if (isWanted(hole.objString) && hole.img.middleIn(hole).y < 0) tap(hole.img);
}

export default team({
  GameNumbersPage: traceSign,
  GameLinkPage: link,
  GamePuzzleImagePage: slide,
  GamePuzzleStickPage: stick,
  GameSpellPage: spell,
  GameWhackPage: ({ holeArray, plate }: GameWhackPage, right) =>
    hit(holeArray, (word) => (word === plate.text) === right),
  // Every word but the bomb is worth a hit, so wrong play strikes only bombs.
  GameWhackSmashPage: ({ holeArray }: GameWhackSmashPage, right) =>
    hit(holeArray, (word) => (word !== BOMB) === right),
});
