import { drawWith } from "#english/pieces/draw";
import { swell } from "#games/shared/motions";
import type { Choice } from "./Choice";
import { RoundsPage } from "./RoundsPage";
import type { WordCard } from "./WordCard";

/** The child answers with one of two cards. */
export abstract class ChoicePage extends RoundsPage {
  abstract readonly choice: Choice;

  /** What the right card stands for. */
  get expected(): string {
    return this.target;
  }

  protected tidy(): void {
    this.choice.hide();
  }

  /** The round's word and another of the level. */
  protected draw(): string[] {
    return drawWith(this.target, this.levelWords, 2);
  }

  /** The picture on the card that stands for this. */
  protected pictureOf(word: string): string {
    return word;
  }

  protected offer(words: readonly string[]): void {
    this.choice.offer(
      words,
      this.round,
      (card) => this.compareWord(card),
      (word) => this.pictureOf(word),
    );
  }

  protected compareWord(card: WordCard): void {
    this.sound("touch_mp3");
    swell(card, this.level);
    this.judge(card, card.word === this.expected, () => {
      this.splashEffectFun(card);
      this.praise();
    });
  }

  protected praise(): void {
    this.sound("goodjob_mp3");
    this.cast.jump(2, [this.asker]);
  }
}
