/*
 * Turns an item with two numbers into three small questions, each with its own choices and answer,
 * and writes the whole sum once it is known. A subclass words the questions and may put another
 * sign in place of the minus.
 */
import type { TenStepsItem } from "#course/items";
import type { Picture } from "#platform/view/Picture";
import { numberRules } from "./rules";
import { type Step, StepsGame } from "./StepsGame";

/** A sum across ten, worked out in three steps. */
export abstract class AcrossTenGame extends StepsGame<TenStepsItem> {
  declare readonly number1: Picture;
  declare readonly number2: Picture;

  protected override readonly rules = { ...numberRules, shuffles: false };
  protected readonly sign: string = "-";

  /** What each step asks. */
  protected abstract questions(item: TenStepsItem): string[];

  protected override show({ number1, number2 }: TenStepsItem): void {
    this.put(this.number1, number1);
    this.put(this.number2, number2);
  }

  protected override steps(item: TenStepsItem): Step[] {
    // Questions, choices and answers are matched by index, so questions must come in the order of
    // the steps and number no more than three; a fourth would have neither choices nor an answer.
    const choices = [item.choose1, item.choose2, item.choose3];
    const answers = [item.step1Answer, item.step2Answer, item.answer];
    return this.questions(item).map((question, i) => ({
      question,
      choose: choices[i]!,
      answer: answers[i]!,
    }));
  }

  /**
   * With 13, 5 and an answer of 8 this gives "13 - 5 = 8".
   */
  protected override sum({ number1, number2, answer }: TenStepsItem): string {
    return `${number1} ${this.sign} ${number2} = ${answer}`;
  }
}
