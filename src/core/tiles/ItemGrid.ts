import { GlyphRow } from "./GlyphRow";

/** The letters that stand for signs in the pictures' names. */
const signs: Record<string, string> = { "+": "a", "-": "b", "=": "c", ">": "d", "<": "e", "?": "f" };

/** A number or a short sum. */
export class ItemGrid extends GlyphRow {
  /** `type` is the style of the numerals, 1 to 5. */
  setData({ id, type }: { id: string | number; type: number }): void {
    this.showPictures([...String(id)].map((char) => `number_${type}_${signs[char] ?? char}`));
  }
}
