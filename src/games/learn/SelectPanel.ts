/*
 * Sets up a game of rising cards that RisingGame runs, and picks the wrong cards for it. They are
 * drawn from the game's own items together with the optional interferenceItems; an item without
 * interferenceNum asks for none.
 */
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { Skinned } from "#platform/view/Component";
import { GameSelectSkin } from "#skins/games/choose";
import { drawFromAll } from "../shared/distractors";
import { RisingGame } from "../shared/RisingGame";

/** Catch the letter, the syllable or the word that was named. */
export class SelectPanel extends Skinned(GameSelectSkin, RisingGame<WordItem>) {
  static get Ins(): SelectPanel {
    return single(SelectPanel);
  }

  protected override readonly rules = {
    music: "spring_festival_2019_normal_mp3",
    grounds: ["dsbg02_png", "dsbg07_png"],
    scenery: true,
    fresh: true,
  };

  protected override getInterference(item: WordItem): WordItem[] {
    return drawFromAll(item, this._items, this.take("interferenceItems", []), item.interferenceNum ?? 0);
  }
}
