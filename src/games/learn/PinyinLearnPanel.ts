import { single } from "#core/single";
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

  protected override begin(): void {
    super.begin();
    const names = this._items.map(({ id }) => id);
    this.GP_List.show(names, this.play, (place) => {
      this.#show(place);
      this.#touched(this.#steps.at(-1)!);
    });
    // A single card leaves nothing to choose.
    this.SL_List.visible = names.length > 1;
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
    this.pointAt(this.#steps[0]!.view);
  }

  /** The hand goes on when it has been heard what it pointed at. */
  #touched(touched: Speaking): void {
    this.GP_Finger.visible = false;
    this.say(touched.voices, () => {
      if (touched === this.#steps[this.#step]) this.#step++;
      const next = this.#steps[this.#step];
      if (next) this.pointAt(next.view);
      else this.win();
    });
  }
}
