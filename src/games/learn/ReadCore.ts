import type { WordItem } from "#course/records";
import { shuffle } from "#platform/chance";
import { drawOthers } from "../shared/distractors";

/** So many cards or fewer are all offered at once. */
const FEW = 3;

/** First each item is read aloud; then, in random order, each is found again by the child's own voice. */
export class ReadCore {
  /** What is to be read, or to be found. */
  target?: WordItem;
  isQuiz = false;
  #items: WordItem[] = [];
  #index = -1;
  #slots = new Map<WordItem, number>();

  init(items: WordItem[]): void {
    this.#items = items;
    this.#index = -1;
    this.#slots = new Map(items.map((item, i) => [item, i + 1]));
    this.isQuiz = false;
  }

  /** Where the phone keeps the child's take of the target. */
  get slot(): number {
    return this.#slots.get(this.target!)!;
  }

  /** The cards of the next step; none after the last. */
  next(): WordItem[] {
    this.#index++;
    if (!this.isQuiz && this.#index === this.#items.length) {
      this.isQuiz = true;
      this.#index = 0;
      this.#items = shuffle([...this.#items]);
    }
    this.target = this.#items[this.#index];
    if (!this.target) return [];
    if (!this.isQuiz) return [this.target];
    const isLong = this.#items.length > FEW;
    return shuffle(
      isLong ? [this.target, ...drawOthers(this.target, this.#items, FEW - 1)] : [...this.#items],
    );
  }

  /** Items that look alike are equally right. */
  isRight({ id }: WordItem): boolean {
    return id === this.target?.id;
  }
}
