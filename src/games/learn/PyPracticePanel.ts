/*
 * Fits FillGame to two subjects, told apart by the current project: "zm" takes a picture from the
 * item's text and plain clip names, the others use clips with a prefix.
 */
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import type { PracticeItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GamePyPracticeSkin } from "#skins/games/fill";
import { type LetterTile, letterTile } from "#skins/games/letterTile";
import { FillGame, fillRules } from "./FillGame";

/**
 * A function rather than a constant, so the project is looked up at each call and not just once on
 * loading.
 */
const isEnglish = () => DBCenter.CurentProject === "zm";

/** Fill in the letters of English words, or the initials of pinyin. */
export class PyPracticePanel extends Skinned(GamePyPracticeSkin, FillGame) {
  static get Ins(): PyPracticePanel {
    return single(PyPracticePanel);
  }

  /**
   * The music comes after the spread, so it wins over any in fillRules.
   */
  protected override readonly rules = { ...fillRules, music: "spring_festival_2019_map_mp3" };

  protected override tile(part: string): LetterTile {
    return letterTile(part, 1);
  }

  protected override voiceOf(part: string): string {
    // The part "b" gives b_mp3 in "zm" and sound_b_mp3 elsewhere.
    return isEnglish() ? `${part}_mp3` : `sound_${part}_mp3`;
  }

  protected override pictureOf({ text }: PracticeItem): string {
    return isEnglish() ? `${text}_png` : "";
  }
}
