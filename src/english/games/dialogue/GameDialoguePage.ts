/*
 * Plays a dialogue around a box whose content the child has to pick. Each round puts the closed
 * box back and sends both speakers walking for their lines; the first full hearing offers the
 * cards, and the right one turns the box into the fruit.
 */
import { swell } from "#games/shared/motions";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { BoxDialogueSkin } from "#skins/english/dialogue";
import { ChoicePage } from "./ChoicePage";
import { type Exchange, WalkingExchange } from "./Exchange";
import { boxScript } from "./scripts";
import type { WordCard } from "./WordCard";

const BOX_SIZE = 190;

/** The dog and the rabbit walk up to a box and talk about what is in it; the child picks that fruit. */
export class GameDialoguePage extends Skinned(BoxDialogueSkin, ChoicePage) {
  protected readonly scripts = [boxScript];
  #exchange!: Exchange;

  protected override init(): void {
    this.sky.start(this.scope);
    super.init();
  }

  protected playWordSound(round: Scope): void {
    this.#show("xiangzi");
    this.#exchange = new WalkingExchange(this.cast, round, [this.question, this.answer], {
      // The box swells at each line, but heard comes only once a round, after the first hearing.
      begun: () => swell(this.backImg, round, 1.2),
      heard: () => this.offer(this.draw()),
    });
    this.#exchange.start();
  }

  protected override compareWord(card: WordCard): void {
    // The cards stay open during another hearing, when a pick would break into a walk or a line.
    // Such taps are passed over until the next speaker can be tapped.
    if (!this.#exchange.isBusy) super.compareWord(card);
  }

  protected override showMark(): void {}

  protected override praise(): void {
    this.#show(this.target);
    // The line has to come before the leap: jump replaces the speaking motion and hides the bubble
    // while the voice goes on. The other way round the answerer would stop leaping to speak.
    this.cast.say(this.answer);
    this.cast.jump(3);
  }

  #show(picture: string): void {
    this.backImg.source = `${picture}_png`;
    // Fitted again after each change, so that box and fruit take up the same space.
    this.backImg.fit(BOX_SIZE);
  }
}
