import { single } from "#core/single";
import type { MoneyItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameYuanjiaoSkin } from "#skins/games/numbers";
import { ChoiceGame } from "./ChoiceGame";

/** Coins of one yuan and of one jiao, and how many jiao they are worth. */
export class GameYuanjiaoPanel extends Skinned(GameYuanjiaoSkin, ChoiceGame<MoneyItem>) {
  static get Ins(): GameYuanjiaoPanel {
    return single(GameYuanjiaoPanel);
  }

  /** Where the answer stands beside a full purse. */
  readonly #farthest = this.answer.x;

  protected override ask({ yuan, jiao, choose, answer }: MoneyItem): void {
    this.answer.text = "=   ? 角";
    this.yuanGroup.show(yuan);
    this.jiaoGroup.show(jiao);
    this.purse.layout();
    this.answer.x = this.#farthest - this.purse.margin;
    this.offer(choose, answer, () => {
      this.answer.text = `=   ${answer} 角`;
      this.right();
      this.goOn();
    });
  }
}
