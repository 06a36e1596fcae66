import { SoundManager } from "#core/SoundManager";
import { DBCenter } from "#course/DBCenter";
import type { OpenCloseItem } from "#course/items";
import { hiddenCharacter } from "#skins/games/covers";
import { Cover } from "../shared/Cover";

/** A picture or a character behind a cover. */
export class OpencloseCell extends Cover {
  constructor(
    /** The name of the picture, or the character, that hides here. */
    readonly frontString: string,
    kind: OpenCloseItem["donghua"],
  ) {
    super(kind, DBCenter.CurentProject === "sz" ? hiddenCharacter(frontString) : frontString);
  }

  override open(): void {
    SoundManager.playEffect(`${this.kind}Open_mp3`);
    super.open();
  }
}
