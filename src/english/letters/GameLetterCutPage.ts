/*
 * Feeds one letter's items to the cutting game, decides what a touch costs, and hands the same
 * letter on to the listening game through the menu.
 */
import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { between } from "#platform/chance";
import type { eCutCell } from "../games/action/eCutCell";
import { GameCutPage } from "../games/action/GameCutPage";
import type { Levels } from "../words";
import { drillOf } from "./items";
import { LetterGame } from "./LetterGame";

/** A letter's items fly up. After a wrong touch the right one is still to be caught. */
export class GameLetterCutPage extends LetterGame(GameCutPage) {
  protected override get objImages(): Levels {
    return [drillOf(this.objType)];
  }

  protected override get drawn(): number {
    return between(1, 3);
  }

  protected override touched({ cutString }: eCutCell): void {
    Utils.btnClickEff();
    // A wrong touch doesn't settle the round, so its failure can be followed by a second one from
    // `judge` when the right picture is missed.
    if (cutString === this.currentString) this.settle(true);
    else this.addFailed();
  }

  protected override judge(isRight: boolean): void {
    if (!isRight) this.addFailed();
  }

  protected enterNextGame(): void {
    screens.get("categoryLetterPage").showGameLetterSound(this.objType);
  }
}
