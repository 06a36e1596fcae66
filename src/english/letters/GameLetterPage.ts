import { screens } from "#core/screens";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { LetterSkin } from "#skins/english/letterGames";
import { TracePage } from "../games/boards/TracePage";
import { LetterGame } from "./LetterGame";

/** The child traces a capital, and on the next page its small letter. */
export class GameLetterPage extends LetterGame(Skinned(LetterSkin, TracePage), "touch_mp3") {
  constructor(letter = "A") {
    super(letter);
  }

  protected get glyph(): string {
    return this.objType;
  }

  protected override get word(): string {
    return this.objType.toLowerCase();
  }

  /** After a loss there is only the way out, so it comes onto the card. */
  protected override offerWays(win: boolean, shown: Scope): void {
    super.offerWays(win, shown);
    if (win) return;
    this.closeBtn.zoom = 1.4;
    this.closeBtn.pin = this.restart.pin;
    this.layout();
  }

  protected enterNextGame(): void {
    const menu = screens.get("categoryLetterPage");
    if (this.glyph === this.word) menu.showGameLetterStickFind(this.word);
    else menu.showGameLetter(this.word);
  }
}
