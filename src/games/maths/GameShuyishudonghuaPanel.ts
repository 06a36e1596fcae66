/*
 * Deals an item's animals out to shuffled places, where they play their idle motion, and adds a
 * splash on the option as praise; the counting is left to CountGame.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { CountFiguresItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameShuyishudonghuaSkin } from "#skins/games/shuyishu";
import { CountGame } from "./CountGame";

/** Count the animals of one kind, while they move. */
export class GameShuyishudonghuaPanel extends Skinned(GameShuyishudonghuaSkin, CountGame<CountFiguresItem>) {
  static get Ins(): GameShuyishudonghuaPanel {
    return single(GameShuyishudonghuaPanel);
  }

  protected override showCrowd({ anis }: CountFiguresItem): void {
    this.shuffled(this.aniGroups).forEach((place, i) => {
      const name = anis[i];
      // Emptied before the name is looked at, so that a place without an animal this time doesn't
      // keep the last one.
      place.destroyChildren();
      // The goose is drawn larger than the others.
      if (name) Utils.playDb(name, place, { motion: "idle", scaleX: name === "e" ? 0.4 : 0.6 });
    });
  }

  protected override praise(option: View): void {
    this.splashEffectFun(option);
  }
}
