import type { TensItem } from "#course/items";
import { ChoiceGame } from "./ChoiceGame";
import { chooseRight, numberRules } from "./rules";

/** A number shown in tens and ones, to be read. */
export abstract class ReadGame extends ChoiceGame<TensItem> {
  protected override readonly rules = { ...numberRules, opening: chooseRight };

  protected abstract show(item: TensItem): void;

  protected override ask(item: TensItem): void {
    this.show(item);
    this.offer(item.choose, item.answer, () => this.confirm(`sound_${item.answer}_mp3`));
  }
}
