import { ChoiceGame } from "./ChoiceGame";
import type { NumberKey } from "./NumberKey";

/** A question that is answered with one of three keys. The right number gets its colour back. */
export abstract class KeyGame<Item extends object> extends ChoiceGame<Item, NumberKey> {
  protected override face(key: NumberKey, value: number, isRight: boolean): void {
    key.show(value, !isRight);
  }
}
