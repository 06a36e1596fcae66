/*
 * Has single letters written against the clock. showCard opens a new #writing scope for the card,
 * the timer and the letter's sound; a finished card leads to win, a timer that runs out to lose.
 * Both go through #showStars, which ends the writing and opens the stars panel. When that closes,
 * showCard runs again for #place, which next has moved on only if btn_Ok was touched.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { speak, whenSaid } from "#core/speak";
import { DBCenter } from "#course/DBCenter";
import { pinyinVoice } from "#course/pinyin";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { PinyinSpellSkin } from "#skins/games/tracing";
import { ChartPanel } from "./ChartPanel";
import { PinyinSpellEndPanel } from "./PinyinSpellEndPanel";

const SECONDS = 60;
/**
 * An entry of two characters, such as "zh", is left out.
 */
const letters = [...DBCenter.Initial, ...DBCenter.Vowel].filter(({ length }) => length === 1);

/** The single letters of pinyin, to be written one after another or as the child likes. */
export class PinyinSpellPanel extends Skinned(PinyinSpellSkin, ChartPanel) {
  static get Ins(): PinyinSpellPanel {
    return single(PinyinSpellPanel);
  }

  #place = 0;
  /** Ends with the letter being written. */
  #writing = new Scope();

  override onShow(): void {
    super.onShow();
    this.GP_List.show(letters, this.scope, (place) => this.showCard(place));
    this.showCard(0);
  }

  protected showCard(place = this.#place): void {
    this.#place = place;
    this.GP_List.mark(place);
    this.#writing.end();
    this.#writing = this.scope.child();
    // Ties the clock to the writing, so that a new card or the stars stop it as well.
    this.#writing.own(() => this.L_Timer.stop());
    this.card.setData(letters[place]!, this.#writing, () => this.win());
    this.L_Timer.start(SECONDS, () => this.lose());
    SoundManager.playPinyinSound(letters[place]!);
  }

  /** The praise waits for the letter's name. */
  protected win(): void {
    // Stopped before the name is said, since the star level is read only afterwards and the wait
    // shouldn't count.
    this.L_Timer.stop();
    const name = this.#writing.child();
    // This child scope serves as a flag: it ends when the name has been said, and whenSaid asks
    // for that.
    speak(name, pinyinVoice(letters[this.#place]!), () => name.end());
    whenSaid(
      this.#writing,
      () => !name.ended,
      () => this.#showStars(this.L_Timer.getStarLevel(), () => this.next()),
    );
  }

  protected lose(): void {
    // Without an onOk the stars panel offers no way on, so #place stays and the same letter comes
    // again.
    this.#showStars(0);
  }

  /** The letter that is shown when the stars have gone. */
  protected next(): void {
    // Stays on the last letter instead of starting over.
    this.#place = Math.min(this.#place + 1, letters.length - 1);
  }

  #showStars(stars: number, onOk?: () => void): void {
    this.#writing.end();
    PinyinSpellEndPanel.Ins.show(stars, onOk, () => this.showCard());
  }
}
