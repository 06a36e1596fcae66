/*
 * Puts a text label on an `AnswerKey` and fills it from `value` at each `draw`; a changed value
 * stays unseen until then.
 */
import type { ButtonStyle } from "#platform/view/Button";
import { Label, type LabelStyle } from "#platform/view/Label";
import { tones } from "#skins/kit";
import { AnswerKey } from "./AnswerKey";

/** A key with a written value. */
export class ValueKey extends AnswerKey {
  readonly #text: Label;

  constructor(colors: ButtonStyle["colors"], style: LabelStyle) {
    // Held in a local first, because `this` can't be used before `super` has run.
    const text = new Label("", style).atMost(200).anchor();
    super({ width: 250, height: 130, colors, radius: 44, depth: 10 }, tones.green, text);
    this.#text = text;
  }

  override draw(isRight: boolean): void {
    super.draw(isRight);
    this.#text.text = this.value;
  }
}
