/*
 * Lays a second button in other colours over the key and shows it when the answer was right.
 */
import { Button, type ButtonStyle } from "#platform/view/Button";
import type { View } from "#platform/view/View";
import type { Choice } from "./ChoiceGame";

/** A key that changes its colour once it was right. */
export abstract class AnswerKey extends Button implements Choice {
  value: number | string = "";
  readonly #right: View;

  constructor(style: ButtonStyle, rightColors: ButtonStyle["colors"], ...content: View[]) {
    const right = new Button({ ...style, colors: rightColors });
    // The coloured layer is handed over ahead of the content, so that the content isn't hidden
    // beneath it.
    super(style, right, ...content);
    this.#right = right;
  }

  /**
   * A new question calls this with false first, which takes back the colour left by the last one.
   */
  draw(isRight: boolean): void {
    this.#right.visible = isRight;
  }
}
