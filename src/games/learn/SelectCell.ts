import type { WordItem } from "#course/records";
import type { View } from "#platform/view/View";
import { ItemCell } from "../shared/ItemCell";

/** An item on a surface that rises and sinks with it. */
export class SelectCell extends ItemCell {
  constructor(readonly surface: View) {
    super(surface.width, 150, 160);
    this.addChild(surface);
  }

  override setData(item: WordItem): void {
    this.surface.removeFromParent();
    super.setData(item);
    this.addChildAt(this.surface, 0);
  }
}
