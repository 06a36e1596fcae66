/*
 * Breaks a subtraction across ten into two smaller ones and an addition, and leaves the rest to
 * AcrossTenGame.
 */
import { single } from "#core/single";
import type { TenStepsItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GamePoshifaSkin } from "#skins/games/steps";
import { AcrossTenGame } from "./AcrossTenGame";

/** Subtracts from the ten: 13 - 8 is 10 - 8, and the 3 that were left. */
export class GamePoshifaPanel extends Skinned(GamePoshifaSkin, AcrossTenGame) {
  static get Ins(): GamePoshifaPanel {
    return single(GamePoshifaPanel);
  }

  protected override questions({ number1, number2, step1Answer, step2Answer }: TenStepsItem) {
    // For 13 - 8 the step answers are 3 and 2: 13 - 10, then 10 - 8, then 3 + 2.
    return [`${number1} - 10 = ?`, `10 - ${number2} = ?`, `${step1Answer} + ${step2Answer} = ?`];
  }
}
