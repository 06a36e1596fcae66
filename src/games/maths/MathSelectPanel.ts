/*
 * Leaves the rounds and the rising cards to `RisingGame` and chooses only the wrong cards, which
 * `drawOthers` picks using the item asked for, all items and that item's `ifn`.
 */
import { single } from "#core/single";
import type { SignCardItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { MathSelectSkin } from "#skins/games/select";
import { drawOthers } from "../shared/distractors";
import { RisingGame } from "../shared/RisingGame";

/** Catch the sign that was named. */
export class MathSelectPanel extends Skinned(MathSelectSkin, RisingGame<SignCardItem>) {
  static get Ins(): MathSelectPanel {
    return single(MathSelectPanel);
  }

  protected override getInterference(item: SignCardItem): SignCardItem[] {
    return drawOthers(item, this._items, item.ifn);
  }
}
