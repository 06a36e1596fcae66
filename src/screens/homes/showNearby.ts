import type { Scope } from "#platform/Scope";
import type { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";

/** How far outside the window a tile is still there. */
const MARGIN = 150;

/** Keeps of many tiles only those on the stage that are in the window, or about to come in, while the scope lasts. */
export function showNearby(window: Scroller, tiles: readonly View[], scope: Scope): void {
  const { content } = window;
  // Whoever comes back takes its old place among the others.
  if (!content.sortableChildren)
    content.children.forEach((part, i) => {
      part.zIndex = i;
    });
  const isNear = (at: number, from: number, length: number) =>
    at > from - MARGIN && at < from + length + MARGIN;
  const update = () => {
    const { scrollX, scrollY, width, height } = window;
    for (const tile of tiles) {
      const isHere = isNear(tile.x, scrollX, width) && isNear(tile.y, scrollY, height);
      if (!isHere) tile.removeFromParent();
      else if (!tile.parent) content.addChild(tile);
    }
  };
  update();
  scope.frame(update);
}
