import type { Scope } from "#platform/Scope";
import type { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";

/** How far outside the window a tile still shows. */
const MARGIN = 150;

/** Draws of many tiles only those in the window, or about to come in, for as long as the scope lasts. */
export function showNearby(window: Scroller, tiles: readonly View[], scope: Scope): void {
  const isNear = (at: number, from: number, length: number) =>
    at > from - MARGIN && at < from + length + MARGIN;
  const update = () => {
    const { scrollX, scrollY, width, height } = window;
    for (const tile of tiles) {
      tile.visible = isNear(tile.x, scrollX, width) && isNear(tile.y, scrollY, height);
    }
  };
  update();
  scope.frame(update);
}
