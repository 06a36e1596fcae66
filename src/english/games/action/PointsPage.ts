import { ClockPage } from "#english/ClockPage";
import type { GoalScore } from "#english/pieces/GoalScore";
import type { WordPlate } from "#english/pieces/WordPlate";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";

const POINTS = 10;

/**
 * A game for points against the clock. A level whose goal is reached ends with the clock's next second, but who leaves
 * before that has finished the lesson, too.
 */
export abstract class PointsPage extends ClockPage {
  abstract readonly L_Score: GoalScore;
  abstract override readonly plate: WordPlate;

  protected override readonly startsOver: boolean = true;
  /** The goals of the first levels; those after them ask for as much as the last of these. */
  protected abstract readonly goals: readonly number[];

  protected get isWon(): boolean {
    return this.L_Score.CurentScore >= this.L_Score.MaxScore;
  }

  protected override prepare(): void {
    super.prepare();
    this.showInLevel(this.L_Score);
    this.L_Score.init(this.goals[this.currentLevel] ?? this.goals.at(-1)!, () => {
      if (this.isLastLevel) this.finishLesson();
    });
    this.play.every(1000, () => {
      if (this.isWon) this.endLevel();
    });
  }

  protected override timeUp(): void {
    this.endLevel(this.isWon);
  }

  /** Points for so many pictures fly from the one that earned them. */
  protected addScore(from: View, pictures = 1): void {
    this.sound("coin_mp3");
    this.L_Score.add(POINTS * pictures, from.middleIn(stage.root));
  }

  /** A wrong picture costs points if there are any; tells whether it did. */
  protected addFailed(from: View): boolean {
    this.sound("fail_mp3");
    if (this.L_Score.CurentScore < POINTS) return false;
    this.L_Score.add(-POINTS, from.middleIn(stage.root));
    return true;
  }
}
