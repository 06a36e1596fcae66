import { StrokeCard } from "./StrokeCard";
import { writeEnglish, writeEnglishNumber, writeLetter, writeNumber } from "./writing";

/** The letters of the pinyin games. */
export class WriteCard extends StrokeCard {
  protected override readonly write = writeLetter;
}

/** The letters of the pinyin writing practice. */
export class PinyinSpellCard extends WriteCard {
  protected override readonly marksAll = true;
}

/** The letters of the English alphabet, great and small. */
export class LetterCard extends StrokeCard {
  protected override readonly write = writeEnglish;
  protected override readonly color = 0x372db6;
  protected override readonly praise = "goodjob_mp3";
}

/** The numbers of the English course. */
export class DigitCard extends LetterCard {
  protected override readonly write = writeEnglishNumber;
}

/** Numbers, digit by digit. */
export class MathWriteCard extends StrokeCard {
  protected override readonly write = writeNumber;
}
