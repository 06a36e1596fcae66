import { SoundManager } from "#core/SoundManager";
import type { WordItem } from "#course/records";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { CLOSED, EggCellSkin } from "#skins/games/eggCell";

const OPEN = -145;

/** An egg with an item in it, which it shows for a moment when it is opened. */
export class EggCell extends Skinned(EggCellSkin, Component) {
  get Data(): WordItem | undefined {
    return this.GP_Content.Data;
  }

  setData(item: WordItem): void {
    this.GP_Content.setData(item);
    this.Img_Egg.y = CLOSED;
  }

  openEgg(scope: Scope, then: () => void): void {
    SoundManager.playEffect("huaOpen_mp3");
    scope
      .move(this.Img_Egg)
      .to({ y: OPEN }, 500, ease.sineOut)
      .wait(500)
      .to({ y: CLOSED }, 500, ease.sineIn)
      .call(then);
  }
}
