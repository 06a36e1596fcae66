import { drawWith } from "#english/pieces/draw";
import { swell } from "#games/shared/motions";
import type { Cell, CellClass } from "./cells";
import type { PeekRow } from "./PeekRow";
import { RoundsPage } from "./RoundsPage";

/** From a right answer until its mark has gone. */
export const MARK_MS = 1000;

/** The child remembers where three pictures hide, and answers with one of them. */
export abstract class PeekPage extends RoundsPage {
  abstract readonly row: PeekRow;

  protected abstract readonly Cell: CellClass;

  protected abstract praise(cell: Cell): void;

  protected tidy(): void {
    this.row.clear();
  }

  /** Hides the round's word and two others of the level. */
  protected peek(): void {
    const cells = drawWith(this.target, this.levelWords, 3).map((word) => new this.Cell(word));
    this.row.deal(cells, 1500 - 300 * this.currentLevel, this.round, (cell) => this.compareBackTouch(cell));
  }

  protected compareBackTouch(cell: Cell): void {
    const isRight = cell.frontString === this.target;
    swell(cell, this.level, 1.2, 100);
    if (!isRight) cell.refuse(this.level);
    this.judge(cell, isRight, () => this.praise(cell));
  }

  protected override makeStars(win: boolean): void {
    if (!this.lingers) this.row.clear();
    super.makeStars(win);
  }

  /** Says the round's sentence once more, when the mark has gone, unless the child has just asked for it. */
  protected repeatAnswer(): void {
    const { answer, cast } = this;
    this.level.after(MARK_MS, () => {
      if (!cast.isSpeaking || !cast.bubble.visible) cast.say(answer);
    });
  }
}
