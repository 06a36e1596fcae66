import { PassTips } from "#core/PassTips";
import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";
import type { LinkCard } from "./LinkCard";
import { Links } from "./Links";

/** Two rows of cards, to be joined in pairs. */
export abstract class LinkGame<Item extends object, Card extends LinkCard> extends QuestionGame<Item> {
  declare readonly upper: Card[];
  declare readonly lower: Card[];
  declare readonly lines: View;

  /** Lets so many pairs be joined, then goes on. */
  protected join(pairs: number, done: () => void): void {
    let joined = 0;
    new Links([this.upper, this.lower], this.lines, this.question, {
      touched: (card, isChosen) => this.touched(card, isChosen),
      joined: (card) => {
        joined++;
        PassTips.Ins.show(true, this.IsVs);
        this.L_Progress.add(joined);
        this.praise(card);
        if (joined === pairs) done();
      },
      failed: () => this.wrong(),
    });
  }

  protected touched(_card: Card, _isChosen: boolean): void {}

  /** Says what the two have in common. */
  protected praise(_card: Card): void {}
}
