import { Button, type ButtonStyle } from "#platform/view/Button";
import type { Choice } from "./ChoiceGame";
import { NumberCell } from "./NumberCell";

/** A key with a number. */
export class DigitKey extends Button implements Choice {
  value = 0;
  /** The numerals' style. */
  type = 1;
  readonly #cell: NumberCell<{ id: string; img: string; type: number }>;

  constructor(colors: ButtonStyle["colors"]) {
    const cell = new NumberCell(130).anchor();
    // The numerals stand a little high in their pictures.
    cell.y = 10;
    super({ width: 180, height: 160, colors, radius: 48, depth: 12 }, cell);
    this.#cell = cell;
  }

  draw(): void {
    this.#cell.setData({ id: String(this.value), img: "", type: this.type });
  }
}
