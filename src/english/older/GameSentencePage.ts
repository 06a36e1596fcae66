/*
 * Runs the sentence game on one of three fixed scripts, chosen by `objType`. The base class plays
 * the round; the overrides swap its ground and figures, shorten the spoken answer, and silence its
 * mark and its repeat.
 */
import type { Turn } from "../games/dialogue/Cast";
import { GameSentenceRotatePage } from "../games/dialogue/GameSentenceRotatePage";
import { script, shuffledFirst } from "../games/dialogue/scripts";
import { OwnStars } from "../OwnStars";

const scripts = [
  script("fruit", "apple, banana, pear, mango, peach | watermelon, lemon, cherry, pear, mango", "lion"),
  script("fruit_1", "strawberry, orange, coconut, plum | pineapple, peach, lemon, banana", "lion"),
  script("colors", "black, yellow, green, purple, pink, gray | red, white, blue, Orange, brown", "lion"),
];

/** Three pictures hide on cards; the lion shows a sentence about one of them, and says only its word. */
export class GameSentencePage extends OwnStars(GameSentenceRotatePage) {
  protected override readonly sentenceMs = 8500;
  /**
   * Set once per page, after the base constructor, so that constructor can't read `script`. Each
   * `objType` in use needs an entry in `scripts`.
   */
  readonly #script = shuffledFirst(scripts.find(({ set }) => set === this.objType)!);

  protected override get script() {
    return this.#script;
  }

  protected override get background(): string {
    return `${this.topic}SentenceBg_png`;
  }

  protected override get onStage(): readonly string[] {
    return this.figures;
  }

  protected override get answer(): Turn {
    const { speaker, line } = super.answer;
    // Spreads into a new line, so the script's own keeps its voice: the target "apple" gives
    // "apple_mp3" here.
    return { speaker, line: { ...line, voice: `${this.target}_mp3` } };
  }

  protected override showMark(): void {}

  protected override repeatAnswer(): void {}
}
