import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import type { Cell, Named } from "./cells";
import type { LinkCore } from "./LinkCore";

/**
 * Hears the touches on a link-up board. A finger that draws a line from one piece to another touches both, if they can
 * be joined; the first then takes the place of a piece chosen before, and isn't joined with that.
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
          (cell) => core.join(from, cell) && views.get(cell)!.holds(finger, stage.root),
        );
        if (!to || core.selected !== from) touched(from, to !== undefined);
        if (to) touched(to, false);
      },
    });
  }
}
