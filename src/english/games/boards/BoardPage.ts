import { ClockPage } from "#english/ClockPage";

const REST_MS = 1000;

/** A board that is worked on until it is done. Its pieces take their touches in the one `round` of the level. */
export abstract class BoardPage extends ClockPage {
  /** The last move is made. The clock runs on for a moment, but can't take the win away. */
  protected done(then?: () => void): void {
    this.round.end();
    if (this.isLastLevel) this.finishLesson();
    this.play.after(REST_MS, () => {
      then?.();
      this.endLevel();
    });
  }

  protected override timeUp(): void {
    if (!this.round.ended) super.timeUp();
  }
}
