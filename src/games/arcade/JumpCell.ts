import type { WordItem } from "#course/records";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { JumpCellSkin } from "#skins/games/jumpCell";
import type { JumpPlace } from "../shared/JumpCore";

/** A place of the track. */
export class JumpCell extends Skinned(JumpCellSkin, Component) {
  static readonly WIDTH = 200;

  readonly IsShow: boolean;
  /** What is still to be collected here. */
  Data?: WordItem;

  constructor({ isFirm, item }: JumpPlace<WordItem>) {
    super();
    this.IsShow = isFirm;
    this.Data = item;
    this.Img_bg.visible = isFirm;
    this.GP_Content.visible = item !== undefined;
    if (item) this.GP_Content.cell.setData(item);
  }

  /** The item goes up, to be seen while it is named. */
  getEffect(scope: Scope): void {
    this.Data = undefined;
    scope
      .move(this.GP_Content)
      .to({ y: this.GP_Content.y - 170, zoom: 1.2 }, 300, ease.backOut)
      .wait(500)
      .to({ zoom: 0 }, 200);
  }
}
