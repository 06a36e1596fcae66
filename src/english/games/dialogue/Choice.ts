import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";
import { invite } from "./invite";
import { once } from "./once";
import type { WordCard } from "./WordCard";

/** Two cards, of which the child taps one. */
export class Choice extends View {
  #open?: Scope;

  constructor(readonly cards: WordCard[]) {
    super();
    this.addChild(...cards);
  }

  get isOpen(): boolean {
    return this.#open?.ended === false;
  }

  /** The cards take taps for as long as the round lasts, and stay until they are hidden, however often they are offered. */
  offer(
    words: readonly string[],
    round: Scope,
    picked: (card: WordCard) => void,
    pictureOf?: (word: string) => string,
  ): void {
    if (this.isOpen) return;
    this.hide();
    this.#open = round.child();
    for (const [i, card] of this.cards.entries()) {
      card.show(words[i]!, pictureOf?.(words[i]!));
      this.#open.tap(
        card,
        once(() => picked(card)),
      );
    }
    invite(this.cards, this.#open);
  }

  hide(): void {
    this.#open?.end();
    for (const card of this.cards) card.visible = false;
  }
}
