import type { Timer } from "#platform/clock";
import type { Constructor } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import type { ClassPage } from "../ClassPage";
import { OwnStars } from "../OwnStars";
import { spokenAs } from "./items";

/** From the beginning of "big" or "small" to the letter. */
const LETTER_MS = 600;

declare abstract class Chained {
  /** Goes on from the menu, to which the last level's win has just led back. */
  protected abstract enterNextGame(): void;
}

/**
 * A game of the English scenes as the old letter course has it: its `objType` is a letter, it opens no lesson, and it
 * leads back to the letter menu or on along the letter's chain of games.
 */
export function LetterGame<B extends Constructor<ClassPage>>(Game: B, starSound?: string) {
  abstract class OfLetter extends OwnStars(Game as Constructor<ClassPage>, starSound) {
    #letterVoice?: Timer;

    constructor(letter = "a") {
      super(letter);
    }

    protected abstract enterNextGame(): void;

    protected override get background(): string {
      return "letterPairSimpleBack_jpg";
    }

    protected override get home() {
      return "categoryLetterPage" as const;
    }

    protected override get wayOn(): View {
      return this.nextLevel;
    }

    protected override finishLesson(): void {}

    protected override sayWord(item: string): void {
      const [first, letter] = spokenAs(item);
      this.#letterVoice?.stop();
      super.sayWord(first);
      if (letter) this.#letterVoice = this.sounding.after(LETTER_MS, () => super.sayWord(letter));
    }

    protected override expectWord(item: string): void {
      for (const word of spokenAs(item)) super.expectWord(word);
    }

    protected override goNextLevel(): void {
      if (this.isLastLevel) {
        this.closePage();
        this.enterNextGame();
      } else super.goNextLevel();
    }
  }
  return OfLetter as unknown as B & Constructor<Chained>;
}
