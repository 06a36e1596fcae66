/*
 * Builds one sum from an item and uses it three ways: as pictures, symbol by symbol, as the
 * question spoken after a second, and as the equation written once it is solved.
 */
import { single } from "#core/single";
import type { SumItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameJiajianfaSkin } from "#skins/games/sums";
import { ChoiceGame } from "./ChoiceGame";
import { readOut, symbolPicture } from "./equations";
import { numberRules } from "./rules";

/** One sum in numerals. */
export class GameJiajianfaPanel extends Skinned(GameJiajianfaSkin, ChoiceGame<SumItem>) {
  static get Ins(): GameJiajianfaPanel {
    return single(GameJiajianfaPanel);
  }

  protected override readonly rules = { ...numberRules, wrongHushes: true };

  protected override ask({ type, left, right, answer, choose }: SumItem): void {
    // Type 1 with 3 and 4 gives "3 + 4 =" as the question; any other type subtracts.
    const sum = [left, type === 1 ? "+" : "-", right];
    sum.forEach((symbol, i) => {
      this.sum[i]!.source = symbolPicture(symbol);
    });
    const question = `${sum.join(" ")} =`;
    this.offer(choose, answer, () => this.write(`${question} ${answer}`));
    this.grow(this.shangGroup, this.xiaGroup);
    this.question.after(1000, () => this.say(readOut(question)));
  }
}
