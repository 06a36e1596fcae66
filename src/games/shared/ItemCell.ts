import type { GlyphRow } from "#core/tiles/GlyphRow";
import { PyGrid } from "#core/tiles/PyGrid";
import type { WordItem } from "#course/records";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

type Shown = Pick<WordItem, "id" | "img" | "type">;

/** An item on something to touch, to shoot at or to catch: its picture, or its text. */
export class ItemCell<Item extends Shown = WordItem> extends View {
  Data?: Item;

  /** The sides of the cell, and of the boxes that a picture and a text are fitted into. */
  constructor(
    readonly size: number,
    readonly pictureSize = size,
    readonly textSize = size,
  ) {
    super();
    this.sized(size);
  }

  setData(item: Item): void {
    this.Data = item;
    this.destroyChildren();
    if (item.img && item.type === 0) {
      const picture = new Picture(item.img).fit(this.pictureSize);
      picture.pin = { centerX: 0, centerY: 0 };
      this.addChild(picture);
      this.layout();
    } else if (item.type > 0) {
      const tile = this.tile(item);
      this.addChild(tile);
      tile.setSize(this.textSize, this.textSize);
    }
  }

  protected tile(item: Item): GlyphRow {
    const tile = new PyGrid();
    tile.setData(item, item.id, item.type);
    return tile;
  }
}
