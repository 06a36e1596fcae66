import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

/** Grows the blackboard after a moment, then goes on. */
export function showBoard(board: View, play: Scope, then: () => void, ms = 500): void {
  board.visible = true;
  board.zoom = 0;
  play.move(board).wait(ms).to({ zoom: 1 }, 1000, ease.elasticInOut).call(then);
}
