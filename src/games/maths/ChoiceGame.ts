import { Utils } from "../../core/Utils";
import type { View } from "../../platform/view/View";
import type { QuestionRules } from "../QuestionGame";
import { EquationGame } from "./EquationGame";
import { numberRules } from "./rules";

/** A question with a few answers to choose from. */
export abstract class ChoiceGame<Item extends object, Option extends View> extends EquationGame<Item> {
  declare readonly choose: Option[];

  protected override readonly rules: QuestionRules = numberRules;

  /** Shows a value on an option, and again once it was right. */
  protected abstract face(option: Option, value: number | string, isRight: boolean): void;

  /** Offers the values in random places until the right one is touched. */
  protected offer<Value extends number | string>(
    values: Value[],
    answer: Value,
    solved: (option: Option) => void,
  ): void {
    Utils.shuffle(values).forEach((value, i) => {
      const option = this.choose[i];
      if (!option) return;
      this.face(option, value, false);
      this.question.tap(option, () => {
        Utils.btnClickEff(option, true, false);
        if (String(value) !== String(answer)) {
          this.wrong();
          return;
        }
        this.face(option, value, true);
        solved(option);
      });
    });
  }
}
