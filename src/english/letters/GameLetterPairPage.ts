import { screens } from "#core/screens";
import { PairPage } from "../games/boards/PairPage";
import { FlipCard } from "../pieces/FlipCard";
import { pairItemsOf } from "./items";
import { LetterGame } from "./LetterGame";

/** From a card's touch to its voice. */
const VOICE_MS = 300;

/** Turns faster than its sisters. */
class LetterPairCell extends FlipCard {
  override readonly turnTime = 600;
}

/** Pairs of a letter's two forms; each level adds the next of its items, and ten seconds. */
export class GameLetterPairPage extends LetterGame(PairPage, "touch_mp3") {
  protected override readonly endTime = 0;
  protected override readonly Card = LetterPairCell;

  protected get pairImages(): string[] {
    return pairItemsOf(this.objType);
  }

  override get totalLevel(): number {
    return this.pairImages.length - 1;
  }

  protected override get levelTime(): number {
    return 60 + 10 * this.currentLevel;
  }

  protected override draw(): string[] {
    return this.pairImages.slice(0, this.currentLevel + 2);
  }

  protected override sayWord(item: string): void {
    this.level.after(VOICE_MS, () => super.sayWord(item));
  }

  protected override praise(): void {
    this.level.after(VOICE_MS, () => this.sound("goodjob_mp3"));
  }

  protected enterNextGame(): void {
    screens.get("categoryLetterPage").showGameLetterCut(this.objType);
  }
}
