/*
 * Fits the jumping game to one letter, with a click for both hop and score, and equal hop times.
 */
import { GameJumpPage } from "../games/action/GameJumpPage";
import type { Levels } from "../words";
import { jumpItemsOf } from "./items";
import { LetterGame } from "./LetterGame";

/** The lion collects a letter's items. */
export class GameLetterJumpPage extends LetterGame(GameJumpPage) {
  protected override readonly hopSound = "click_mp3";
  protected override readonly scoreSound = "click_mp3";
  protected override readonly hopTime = { 1: 500, 2: 500 };

  protected override get objImages(): Levels {
    return [jumpItemsOf(this.objType)];
  }

  protected override init(): void {
    // The label is changed before `super.init()` runs, so the base's own set-up already meets the
    // new wording and the hidden goal.
    this.L_Score.wording = (points) => `${points} 分`;
    this.L_Score.goal.visible = false;
    super.init();
  }

  /** It stands outside the chain. */
  protected enterNextGame(): void {}
}
