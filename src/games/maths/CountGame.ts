import { Utils } from "#core/Utils";
import type { View } from "#platform/view/View";
import { ChoiceGame } from "./ChoiceGame";
import { numberRules } from "./rules";

interface CountItem {
  questionSound: string;
  choose: number[];
  answer: number;
}

/** A crowd of things, and the question how many there are of one kind. */
export abstract class CountGame<Item extends CountItem> extends ChoiceGame<Item> {
  declare readonly btn_Sound: View;

  protected override readonly rules = { ...numberRules, wrongHushes: true };

  /** Fills the places, which come in random order, with what the item names. */
  protected abstract showCrowd(item: Item): void;

  protected override addEvents(): void {
    super.addEvents();
    this.play.tap(this.btn_Sound, () => this.#sayQuestion());
  }

  protected override ask(item: Item): void {
    this.showCrowd(item);
    this.offer(item.choose, item.answer, (picture) => {
      this.praise(picture);
      this.right();
      this.goOn();
    });
    this.grow(...this.choose);
    this.askAfter(500, () => this.#sayQuestion());
  }

  #sayQuestion(): void {
    this.say(["请数一数有多少_mp3", `${this.item.questionSound}_mp3`]);
  }

  protected praise(_picture: View): void {}

  protected shuffled<T>(places: readonly T[]): T[] {
    return Utils.shuffle([...places]);
  }
}
