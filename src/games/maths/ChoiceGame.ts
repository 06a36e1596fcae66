import { shuffle } from "#platform/chance";
import type { View } from "#platform/view/View";
import type { QuestionRules } from "../QuestionGame";
import { EquationGame } from "./EquationGame";
import { numberRules } from "./rules";

/** Something to answer with. */
export interface Choice extends View {
  value: number | string;
  /** Shows the value, which looks different once it was right. */
  draw(isRight: boolean): void;
}

/** A question with a few answers to choose from. */
export abstract class ChoiceGame<
  Item extends object,
  Option extends Choice = Choice,
> extends EquationGame<Item> {
  declare readonly choose: Option[];

  protected override readonly rules: QuestionRules = numberRules;

  /** The order in which values are offered. */
  protected arrange<Value>(values: Value[]): Value[] {
    return shuffle([...values]);
  }

  /** Offers the values until the right one is touched. */
  protected offer<Value extends number | string>(
    values: Value[],
    answer: Value,
    solved: (option: Option) => void,
    options: readonly Option[] = this.choose,
  ): void {
    this.arrange(values).forEach((value, i) => {
      const option = options[i];
      if (!option) return;
      option.value = value;
      option.draw(false);
      this.letAnswer(option, String(value) === String(answer), () => {
        option.draw(true);
        solved(option);
      });
    });
  }

  /** The answer was right, and is said before the next question. */
  protected confirm(voice: string): void {
    this.right();
    if (this.isLast) this.secureWin();
    this.countStep();
    this.say(voice, () => this.nextAfter(0));
  }
}
