import { HeartsPage } from "#english/HeartsPage";
import { drawWith } from "#english/pieces/draw";
import { swell } from "#games/shared/motions";
import { shuffle } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { digHoles, WhackSkin } from "#skins/english/whack";
import type { WhackCell } from "./WhackCell";

const FIRST_WAVE_MS = 1000;
const WAVE_MS = 4500;
/** From the last wave's outcome to the level's end. */
const LAST_MS = 1500;
/** These play in their own scenery. */
const SCENIC = ["numbers", "family", "body", "professions"];

/** Pictures come up from holes, one more with each level; the child hits the one whose word was said. */
export class GameWhackPage extends Skinned(WhackSkin, HeartsPage) {
  holeArray: WhackCell[] = [];
  /** The words that are still to come. */
  #words: string[] = [];

  protected override get background(): string {
    return SCENIC.includes(this.topic) ? super.background : `${this.topic}WhackBg_png`;
  }

  protected deal(): void {
    this.#words = shuffle([...this.levelWords]);
    this.expectWord(this.#words.at(-1)!);
    this.holeArray = digHoles(this.holes, 2 + this.currentLevel);
    this.play.after(FIRST_WAVE_MS, () => this.#playWordSound());
  }

  #playWordSound(): void {
    const word = this.#words.pop()!;
    const round = this.newRound();
    const drawn = drawWith(word, this.levelWords, this.holeArray.length);
    this.nameWord(word);
    this.sound("touch_mp3");
    // After a hit, also a wrong one, the word's picture sinks for free.
    let isSettled = false;
    this.holeArray.forEach((cell, i) => {
      cell.init(drawn[i]!, this.level, round, () => {
        isSettled = true;
        this.sound("touch_mp3");
        if (cell.objString === word) this.#addScore(cell);
        else this.addFailed();
      });
    });
    round.after(this.holeArray[0]!.waveMs, () => {
      round.end();
      if (!isSettled) this.addFailed();
      this.#endIfLast();
    });
    const next = this.#words.at(-1);
    if (!next) return;
    this.expectWord(next);
    this.play.after(WAVE_MS, () => this.#playWordSound());
  }

  #addScore({ img }: WhackCell): void {
    this.splashEffectFun(img);
    swell(img, this.level, 1.1);
    this.sound("goodjob_mp3");
    this.marks.show(true, this.level);
    this.#endIfLast();
  }

  protected override addFailed(): void {
    this.marks.show(false, this.level);
    super.addFailed();
  }

  /** The last wave ends the level, however it goes. */
  #endIfLast(): void {
    if (this.#words.length === 0) this.endLevel(true, LAST_MS);
  }
}
