import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";
import type { LinkCard } from "./LinkCard";
import { Links } from "./Links";

/** Two rows of cards, to be joined in pairs. */
export abstract class LinkGame<Item extends object, Card extends LinkCard> extends QuestionGame<Item> {
  declare readonly upper: Card[];
  declare readonly lower: Card[];
  declare readonly lines: View;
  /** The bar grows as soon as a right line is drawn, not when it has blinked. */
  protected readonly countsLines: boolean = false;

  /** Lets so many pairs be joined, then goes on. */
  protected join(pairs: number, done: () => void): void {
    let counted = 0;
    let joined = 0;
    const count = () => this.L_Progress.add(++counted);
    new Links([this.upper, this.lower], this.lines, this.question, {
      touched: (card, isChosen) => this.touched(card, isChosen),
      matched: () => {
        if (this.countsLines) count();
      },
      joined: (card) => {
        this.flash(true);
        if (!this.countsLines) count();
        this.praise(card);
        if (++joined === pairs) done();
      },
      failed: () => this.wrong(),
    });
  }

  protected touched(_card: Card, _isChosen: boolean): void {}

  /** Says what the two have in common. */
  protected praise(_card: Card): void {}
}
