import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import type { Cell, Named } from "./cells";
import type { LinkCore } from "./LinkCore";

/**
 * Hears the touches on a link-up board. A finger that draws a line from one piece to an equal one touches both, or only
 * the first if they can't be joined; that takes the place of a piece chosen before, and isn't joined with it.
 */
export function hearLines<Item extends Named>(
  core: LinkCore<Item>,
  views: ReadonlyMap<Cell<Item>, View>,
  scope: Scope,
  touched: (cell: Cell<Item>, startsLine: boolean) => void,
): void {
  for (const [from, view] of views) {
    scope.touch(view, {
      end: (finger) => {
        const to = [...views.keys()].find(
          (cell) => core.isPair(from, cell) && views.get(cell)!.holds(finger, stage.root),
        );
        const joins = to && core.join(from, to);
        if (!joins || core.selected !== from) touched(from, to !== undefined);
        if (joins) touched(to, false);
      },
    });
  }
}
