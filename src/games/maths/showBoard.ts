import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { showDuring } from "../shared/motions";

/** Grows the blackboard after a moment, then goes on. It is gone when the scope ends. */
export function showBoard(board: View, play: Scope, then: () => void, ms = 500): void {
  showDuring(play, board);
  board.zoom = 0;
  play.move(board).wait(ms).to({ zoom: 1 }, 1000, ease.elasticInOut).call(then);
}
