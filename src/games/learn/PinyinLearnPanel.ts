import { single } from "#core/single";
import { speak } from "#core/speak";
import type { PinyinLearnItem } from "#course/items";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { PinyinLearnSkin } from "#skins/games/learn";
import { LearnGame } from "./LearnGame";
import type { Speaking } from "./PinyinBoard";

/** A letter or syllable of pinyin: the child touches what the hand points at, and hears it. */
export class PinyinLearnPanel extends Skinned(PinyinLearnSkin, LearnGame<PinyinLearnItem>) {
  static get Ins(): PinyinLearnPanel {
    return single(PinyinLearnPanel);
  }

  #steps: Speaking[] = [];
  #step = 0;
  #shown = new Scope();
  /** What each of those that are speaking has going. */
  readonly #voices = new Map<Speaking, Scope>();

  protected override begin(): void {
    super.begin();
    const names = this._items.map(({ id }) => id);
    this.GP_List.show(names, this.play, (place) => {
      this.#show(place);
      this.#touched(this.#steps.at(-1)!);
    });
    this.#show(0);
  }

  #show(place: number): void {
    const { id, type, qp, text } = this._items[place]!;
    this.#shown.end();
    this.#shown = this.play.child();
    this.board.setData(id, type);
    this.LB_Qp.text = qp;
    this.GP_HZ.show(text);
    this.#steps = [...this.board.speaking, { view: this.btn_Play, voices: this.board.voices }];
    this.#step = 0;
    for (const step of this.#steps) this.#shown.tap(step.view, () => this.#touched(step));
    this.#shown.tap(this.GP_Finger, () => this.#touched(this.#steps[this.#step]!));
    this.#point();
  }

  /** The hand goes on when what it pointed at has been heard. */
  #touched(touched: Speaking): void {
    if (this.#voices.has(touched)) return;
    const voice = this.#shown.child();
    this.#voices.set(touched, voice);
    voice.own(() => this.#voices.delete(touched));
    this.GP_Finger.visible = false;
    this.#say(touched.voices, voice, () => {
      voice.end();
      if (touched === this.#steps[this.#step]) this.#step++;
      this.#point();
    });
  }

  /** Letter and tones may sound together; the description silences the others. */
  #say([key, ...others]: readonly string[], voice: Scope, then: () => void): void {
    if (key === this.board.description)
      for (const other of this.#voices.values()) if (other !== voice) other.end();
    speak(voice, key!, () => (others.length > 0 ? this.#say(others, voice, then) : then()));
  }

  #point(): void {
    const next = this.#steps[this.#step];
    if (!next) this.win();
    else if (!this.#voices.has(next)) this.pointAt(next.view);
  }
}
