import type { PropSumItem } from "#course/items";
import { ChoiceGame } from "./ChoiceGame";
import type { PropButton } from "./PropButton";

/** A sum or a bond of things, answered with one of two groups of them. */
export abstract class PropGame extends ChoiceGame<PropSumItem, PropButton> {
  protected override offer(...offered: Parameters<ChoiceGame<PropSumItem, PropButton>["offer"]>): void {
    for (const option of this.choose) option.img = this.item.img;
    super.offer(...offered);
  }
}
