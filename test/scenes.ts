import { UIManager } from "#core/UIManager";
import { ClassPage } from "#english/ClassPage";
import { ScenePage } from "#english/ScenePage";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";
import { finger, tap, tapAt } from "./finger";
import { players } from "./players";

const MOVE_MS = 200;
/** Longer than any lesson takes a player who never hesitates. */
const MOST_MS = 1_500_000;

/** The game of the scene course that is on. */
export const scenePage = () => UIManager.uiLayer.children.find((one) => one instanceof ScenePage);

/** A moment passes, and the player of the game that is on makes a move. */
export function move(right: boolean): void {
  clock.advance(MOVE_MS);
  const page = scenePage();
  if (page) players[page.constructor.name]!(page, right);
}

export function playUntil(isSo: () => boolean, right = true): void {
  for (let ms = 0; !isSo(); ms += MOVE_MS) {
    if (ms > MOST_MS) throw new Error(`Stuck in ${scenePage()?.constructor.name}.`);
    move(right);
  }
}

export function playFor(ms: number, right = true): void {
  const end = clock.now + ms;
  playUntil(() => clock.now >= end, right);
}

/** Wins level after level and takes each way on, until no game is on, or until that is so. */
export function playThrough(isDone = () => !scenePage()): void {
  playUntil(() => {
    const page = scenePage();
    if (page instanceof ClassPage) {
      const way = [page.nextLevel, page.finishBtn].find(({ visible }) => visible);
      if (way) tap(way);
      else if (page.restart.visible) throw new Error(`Level ${page.currentLevel + 1} was lost.`);
    }
    return isDone();
  });
}

/** Drags a row, stroke by stroke, until that part of it is in the middle, or as near to it as it gets. */
export function scrollTo(part: View, row: Scroller): void {
  const { x, y } = row.middleIn(stage.root);
  for (let before = Number.NaN; before !== row.scrollX; clock.advance(100)) {
    before = row.scrollX;
    const by = Math.max(-500, Math.min(500, x - part.middleIn(stage.root).x));
    if (Math.abs(by) < 50) return;
    finger("down", x, y);
    finger("move", x + by, y);
    // The finger rests before it is lifted, so that nothing glides on.
    clock.advance(150);
    finger("up", x + by, y);
  }
}

export function closeAll(): void {
  scenePage()?.discard();
  for (const screen of [...UIManager.uiLayer.children]) (screen as unknown as { close(): void }).close();
  // The next test's first tap is not the second half of this one's last.
  tapAt(-1000, -1000);
}
