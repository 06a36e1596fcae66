/*
 * Turns an addition across ten into three questions with a gap or a sum to fill in, and shows both
 * addends; the running of the steps is left to AcrossTenGame.
 */
import { single } from "#core/single";
import type { TenStepsItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameCoushifaSkin } from "#skins/games/steps";
import { AcrossTenGame } from "./AcrossTenGame";

/** Adds by making ten: 8 + 5 is 8 + 2, and 3 more. */
export class GameCoushifaPanel extends Skinned(GameCoushifaSkin, AcrossTenGame) {
  static get Ins(): GameCoushifaPanel {
    return single(GameCoushifaPanel);
  }

  protected override readonly sign = "+";

  protected override show(item: TenStepsItem): void {
    super.show(item);
    this.shugun1.show(item.number1);
    this.shugun2.show(item.number2);
  }

  protected override questions({ number1, number2, step1Answer, step2Answer }: TenStepsItem) {
    // For 8 + 5, step1Answer is 2 and step2Answer is 3: 8 + ? = 10, then 2 + ? = 5, then 10 + 3 =
    // ?.
    return [`${number1} + ? = 10`, `${step1Answer} + ? = ${number2}`, `10 + ${step2Answer} = ?`];
  }
}
