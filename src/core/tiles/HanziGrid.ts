import { type CharacterStyle, GlyphRow } from "./GlyphRow";

/** One large Chinese character, whatever the course. */
export class HanziGrid extends GlyphRow {
  setData(style: CharacterStyle | undefined, text: string): void {
    this.showCharacter(text, style);
  }
}
