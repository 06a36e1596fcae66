/*
 * Shows a list of entries and a board for the chosen one. showData fills the board and binds its
 * speaking parts to a new #shown scope, while playSound runs through all the board's voices. The
 * description goes through #describe, which silences everything first; the letter and the tones
 * may sound together. #voice keeps the latest sequence begun by playSound or #describe, so that
 * playSound can stop it.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { speak } from "#core/speak";
import { DBCenter } from "#course/DBCenter";
import type { Timer } from "#platform/clock";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { PinyinZimuLearnSkin } from "#skins/games/pinyinCharts";
import { ChartPanel } from "./ChartPanel";

/** By `LearnType`. */
const lists = [DBCenter.Initial, DBCenter.Vowel, DBCenter.WholeSyllable];

/** All initials, finals or whole syllables, each with its picture, its tones and its voices. */
export class PinyinZimuLearnPanel extends Skinned(PinyinZimuLearnSkin, ChartPanel) {
  static get Ins(): PinyinZimuLearnPanel {
    return single(PinyinZimuLearnPanel);
  }

  #shown = new Scope();
  #voice?: Timer;

  override onShow(): void {
    super.onShow();
    // An openPram that is no index of lists, such as undefined, which becomes NaN, gives the
    // initials.
    const entries = lists[Number(this.openPram)] ?? DBCenter.Initial;
    this.GP_List.show(entries, this.scope, (place) => {
      this.showData(entries[place]!);
      this.playSound();
    });
    this.scope.tap(this.btn_Settings, () => this.playSound());
    this.scope.pulse(this.xin, 1.05, 700);
    this.showData(entries[0]!);
  }

  protected showData(entry: string): void {
    const { board } = this;
    board.setData(entry);
    // An entry without tones is drawn larger. This has to follow setData, which decides whether
    // GP_Tone is visible.
    board.anchor().zoom = board.GP_Tone.visible ? 1.06 : 1.24;
    // The board's views stay the same from entry to entry, so the old taps must go, or a touch
    // would also play the previous entry's voices.
    this.#shown.end();
    this.#shown = this.scope.child();
    for (const { view, voices } of board.speaking) {
      this.#shown.tap(view, () => {
        if (view === board.GP_Anim) this.#describe(voices);
        else speak(this.#shown, voices);
      });
    }
  }

  protected playSound(): void {
    this.#voice?.stop();
    // With four tones the voices are letter, description, letter, then tones two to four. The
    // letter is said alone, and the rest follows when it has ended.
    const [first, ...fromDescription] = this.board.voices;
    this.#voice = speak(this.scope, first!, () => this.#describe(fromDescription));
  }

  /** The description is long; nothing else speaks meanwhile. */
  #describe(voices: readonly string[]): void {
    SoundManager.stopAllEffect();
    this.#voice = speak(this.scope, voices);
  }
}
