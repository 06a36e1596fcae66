import { LFilter } from "#core/widgets/LFilter";
import type { WordItem } from "#course/records";
import { View } from "#platform/view/View";
import type { ItemCell } from "./ItemCell";

/** An item in the middle of a surface. */
export class ItemCard<Item extends Pick<WordItem, "id" | "img" | "type"> = WordItem> extends View {
  constructor(
    readonly surface: View,
    readonly cell: ItemCell<Item>,
  ) {
    super();
    this.addChild(surface, cell.anchor());
    this.sized(surface.width, surface.height);
    cell.pin = { centerX: 0, centerY: 0 };
  }

  /** Without its colours it waits to be found. */
  set isGrey(isGrey: boolean) {
    this.filters = isGrey ? [LFilter.GreyFilter] : [];
    this.cell.alpha = isGrey ? 0.6 : 1;
  }

  get Data(): Item | undefined {
    return this.cell.Data;
  }
}
