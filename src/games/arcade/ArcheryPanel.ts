import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GameArcherySkin } from "#skins/games/archery";
import { ArcheryGame } from "./ArcheryGame";

/** Shoot at the letter, the syllable or the word that was named. */
export class ArcheryPanel extends Skinned(GameArcherySkin, ArcheryGame) {
  static get Ins(): ArcheryPanel {
    return single(ArcheryPanel);
  }

  protected override readonly rules = {
    music: "bgm_5_mp3",
    grounds: ["dsbg08_png", "dsbg06_png"],
    scenery: true,
  };

  protected override passed(): void {
    this.nextAfter(1000);
  }
}
