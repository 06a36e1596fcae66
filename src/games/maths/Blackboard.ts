import { ease } from "../../platform/ease";
import type { Scope } from "../../platform/Scope";
import type { View } from "../../platform/view/View";

/** Grows the blackboard with the solved question, then goes on. */
export function showBoard(board: View, play: Scope, then: () => void): void {
  board.visible = true;
  board.zoom = 0;
  play.move(board).wait(500).to({ zoom: 1 }, 1000, ease.elasticInOut).call(then);
}
