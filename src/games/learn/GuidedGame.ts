import { SoundManager } from "#core/SoundManager";
import type { LProgress } from "#core/widgets/LProgress";
import { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { LearnGame } from "./LearnGame";

/** A part of the card that the hand points at. Touched, it speaks, and from then on it can be heard again. */
export interface GuidedStep {
  part: View;
  /** What is played in its own way needs none, and isn't heard again. */
  voice?: string;
  /** Where the hand points, if not into the part. */
  at?: readonly [right: number, down: number];
  /** Plays it the first time, if that takes more than its voice. */
  play?: (turn: Scope, then: () => void) => void;
  /** It goes on, whatever is touched meanwhile. */
  steady?: boolean;
}

const STEPS = 5;
const FIRST_MS = 1000;
const NEXT_MS = 500;
const WIN_MS = 1000;

/** Cards to be learned one after another, part by part. */
export abstract class GuidedGame<Item extends object> extends LearnGame<Item> {
  declare readonly Img_Next: View;
  declare readonly L_Progress: LProgress;
  #index = -1;
  #steps: GuidedStep[] = [];
  #learned = 0;
  /** A steady step is under way. */
  #isSteady = false;
  #card = new Scope();
  /** What is going on until the hand points again. */
  #turn = new Scope();

  /** Shows a card and tells what there is to learn on it, in order. */
  protected abstract show(item: Item): GuidedStep[];

  protected override begin(): void {
    super.begin();
    this.#index = -1;
    this.next();
  }

  /** The next card, or the end. */
  protected next(): void {
    this.#card.end();
    this.#card = this.play.child();
    this.GP_Finger.visible = false;
    this.Img_Next.visible = false;
    const item = this._items[++this.#index];
    if (!item) {
      this.winAfter(WIN_MS);
      return;
    }
    this.L_Progress.init(STEPS);
    this.#learned = 0;
    this.#isSteady = false;
    this.#steps = this.show(item);
    this.#steps.forEach(({ part }, place) => {
      this.#card.tap(part, () => this.#touched(place));
    });
    this.#card.tap(this.Img_Next, () => this.next());
    this.#card.tap(this.GP_Finger, () => (this.#step ? this.check() : this.next()));
    this.#newTurn().after(FIRST_MS, () => this.#point());
  }

  /** Plays what the hand points at. */
  protected check(): void {
    const { voice, play, steady = false } = this.#step!;
    const turn = this.#newTurn();
    this.#isSteady = steady;
    SoundManager.playClickSound();
    this.splashEffectFun(this.GP_Finger);
    this.GP_Finger.visible = false;
    const learned = () => {
      this.#isSteady = false;
      this.flash(true);
      this.L_Progress.add(++this.#learned);
      if (!this.#step && this.#isLast) this.secureWin();
      turn.after(NEXT_MS, () => this.#point());
    };
    if (play) play(turn, learned);
    else this.say(voice!, learned);
  }

  /** The one to be learned next. */
  get #step(): GuidedStep | undefined {
    return this.#steps[this.#learned];
  }

  get #isLast(): boolean {
    return this.#index === this._items.length - 1;
  }

  #newTurn(): Scope {
    this.hush();
    this.#turn.end();
    this.#turn = this.#card.child();
    return this.#turn;
  }

  /** What has been learned is heard again; a step that was interrupted by that begins anew. */
  #touched(place: number): void {
    if (place === this.#learned && !this.#isSteady) this.check();
    const { voice } = this.#steps[place]!;
    if (place >= this.#learned || !voice) return;
    if (!this.#isSteady) {
      this.#newTurn();
      this.#point();
    }
    this.say(voice);
  }

  #point(): void {
    if (this.#step) {
      this.pointAt(this.#step.part, this.#step.at);
    } else if (this.#isLast) {
      this.next();
    } else {
      this.Img_Next.visible = true;
      this.pointAt(this.Img_Next, [0.5, 0.7]);
    }
  }
}
