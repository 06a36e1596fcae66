import type { PropSumItem } from "#course/items";
import { ChoiceGame } from "./ChoiceGame";
import type { PropButton } from "./PropButton";

/** A sum or a bond of things, answered with one of two groups of them. */
export abstract class PropGame extends ChoiceGame<PropSumItem, PropButton> {
  protected override offer<Value extends number | string>(
    values: Value[],
    answer: Value,
    solved: (option: PropButton) => void,
  ): void {
    for (const option of this.choose) option.img = this.item.img;
    super.offer(values, answer, (right) => {
      // The board takes the wrong group's place, so that the question and its answer stay in sight.
      this.heibanGroup.position.copyFrom(this.choose.find((option) => option !== right)!);
      solved(right);
    });
  }
}
