/*
 * Breaks a subtraction across ten into three smaller ones, and puts the part that is taken away
 * first into fenNumber.
 */
import { single } from "#core/single";
import type { TenStepsItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GamePingshifaSkin } from "#skins/games/steps";
import { AcrossTenGame } from "./AcrossTenGame";

/** Subtracts down to ten first: 13 - 5 is 13 - 3, and 2 less. */
export class GamePingshifaPanel extends Skinned(GamePingshifaSkin, AcrossTenGame) {
  static get Ins(): GamePingshifaPanel {
    return single(GamePingshifaPanel);
  }

  protected override show(item: TenStepsItem): void {
    super.show(item);
    this.put(this.fenNumber, item.number2 - item.step1Answer);
  }

  protected override questions({ number1, number2, step1Answer, step2Answer }: TenStepsItem) {
    // For 13 - 5, step1Answer is 2, so first is 3: 5 - 3 = ?, then 13 - 3 = ?, then 10 - 2 = ?.
    const first = number2 - step1Answer;
    return [`${number2} - ${first} = ?`, `${number1} - ${first} = ?`, `${step2Answer} - ${step1Answer} = ?`];
  }
}
