import { drawWith } from "#english/pieces/draw";
import { between, shuffle } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { CutFindSkin } from "#skins/english/cut";
import type { eCutCell } from "./eCutCell";
import { PointsPage } from "./PointsPage";
import { FIRST_TURN_MS, MARK_MS, TURN_MS, throwUp } from "./throwUp";

/** A win waits for its last points to land. */
const LANDING_MS = 1000;

/** Pictures fly up again and again; the one whose word was said gives points, another costs some. */
export class GameCutFindPage extends Skinned(CutFindSkin, PointsPage) {
  protected readonly goals = [100, 120, 150];
  /** The word of the turn. */
  currentString = "";

  protected deal(): void {
    this.air.destroyChildren();
    const words = shuffle([...this.levelWords]);
    this.expectWord(words[0]!);
    this.play.after(FIRST_TURN_MS, () => this.#playWordSound(words));
  }

  protected override makeStars(win: boolean): void {
    // The last points fly on, but cost no more time.
    this.timeGroup.stop();
    this.level.after(win ? LANDING_MS : 0, () => super.makeStars(win));
  }

  /** Asks for the first of these words, which then goes to the end of the row. */
  #playWordSound([word = "", ...others]: string[]): void {
    if (this.isWon) {
      this.endLevel();
      return;
    }
    this.currentString = word;
    this.nameWord(word);
    throwUp(drawWith(word, others, between(2, 5)), this.air, this.level, this.newRound(), {
      asked: word,
      touched: (cell) => this.#touched(cell),
    });
    const next = [...others, word];
    this.expectWord(next[0]!);
    this.play.after(TURN_MS, () => this.#playWordSound(next));
  }

  #touched(cell: eCutCell): void {
    const isRight = cell.cutString === this.currentString;
    this.sound("touch_mp3");
    this.splashEffectFun(cell);
    this.marks.show(isRight, this.level, MARK_MS);
    if (isRight) this.addScore(cell);
    else this.addFailed(cell);
    // What has been won can't be lost again.
    if (this.isWon) this.round.end();
  }
}
