import { ItemGrid } from "#core/tiles/ItemGrid";
import type { WordItem } from "#course/records";
import { ItemCell } from "../shared/ItemCell";

/** An item of the maths games: their texts are numbers, signs and sums. */
export class NumberCell<Item extends Pick<WordItem, "id" | "img" | "type">> extends ItemCell<Item> {
  protected override tile(item: Item): ItemGrid {
    const tile = new ItemGrid();
    tile.setData(item);
    return tile;
  }
}
