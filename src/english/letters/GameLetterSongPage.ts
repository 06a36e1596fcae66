/*
 * Lays out the whole song in advance as timers on the `singing` scope, one for each line of each
 * verse. When a timer fires, it ends the scope of the line before and opens a new one, which owns
 * the lyrics and the letter tiles. The logo's swing has a separate scope, since it outlasts a
 * single line.
 */
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { showDuring } from "#games/shared/motions";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { LetterSongSkin, sungLetter } from "#skins/english/songs";
import { SongPage } from "../games/boards/SongPage";
import { type SongLine, syllablesOf } from "../pieces/songLine";
import { alphabetSong } from "./alphabetSong";

/** These are sung too quickly for a letter to stay large. */
const QUICK = "LMNOP";
const SWAY = 150;

/** The alphabet song: the letters come line by line, and each swells on its note. */
export class GameLetterSongPage extends Skinned(LetterSongSkin, SongPage) {
  protected readonly song = alphabetSong;

  protected override get home(): ScreenName {
    return "categoryLetterPage";
  }

  protected override get background(): string {
    return "parkBg_png";
  }

  protected repeatPlaySong(singing: Scope): void {
    const { verses, lines, letterLines } = alphabetSong;
    let swaying: Scope | undefined;
    let shown: Scope | undefined;
    // Line times count from the verse's start: the third line of the second verse comes at 25,000
    // + 8,200 = 33,200 ms.
    for (const start of verses) {
      lines.forEach((line, i) => {
        singing.after(start + line.at, () => {
          shown?.end();
          if (i === 0) swaying?.end();
          shown = singing.child();
          this.lyrics.sing(line, shown);
          if (i < letterLines) this.#showLetters(line, shown);
          // A child of `singing` and not of `shown`, so the swing begun at the fifth line goes on
          // through the sixth, until the next verse's first line ends it.
          if (i === letterLines) swaying = this.#sway(singing.child());
        });
      });
    }
  }

  #showLetters({ text, beats }: SongLine, shown: Scope): void {
    // Beats are paired before the filter, so "and" uses up its own: Z keeps 3500 and doesn't slip
    // to 3000.
    const sung = syllablesOf(text)
      .map((syllable, i) => ({ letter: syllable.trim(), beat: beats[i]! }))
      .filter(({ letter }) => letter.length === 1);
    shown.own(() => this.letters.destroyChildren());
    sung.forEach(({ letter, beat }, i) => {
      const tile = this.letters.addChild(sungLetter(letter, i, sung.length));
      shown.after(beat, () => {
        // Without the hold a swell takes 200 + 200 = 400 ms, just the gap between L at 1700 and M
        // at 2100.
        const hold = QUICK.includes(letter) ? 0 : 100;
        // Adding the tile again puts it last among its siblings, so it swells above its
        // neighbours.
        shown.move(this.letters.addChild(tile)).to({ zoom: 1.5 }, 200).wait(hold).to({ zoom: 1 }, 200);
      });
    });
  }

  #sway(scope: Scope): Scope {
    showDuring(scope, this.logo);
    this.logo.x = 0;
    const sway = scope.move(this.logo).loop();
    for (const x of [SWAY, 0, -SWAY, 0]) sway.to({ x }, 1000);
    return scope;
  }
}

/** The older page, which silences the music as soon as it opens. */
export class GameSongPage extends GameLetterSongPage {
  protected override init(): void {
    super.init();
    SoundManager.silenceMusic(this.scope);
  }
}
