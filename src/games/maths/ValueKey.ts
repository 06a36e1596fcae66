import { Button, type ButtonStyle } from "../../platform/view/Button";
import { Label, type LabelStyle } from "../../platform/view/Label";
import type { Choice } from "./ChoiceGame";

/** A key with a written value. */
export class ValueKey extends Button implements Choice {
  value: number | string = "";
  readonly #text: Label;

  constructor(colors: ButtonStyle["colors"], style: LabelStyle) {
    const text = new Label("", style).atMost(200).anchor();
    super({ width: 250, height: 130, colors, radius: 44, depth: 10 }, text);
    this.#text = text;
  }

  draw(): void {
    this.#text.text = this.value;
  }
}
