/*
 * Deals an item's pictures out to shuffled places and leaves the asking to CountGame. Places past
 * the end of imgs are written too, so that they don't keep a picture from the question before.
 */
import { single } from "#core/single";
import type { CountPicturesItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameShuyishuSkin } from "#skins/games/shuyishu";
import { CountGame } from "./CountGame";

/** Count the pictures of one kind. */
export class GameShuyishuPanel extends Skinned(GameShuyishuSkin, CountGame<CountPicturesItem>) {
  static get Ins(): GameShuyishuPanel {
    return single(GameShuyishuPanel);
  }

  protected override showCrowd({ imgs }: CountPicturesItem): void {
    this.shuffled(this.imgs).forEach((place, i) => {
      place.source = imgs[i] ? `${imgs[i]}_png` : "";
      place.fit(110);
    });
  }
}
