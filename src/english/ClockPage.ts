import type { LTimer } from "#core/widgets/LTimer";
import { ClassPage } from "./ClassPage";

/** So long the clock runs on after the last move. */
export const REST_MS = 1000;

/** A game against the clock; the seconds that are left make the stars. */
export abstract class ClockPage extends ClassPage {
  abstract readonly timeGroup: LTimer;

  /** In seconds. */
  protected get levelTime(): number {
    return 99;
  }

  /** Who wins with the last second has earned them all. */
  protected get stars(): number {
    const left = this.timeGroup.Time_Curent;
    if (left <= 0 || left >= 20) return 3;
    return left >= 10 ? 2 : 1;
  }

  protected override prepare(): void {
    super.prepare();
    this.showInLevel(this.timeGroup);
    this.level.own(() => this.timeGroup.stop());
    this.startClock(this.levelTime);
  }

  protected startClock(seconds: number): void {
    this.timeGroup.start(seconds, () => this.timeUp());
  }

  protected timeUp(): void {
    this.endLevel(false);
  }

  /** The last move is made: the clock still counts for the stars, but can't take the win away. */
  protected done(): void {
    this.endLevel(true, REST_MS);
  }

  protected override makeStars(win: boolean): void {
    this.timeGroup.stop();
    super.makeStars(win);
  }
}
