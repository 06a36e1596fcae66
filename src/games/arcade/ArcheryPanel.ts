import { GameArcherySkin } from "../../../resource/eui_skins/games/archery";
import { Scenery } from "../../core/effects/Scenery";
import { single } from "../../core/single";
import { Skinned } from "../../platform/view/Component";
import { ArcheryGame } from "./ArcheryGame";

/** Shoot at the letter, the syllable or the word that was named. */
export class ArcheryPanel extends Skinned(GameArcherySkin, ArcheryGame) {
  static get Ins(): ArcheryPanel {
    return single(ArcheryPanel);
  }

  protected override readonly rules = { music: "bgm_5_mp3", grounds: ["dsbg08_png", "dsbg06_png"] };
  readonly #scenery = new Scenery(this, "game");

  protected override initUI(): void {
    super.initUI();
    this.#scenery.walk(this.scope);
  }

  protected override passed(): void {
    this.nextAfter(1000);
  }
}
