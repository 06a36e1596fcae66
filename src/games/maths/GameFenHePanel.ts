/*
 * Asks for the missing part of a number bond. The incomplete bond is drawn at once and read out
 * after a second, and the right choice completes it for solved and for the last reading.
 */
import { single } from "#core/single";
import type { BondItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameFenHeSkin } from "#skins/games/bonds";
import { readBond } from "../shared/bonds";
import { ChoiceGame } from "./ChoiceGame";

/** A whole and one of its parts, and the number that is missing. */
export class GameFenHePanel extends Skinned(GameFenHeSkin, ChoiceGame<BondItem>) {
  static get Ins(): GameFenHePanel {
    return single(GameFenHePanel);
  }

  protected override readonly rules = { winMs: 1000, wrongHushes: true };

  protected override ask({ type, total, left, right, answer, choose }: BondItem): void {
    const bond = { total, left, right: left ? 0 : right, splits: type === 0 };
    this.bond.show(bond);
    this.question.after(1000, () => this.say(readBond(bond)));
    this.offer(choose, answer, () => {
      // Zero marks the missing part: a total of 5 with left 2 starts as 2 and 0, and the answer 3
      // makes it 2 and 3.
      const solved = { ...bond, left: left || answer, right: right || answer };
      this.solved.show(solved);
      this.solve(readBond(solved));
    });
  }
}
