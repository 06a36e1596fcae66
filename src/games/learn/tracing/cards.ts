import { StrokeCard } from "./StrokeCard";
import { writeLetter, writeNumber } from "./writing";

/** The letters of the pinyin games. */
export class WriteCard extends StrokeCard {
  protected override readonly write = writeLetter;
}

/** The letters of the pinyin writing practice. */
export class PinyinSpellCard extends WriteCard {
  protected override readonly marksAll = true;
}

export class MathWriteCard extends StrokeCard {
  protected override readonly write = writeNumber;
}
