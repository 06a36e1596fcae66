import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import type { Cell, Named } from "./cells";
import type { LinkCore } from "./LinkCore";

/** A finger that draws a line between two pieces of a link-up board touches both, if they can be joined. */
export function hearLines<Item extends Named>(
  core: LinkCore<Item>,
  views: ReadonlyMap<Cell<Item>, View>,
  scope: Scope,
  touched: (cell: Cell<Item>) => void,
): void {
  for (const [from, view] of views) {
    scope.touch(view, {
      end: (finger) => {
        const to = [...views.keys()].find(
          (cell) => core.join(from, cell) && views.get(cell)!.holds(finger, stage.root),
        );
        if (!to) return;
        if (core.selected !== from) touched(from);
        touched(to);
      },
    });
  }
}
