import { Utils } from "#core/Utils";
import type { LProgress } from "#core/widgets/LProgress";
import type { Timer } from "#platform/clock";
import { ease } from "#platform/ease";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { RatedGame, type RatedRules } from "./RatedGame";

/** How a question game differs from the others. */
export interface QuestionRules extends RatedRules {
  /** Asks the items in random order. */
  shuffles?: boolean;
  /** From the last right answer to the stars. */
  winMs?: number;
  /** The right-or-wrong flash lies under the stars when the last heart goes. */
  flashFirst?: boolean;
  /** Said so long after the start, unless the first question has been answered by then. */
  opening?: readonly [voice: string, ms: number];
  /** A wrong answer cuts the voice off, as a right one does. */
  wrongHushes?: boolean;
}

/**
 * One item after another: ask it, judge a tap, go on after a right answer, take a heart for a wrong one.
 *
 * A game says how it asks (`ask`) and calls `right` or `wrong`. What belongs to one question, its touches above
 * all, goes into `question`, which ends with the right answer.
 */
export abstract class QuestionGame<Item extends object | number> extends RatedGame<Item> {
  declare readonly L_Progress: LProgress;

  protected override readonly rules: QuestionRules = {};
  #index = -1;
  protected question = new Scope();
  #coming?: Timer;

  /** The item being asked. */
  get item(): Item {
    return this._items[this.#index]!;
  }

  protected get isFirst(): boolean {
    return this.#index === 0;
  }

  protected get isLast(): boolean {
    return this.#index >= this._items.length - 1;
  }

  protected abstract ask(item: Item): void;

  protected override initData(): void {
    this._items = this.carry("items", []);
    this.lives = this.take("blood", 3);
    this.seconds = this.carry("time", 0);
  }

  protected override begin(): void {
    super.begin();
    const { shuffles, opening } = this.rules;
    this.L_Progress.init(this._items.length);
    if (shuffles) this._items = Utils.shuffle([...this._items]);
    this.#index = -1;
    this.next();
    if (opening) this.question.after(opening[1], () => this.say(opening[0]));
  }

  /** The next question, or the end. */
  protected next(): void {
    this.question.end();
    this.#index++;
    const item = this._items[this.#index];
    if (item === undefined) {
      this.winAfter(this.rules.winMs ?? 0);
      return;
    }
    this.question = this.play.child();
    this.ask(item);
  }

  /** The question is said so long from now, unless the child has something said before. */
  protected askAfter(ms: number, sayQuestion: () => void): void {
    this.#coming = this.question.after(ms, sayQuestion);
  }

  protected override say(keys: string | readonly string[], then?: () => void): void {
    this.#coming?.stop();
    super.say(keys, then);
  }

  /** Hears the taps on a view that are meant for this question. */
  protected hear(view: View, run: () => void): Timer {
    stage.secondTap.ignore();
    return this.question.tap(view, run);
  }

  /** Lets a touch on a view answer the question. */
  protected letAnswer(view: View, isRight: boolean, solved: () => void): void {
    this.hear(view, () => {
      Utils.btnClickEff(view, true, false);
      if (isRight) solved();
      else this.wrong();
    });
  }

  /** The answer was right: no further touch counts until the next question. */
  protected right(): void {
    this.question.end();
    this.hush();
    this.flash(true);
  }

  /** Shows on the bar that the question is done. */
  protected countStep(): void {
    this.L_Progress.add(this.#index + 1);
  }

  /** Counts the question and goes on to the next one. */
  protected goOn(ms = 1000): void {
    this.countStep();
    this.nextAfter(ms);
  }

  /** The next question, so long from now. After the last one the game is won, whatever happens until then. */
  protected nextAfter(ms: number): void {
    if (this.isLast) this.winAfter(ms + (this.rules.winMs ?? 0));
    else this.play.after(ms, () => this.next());
  }

  protected wrong(): void {
    stage.secondTap.ignore();
    if (this.rules.wrongHushes) this.hush();
    if (this.rules.flashFirst) this.flash(false);
    this.L_Blood.sub();
    if (!this.rules.flashFirst) this.flash(false);
  }

  /** Lets the views grow out of nothing. */
  protected grow(...views: View[]): void {
    for (const view of views) {
      view.zoom = 0;
      this.play.move(view).to({ zoom: 1 }, 1000, ease.elasticInOut);
    }
  }

  protected override onEnd(): void {
    this.player!.StarLevel = this.L_Blood.getStarLevel();
    this.player!.Blood = this.L_Blood.CurentBlood;
  }
}
