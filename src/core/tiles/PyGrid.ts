import { DBCenter } from "#course/DBCenter";
import { letterName } from "#course/glyphs";
import type { WordItem } from "#course/records";
import { type CharacterStyle, GlyphRow } from "./GlyphRow";

type Shown = Partial<WordItem> & CharacterStyle;

/** A letter, a syllable, a word or a number, drawn as the current course draws it. */
export class PyGrid extends GlyphRow {
  Data?: Shown;

  /** `style` colours the letters, 1 to 5. */
  setData(record: Shown | undefined, text: string, style = 1): void {
    this.Data = record;
    const course = DBCenter.CurentProject;
    if ((course === "zm" || course === "en") && record?.img && record.type === 0) {
      this.showPictures([record.img]);
    } else if (course === "sz") {
      this.showCharacter(text, record);
    } else {
      this.showPictures([...text].map((letter) => `${letterName(letter, style, course)}_png`));
    }
  }
}
