import { screens } from "#core/screens";
import { GameSoundPage } from "../games/boards/GameSoundPage";
import type { Levels } from "../words";
import { itemsOf, letters } from "./items";
import { LetterGame } from "./LetterGame";

/** The speaker says a letter's items; the child finds them among the silhouettes. The next letter follows. */
export class GameLetterSoundPage extends LetterGame(GameSoundPage) {
  protected override get soundImages(): Levels {
    return [itemsOf(this.objType)];
  }

  /** Fewer shadows leave some of them empty. */
  protected override placesFor(): number {
    return 6;
  }

  protected override mark(): void {}

  protected enterNextGame(): void {
    const next = letters[letters.indexOf(this.objType) + 1];
    if (next) screens.get("categoryLetterPage").showGameLetter(next.toUpperCase());
  }
}
