import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import { againButton, blackboard, letterSpot } from "#skins/english/letterGames";
import type { Spot } from "#skins/english/stickSpots";
import { StickPage } from "../games/boards/StickPage";
import type { Silhouette } from "../pieces/Silhouette";
import type { Levels } from "../words";
import { drillOf } from "./items";
import { LetterGame } from "./LetterGame";

/** A letter's items stand on a blackboard as silhouettes; the child drags each picture onto its own. */
export class GameLetterStickFindPage extends LetterGame(StickPage, "touch_mp3") {
  protected override readonly endTime = 0;

  protected override get stickImages(): Levels {
    return [drillOf(this.objType)];
  }

  protected override init(): void {
    this.board.addChildAt(blackboard(), 0);
    this.nextLevel.pin = { ...this.nextLevel.pin, centerX: 70 };
    super.init();
  }

  protected override spotOf(_item: string, index: number): Spot {
    return letterSpot(index, this.stickImages[0]!.length);
  }

  /** Of two equal silhouettes only one is right, so the second waits unseen until the first is filled. */
  protected override ask(shape: Silhouette): void {
    super.ask(shape);
    const open = this.stickImgObj.filter(({ isRevealed }) => !isRevealed);
    for (const one of open) one.visible = one === open.find(({ word }) => word === one.word);
  }

  protected override placed(): void {}

  /** A win may be played again, too. */
  protected override offerWays(win: boolean, shown: Scope): void {
    super.offerWays(win, shown);
    if (!win) return;
    const again = this.addChild(againButton());
    shown.own(() => again.destroy({ children: true }));
    shown.tap(again, () => {
      Utils.btnClickEff();
      this.restartLevel();
    });
  }

  protected enterNextGame(): void {
    screens.get("categoryLetterPage").showGameLetterPair(this.objType);
  }
}
