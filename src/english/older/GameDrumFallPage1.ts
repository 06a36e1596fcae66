/*
 * Fits the drum game to an upright screen with its own skin, beat sound and ground, a level time
 * of 99 at every level, and `vs: true` on opening.
 */
import { Skinned } from "#platform/view/Component";
import { DrumFallUprightSkin } from "#skins/english/olderAction";
import { GameDrumFallPage } from "../games/action/GameDrumFallPage";

/** The drums on a phone that is held upright. */
export class GameDrumFallPage1 extends Skinned(DrumFallUprightSkin, GameDrumFallPage) {
  protected override readonly beatSound = "click_mp3";
  protected override readonly plainGround = "SimpleBackVertical";

  protected override get levelTime(): number {
    return 99;
  }

  override open(): void {
    super.open({ vs: true });
  }
}
