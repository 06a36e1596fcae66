import { whenSaid } from "#core/speak";
import { Utils } from "#core/Utils";
import { LFilter } from "#core/widgets/LFilter";
import { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";

interface Board {
  /** How many cards are to be found. */
  total: number;
}

/** Something is asked for, and every card that shows it is to be found. */
export abstract class FindAllGame<Item extends Board, Card extends View> extends QuestionGame<Item> {
  /** What to look for. */
  declare readonly asked: View;
  declare readonly cards: Card[];

  protected abstract namesOf(item: Item): readonly string[];
  protected abstract isAsked(name: string): boolean;
  protected abstract showCard(card: Card, name: string): void;
  /** Shows what to look for, and tells the voice that names it. */
  protected abstract showAsked(item: Item): string;
  protected abstract touched(name: string, isRight: boolean): void;
  /** Lasts from when the question is due until it has been said, or all has been found. */
  #asking = new Scope();

  protected override ask(item: Item): void {
    const names = this.namesOf(item).slice(0, this.cards.length);
    let left = Math.min(item.total, names.filter((name) => this.isAsked(name)).length);
    const total = left;
    this.L_Progress.init(total);
    Utils.shuffle([...this.cards]).forEach((card, i) => {
      const name = names[i];
      card.visible = name !== undefined;
      if (name === undefined) return;
      card.filters = [];
      card.alpha = 1;
      this.showCard(card, name);
      const taps = this.hear(card, () => {
        const isRight = this.isAsked(name);
        // What is found last is named, even while the question is being said.
        if (isRight && --left === 0) this.question.end();
        this.touched(name, isRight);
        if (!isRight) {
          this.wrong();
          return;
        }
        taps.stop();
        card.filters = [LFilter.GreyFilter];
        card.alpha = 0.35;
        this.L_Progress.add(total - left);
        if (left === 0) this.nextAfter(1000);
      });
    });
    const voice = this.showAsked(item);
    this.grow(this.asked);
    this.question.after(1000, () => {
      this.#asking = this.question.child();
      whenSaid(
        this.#asking,
        () => this.isSpeaking,
        () => this.say(["请找出所有的_mp3", voice], () => this.#asking.end()),
      );
    });
  }

  /** Names what was touched. The question, which is said only once, is heard whole. */
  protected sayTouched(voice: string): void {
    if (this.#asking.alive === 0) this.say(`${voice}_mp3`);
  }
}
