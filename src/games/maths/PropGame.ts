import type { PropSumItem } from "../../course/items";
import { ChoiceGame } from "./ChoiceGame";
import type { PropButton } from "./PropButton";

/** A sum or a bond of things, answered with one of two groups of them. */
export abstract class PropGame extends ChoiceGame<PropSumItem, PropButton> {
  protected override face({ props }: PropButton, value: number): void {
    props.show(this.item.img, value);
  }
}
