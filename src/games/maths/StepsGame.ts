import { SoundManager } from "#core/SoundManager";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { ChoiceGame } from "./ChoiceGame";
import { readOut, symbolPicture } from "./equations";
import { showBoard } from "./showBoard";

/** One step on the way to an answer. */
export interface Step {
  /** What the blackboard asks: "8 + ? = 10". */
  question: string;
  choose: number[];
  answer: number;
}

const HEIGHT = 104;

/** A sum that is worked out step by step: the blackboard asks, the child chooses, and the next step follows. */
export abstract class StepsGame<Item extends { answer: number }> extends ChoiceGame<Item> {
  declare readonly startGroup: View;
  declare readonly xiaGroup: View;
  /** What shows from each step on. */
  declare readonly marks: View[];
  /** Each holds a question mark during its step, then the step's answer. */
  declare readonly holes: Picture[];
  /** Where the sum's own answer stands in the end. */
  declare readonly answer: Picture;

  /** With things to look at, the choices come more slowly, and so does a step's answer. */
  protected readonly withThings: boolean = false;
  /** From the last voice to the next sum. */
  protected readonly itemMs: number = 2000;

  /** Shows what is given of the sum. */
  protected abstract show(item: Item): void;
  protected abstract steps(item: Item): Step[];
  /** The sum with its answer. */
  protected abstract sum(item: Item): string;

  protected override ask(item: Item): void {
    for (const part of [...this.marks, ...this.holes, this.xiaGroup]) part.visible = false;
    this.show(item);
    this.put(this.answer);
    this.startGroup.visible = true;
    this.question.pulse(this.startGroup, 1.08, 600);
    this.question.tap(this.startGroup, () => {
      SoundManager.playClickSound();
      this.startGroup.visible = false;
      this.question.end();
      this.#ask(this.steps(item), 0);
    });
  }

  /** Shows a number or a sign in its place, or a question mark. */
  protected put(place: Picture | undefined, symbol?: number | string): void {
    if (!place) return;
    place.source = symbol === undefined ? "wenhao_2_png" : symbolPicture(symbol);
    place.fit(2 * HEIGHT, HEIGHT);
    place.visible = true;
  }

  #ask(steps: Step[], i: number): void {
    const { question, choose, answer } = steps[i]!;
    this.question = this.play.child();
    this.tips.text = question;
    const opened = () => {
      if (this.withThings) {
        this.put(this.holes[i - 1], steps[i - 1]?.answer);
        this.#unveil(i);
        for (const option of this.choose) option.zoom = 0;
      }
      this.say(readOut(question), () => this.question.after(this.withThings ? 500 : 0, offer));
    };
    const offer = () => {
      this.heibanGroup.visible = false;
      this.xiaGroup.visible = true;
      this.offer(choose, answer, () => this.#solved(steps, i));
      if (this.withThings) this.grow(...this.choose);
      else this.#unveil(i);
    };
    showBoard(this.heibanGroup, this.question, opened, i ? 500 : 0);
  }

  #unveil(step: number): void {
    const mark = this.marks[step];
    if (mark) mark.visible = true;
    this.put(this.holes[step]);
  }

  #solved(steps: Step[], i: number): void {
    const { answer } = steps[i]!;
    const isLast = i === steps.length - 1;
    if (isLast || !this.withThings) this.put(this.holes[i], answer);
    if (isLast) {
      this.put(this.answer, answer);
      this.write(this.sum(this.item), this.itemMs);
    } else {
      this.right();
      this.#ask(steps, i + 1);
    }
  }
}
