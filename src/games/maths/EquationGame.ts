import type { Label } from "#platform/view/Label";
import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";
import { readOut } from "./equations";
import { showBoard } from "./showBoard";

/** A question whose right answer is written on a blackboard and read out before the next one. */
export abstract class EquationGame<Item extends object | number> extends QuestionGame<Item> {
  declare readonly heibanGroup: View;
  declare readonly tips: Label;

  /** The board comes, the equation is read out, the board goes, and the game goes on. */
  protected solve(voices: string[], ms = 1000): void {
    this.right();
    if (this.isLast) this.secureWin();
    showBoard(this.heibanGroup, this.play, () =>
      this.say(voices, () => {
        this.heibanGroup.visible = false;
        this.goOn(ms);
      }),
    );
  }

  /** Solves with an equation such as "3 + 2 = 5", which is read out as it is written. */
  protected write(equation: string, ms?: number): void {
    this.tips.text = equation;
    this.solve(readOut(equation), ms);
  }
}
