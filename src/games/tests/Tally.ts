/*
 * Writes the score and the counts of a run into the skin's labels.
 */
import { percent, type TestResult } from "#course/results";
import { Component, Skinned } from "#platform/view/Component";
import { TallySkin } from "#skins/games/tally";

/** How a run went, in numbers. */
export class Tally extends Skinned(TallySkin, Component) {
  show({ rightNum, timuNum }: Pick<TestResult, "rightNum" | "timuNum">): void {
    this.score.text = percent(rightNum, timuNum);
    this.timuNum.text = `共${timuNum}题`;
    this.rightNum.text = rightNum;
    // Unanswered questions count as wrong too: 17 right of 20 leaves 3.
    this.wrongNum.text = timuNum - rightNum;
  }
}
