import { GamePanduanduoshaoSkin } from "../../../resource/eui_skins/games/compare";
import { single } from "../../core/single";
import { Skinned } from "../../platform/view/Component";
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
