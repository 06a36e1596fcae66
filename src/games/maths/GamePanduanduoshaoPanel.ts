/*
 * Leaves the comparison to CompareGame and writes no result: once a question is solved, it calls
 * right() and goes on, whichever numbers were compared.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GamePanduanduoshaoSkin } from "#skins/games/compare";
import { CompareGame } from "./CompareGame";

/** Compare groups of things. */
export class GamePanduanduoshaoPanel extends Skinned(GamePanduanduoshaoSkin, CompareGame) {
  static get Ins(): GamePanduanduoshaoPanel {
    return single(GamePanduanduoshaoPanel);
  }

  protected override readonly rules = { flashFirst: true, shuffles: true };

  protected override solved(): void {
    this.right();
    this.goOn();
  }
}
