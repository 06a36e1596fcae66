/*
 * Plays the brain games, each of which first shows a start group. While that is visible a call
 * only taps it, so the answer comes with a later call, and some games also wait for the group that
 * takes answers.
 */
import type { GameAppearPanel } from "#games/brain/GameAppearPanel";
import type { GameBackPanel } from "#games/brain/GameBackPanel";
import type { GameRoutePanel } from "#games/brain/GameRoutePanel";
import type { GameShanjiPanel } from "#games/brain/GameShanjiPanel";
import type { GameShuyishunaoliPanel } from "#games/brain/GameShuyishunaoliPanel";
import type { GameShuzishunxuPanel } from "#games/brain/GameShuzishunxuPanel";
import { findPaths } from "#games/brain/routes";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { finger, tap } from "../finger";
import { team } from "./team";

export default team({
  GameShuzishunxuPanel: ({ startGroup, cells, currentNumber }: GameShuzishunxuPanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else tap(right ? (cells[currentNumber - 1] ?? cells[0]!) : cells.at(-1)!);
  },
  GameShanjiPanel: ({ startGroup, shangGroup, cells }: GameShanjiPanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else if (shangGroup.visible) tap(right ? cells.at(-1)! : cells[0]!);
  },
  GameAppearPanel: ({ startGroup, xiaGroup, cards, words, seen }: GameAppearPanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else if (xiaGroup.visible) {
      // Keeps the cards whose word was seen, or for wrong play those whose word wasn't, and taps
      // them all in one call.
      const some = cards.filter((_, i) => seen.includes(words[i]!) === right);
      // All six may be right.
      for (const card of some.length > 0 ? some : cards) tap(card);
    }
  },
  // It plays a whole trial at once: a level has more than thirty.
  GameBackPanel: ({ startGroup, core, wzBtn, wtBtn }: GameBackPanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else {
      // Right play presses on a repeat and stays still without one; wrong play does the reverse.
      // Place and picture are judged apart, so one trial may take both taps.
      if (core.isRepeated("cell") === right) tap(wzBtn);
      if (core.isRepeated("picture") === right) tap(wtBtn);
      clock.advance(2800);
    }
  },
  GameRoutePanel: ({ startGroup, shangGroup, route, cells }: GameRoutePanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else if (shangGroup.visible && route.cells.length === 0) {
      const { ends, bombs } = route.board;
      // Right play needs a path without bombs, and wrong play one that crosses at least one.
      const path = findPaths(...ends).find((way) => way.some((cell) => bombs.includes(cell)) !== right)!;
      const places = path.map((cell) => cells[cell]!.middleIn(stage.root));
      // The whole path is one stroke: down on the first cell, a move to each later one, and up on
      // the last.
      places.forEach(({ x, y }, i) => {
        finger(i === 0 ? "down" : "move", x, y);
      });
      finger("up", places.at(-1)!.x, places.at(-1)!.y);
    }
  },
  GameShuyishunaoliPanel: ({ startGroup, choose, crowd }: GameShuyishunaoliPanel, right) => {
    if (startGroup.visible) tap(startGroup);
    else tap(choose.find(({ value }) => (value === crowd!.answer) === right) ?? choose[0]!);
  },
});
