/*
 * Shows two numbers with a question mark between them and lets each sign button answer. The item's
 * `type` does two jobs: it picks the sign's text and word from `signs`, and it names the right
 * button. The right tap replaces the question mark and writes the finished equation.
 */
import type { SignItem } from "#course/items";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import type { QuestionRules } from "../QuestionGame";
import { EquationGame } from "./EquationGame";
import { signs } from "./signs";

/** Two numbers, and the sign that belongs between them. */
export abstract class SignGame<Item extends SignItem> extends EquationGame<Item> {
  declare readonly number1: Picture;
  declare readonly number2: Picture;
  declare readonly fuhao: Picture;
  declare readonly signs: View[];

  protected override readonly rules: QuestionRules = { flashFirst: true };
  /** How the keys of the signs' pictures end. */
  protected abstract readonly look: string;

  protected override ask({ l_data, r_data, type }: Item): void {
    const { text, word } = signs[type]!;
    this.number1.source = `number_${l_data}_1_png`;
    this.number2.source = `number_${r_data}_1_png`;
    this.fuhao.source = `wenhao${this.look}_png`;
    this.signs.forEach((button, i) => {
      // Types count from 1 and buttons from 0, so type 1 is the button at index 0.
      this.letAnswer(button, i + 1 === type, () => {
        this.fuhao.source = `${word}${this.look}_png`;
        this.write(`${l_data} ${text} ${r_data}`);
      });
    });
  }
}
