import { single } from "#core/single";
import type { TensItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameShugunSkin } from "#skins/games/numbers";
import { ReadGame } from "./ReadGame";

/** Read a number shown as bundles of ten rods and single ones. */
export class GameShugunPanel extends Skinned(GameShugunSkin, ReadGame) {
  static get Ins(): GameShugunPanel {
    return single(GameShugunPanel);
  }

  protected override show({ kunGun, danGun }: TensItem): void {
    this.kunGun.show(kunGun);
    this.danGun.show(danGun);
    this.shelf.layout();
  }
}
