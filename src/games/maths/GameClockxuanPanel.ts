/*
 * Sets a clock to the item's angles and offers times to choose from. The right one is confirmed by
 * the item's sound, and the next question follows when that has been said.
 */
import { single } from "#core/single";
import type { ClockItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameClockxuanSkin } from "#skins/games/clocks";
import { ChoiceGame } from "./ChoiceGame";
import { numberRules } from "./rules";

/** Read a clock. */
export class GameClockxuanPanel extends Skinned(GameClockxuanSkin, ChoiceGame<ClockItem>) {
  static get Ins(): GameClockxuanPanel {
    return single(GameClockxuanPanel);
  }

  protected override readonly rules = { ...numberRules, opening: ["请选择正确答案_mp3", 500] as const };

  protected override ask({ shizhenRotation, fenzhenRotation, choose, answer, sound }: ClockItem): void {
    // These are degrees for the hands, not a time, and must agree with the answer, since nothing
    // here compares the two.
    this.clock.set(shizhenRotation, fenzhenRotation);
    this.offer(choose, answer, () => this.confirm(sound));
  }
}
