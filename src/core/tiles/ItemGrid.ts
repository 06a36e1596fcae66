import { digitName } from "#course/glyphs";
import { GlyphRow } from "./GlyphRow";

/** A number or a short sum. */
export class ItemGrid extends GlyphRow {
  /** `type` is the style of the numerals, 1 to 5. */
  setData({ id, type }: { id: string | number; type: number }): void {
    this.showPictures([...String(id)].map((char) => digitName(char, type)));
  }
}
