/*
 * Shows the tens and the ones of an item in two separate places; what is asked about them and how
 * it is answered is left to ReadGame.
 */
import { single } from "#core/single";
import type { TensItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameGeshiweiSkin } from "#skins/games/numbers";
import { ReadGame } from "./ReadGame";

/** Read a number on an abacus. */
export class GameGeshiweiPanel extends Skinned(GameGeshiweiSkin, ReadGame) {
  static get Ins(): GameGeshiweiPanel {
    return single(GameGeshiweiPanel);
  }

  protected override show({ kunGun, danGun }: TensItem): void {
    this.shiwei.show(kunGun);
    this.gewei.show(danGun);
  }
}
