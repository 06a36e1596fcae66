import { Utils } from "#core/Utils";
import { HeartsPage } from "#english/HeartsPage";
import { drawAnd } from "#english/pieces/draw";
import { between, shuffle } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { CutSkin } from "#skins/english/cut";
import type { eCutCell } from "./eCutCell";
import { FIRST_TURN_MS, MARK_MS, TURN_MS, throwUp } from "./throwUp";

/** From the last turn's outcome to the level's end. */
const LAST_MS = 1500;

/** Pictures fly up; the child touches the one whose word was said, before it falls. */
export class GameCutPage extends Skinned(CutSkin, HeartsPage) {
  protected override readonly startsOver = true;
  /** The word of the turn. */
  currentString = "";
  /** The words that are still to come. */
  #words: string[] = [];
  /** The turn has had a touch: its word's picture may fall for free. */
  #isSettled = false;

  /** How many pictures are drawn for a turn; the word's own joins them if it isn't among them. */
  protected get drawn(): number {
    return between(2, 4);
  }

  protected deal(): void {
    this.#words = shuffle([...this.levelWords]);
    this.expectWord(this.#words.at(-1)!);
    this.air.destroyChildren();
    this.play.after(FIRST_TURN_MS, () => this.#playWordSound());
  }

  /** Shows and sounds how a touch or a fall went. */
  protected judge(isRight: boolean): void {
    this.#isSettled = true;
    this.marks.show(isRight, this.level, MARK_MS);
    if (isRight) this.sound("buling_mp3");
    else this.addFailed();
  }

  #playWordSound(): void {
    const word = this.#words.pop()!;
    this.currentString = word;
    this.#isSettled = false;
    this.nameWord(word);
    const some = drawAnd(word, this.levelWords, this.drawn);
    throwUp(some, this.air, this.level, this.newRound(), {
      asked: word,
      touched: (cell) => this.touched(cell),
      fallen: ({ cutString }) => {
        if (cutString === word && !this.#isSettled) this.settle(false);
      },
    });
    const next = this.#words.at(-1);
    if (!next) return;
    this.expectWord(next);
    this.play.after(TURN_MS, () => this.#playWordSound());
  }

  protected touched(cell: eCutCell): void {
    Utils.btnClickEff();
    this.splashEffectFun(cell);
    this.settle(cell.cutString === this.currentString);
  }

  /** The last turn ends the level, however it goes. */
  protected settle(isRight: boolean): void {
    this.judge(isRight);
    if (this.#words.length > 0) return;
    if (isRight) this.endLevel(true, LAST_MS);
    else this.play.after(LAST_MS, () => this.endLevel());
  }
}
