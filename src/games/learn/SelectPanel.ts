import { GameSelectSkin } from "../../../resource/eui_skins/games/choose";
import { Scenery } from "../../core/effects/Scenery";
import { single } from "../../core/single";
import type { WordItem } from "../../course/records";
import { Skinned } from "../../platform/view/Component";
import { drawFromAll } from "../shared/distractors";
import { RisingGame } from "../shared/RisingGame";

const grounds = ["dsbg02_png", "dsbg07_png"];

/** Catch the letter, the syllable or the word that was named. */
export class SelectPanel extends Skinned(GameSelectSkin, RisingGame<WordItem>) {
  static get Ins(): SelectPanel {
    return single(SelectPanel);
  }

  readonly #scenery = new Scenery(this, "game");

  protected override initUI(): void {
    super.initUI();
    this.Img_bg.source = this.take("bg", grounds[this.take("sk", 1) - 1] ?? "");
    this.#scenery.walk(this.scope);
  }

  protected override getInterference(item: WordItem): WordItem[] {
    return drawFromAll(item, this._items, this.take("interferenceItems", []), item.interferenceNum ?? 0);
  }
}
