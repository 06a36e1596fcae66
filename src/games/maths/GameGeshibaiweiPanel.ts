/*
 * Puts the three digits of an item in their places and offers its choices against its answer.
 * There is no equation to write, so a right choice calls right() and goes straight on with goOn().
 */
import { single } from "#core/single";
import type { HundredsItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameGeshibaiweiSkin } from "#skins/games/numbers";
import { ChoiceGame } from "./ChoiceGame";

/** Read a number of hundreds, tens and ones on an abacus. */
export class GameGeshibaiweiPanel extends Skinned(GameGeshibaiweiSkin, ChoiceGame<HundredsItem>) {
  static get Ins(): GameGeshibaiweiPanel {
    return single(GameGeshibaiweiPanel);
  }

  protected override ask({ baiwei, shiwei, gewei, choose, answer }: HundredsItem): void {
    this.baiwei.show(baiwei);
    this.shiwei.show(shiwei);
    this.gewei.show(gewei);
    this.offer(choose, answer, () => {
      this.right();
      this.goOn();
    });
  }
}
