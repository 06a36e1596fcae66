import { screens } from "#core/screens";
import { captions } from "#english/captions";
import { postFinshLesson } from "#english/postFinshLesson";
import type { Topic } from "#english/topics";
import { wordsOf } from "#english/words";
import { showDuring } from "#games/shared/motions";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { NumbersSkin } from "#skins/english/numbers";
import { TracePage } from "./TracePage";

/** From straight lines to curves. */
const chain = ["one", "four", "two", "five", "seven", "three", "six", "nine", "eight", "ten"];

/** The child writes the numbers up to ten, each on a page that is opened with its word. */
export class GameNumbersPage extends Skinned(NumbersSkin, TracePage) {
  protected override readonly endTime = 3500;

  constructor(word = "one") {
    super(word);
  }

  protected override get topic(): Topic {
    return "numbers";
  }

  protected get glyph(): string {
    return String(wordsOf(this.topic).indexOf(this.word) + 1);
  }

  get #next(): string | undefined {
    return chain[chain.indexOf(this.word) + 1];
  }

  protected override deal(): void {
    super.deal();
    // The clock is gone before the number's card comes.
    showDuring(this.play, this.timeGroup);
  }

  protected override nameAgain(): void {
    this.showWord(this.word, captions[this.word]!);
  }

  protected override get wayOn(): View {
    return this.#next ? this.nextLevel : this.finishBtn;
  }

  /** Who gets to the last number has done the lesson. */
  protected enterNextGame(): void {
    const next = this.#next;
    if (next === chain.at(-1)) postFinshLesson(0);
    this.closePage();
    screens.get("categoryNumbersPage").showGameNumbers(next);
  }
}
