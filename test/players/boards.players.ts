/*
 * Plays the three board panels by asking their cores for a legal move and touching the matching
 * cards. None of the players takes `right`, so they only make good moves.
 */
import type { CleanPanel } from "#games/arcade/boards/CleanPanel";
import type { LinkPanel } from "#games/arcade/boards/LinkPanel";
import type { PairPanel } from "#games/arcade/boards/PairPanel";
import { stage } from "#platform/stage";
import { finger, tap } from "../finger";
import { team } from "./team";

export default team({
  CleanPanel: ({ cards, core }: CleanPanel) => {
    const [from, to] = (core.findSwap() ?? []).map((cell) => cards.get(cell)?.middleIn(stage.root));
    if (!from || !to) return;
    // The swap is a press on one card and a release on the other, with no move between.
    finger("down", from.x, from.y);
    finger("up", to.x, to.y);
  },
  LinkPanel: ({ cards, core }: LinkPanel) => {
    const pieces = core.cells.flat().filter(({ data }) => data);
    for (const one of pieces) {
      // Equal ids are not enough: the core must also find a path between the two.
      const other = pieces.find(({ data }, i) => data!.id === one.data!.id && core.getPath(one, pieces[i]!));
      if (!other) continue;
      for (const cell of [one, other]) tap(cards.get(cell)!);
      return;
    }
  },
  PairPanel: ({ cards, core }: PairPanel) => {
    const { selected } = core;
    const card = core.cells.find(
      ({ data, status }) => status === 1 && (!selected || data!.id === selected.data!.id),
    );
    if (card) tap(cards.get(card)!);
  },
});
