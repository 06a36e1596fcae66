import { LFilter } from "../../core/widgets/LFilter";
import { Button, type ButtonStyle } from "../../platform/view/Button";
import { Picture } from "../../platform/view/Picture";
import type { Choice } from "./ChoiceGame";

const SIZE = 130;

/** A white key with a number. A `blank` one gets its colour when it was right. */
export class NumberKey extends Button implements Choice {
  value = 0;
  readonly #number: Picture;

  constructor(
    colors: ButtonStyle["colors"],
    readonly blank: boolean,
  ) {
    const number = new Picture().anchor();
    super({ width: 180, height: 168, colors, radius: 48, depth: 12 }, number);
    this.#number = number;
  }

  draw(isRight: boolean): void {
    this.#number.source = `number_${this.value}_2_png`;
    this.#number.fit(SIZE);
    this.#number.filters = this.blank && !isRight ? [LFilter.GreyFilter] : [];
  }
}
