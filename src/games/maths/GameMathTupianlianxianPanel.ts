/*
 * Deals pairs of pictures into two rows for the child to join. ask fills the cards and hands
 * LinkGame's join the number of pairs, moving on a second after it reports back; praise says the
 * voice of a pair.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { PicturePairItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import type { Picture } from "#platform/view/Picture";
import { GameMathTupianlianxianSkin } from "#skins/games/link";
import type { LinkCard } from "../shared/LinkCard";
import { LinkGame } from "../shared/LinkGame";

/** Join each picture with the one that belongs to it, round after round. */
export class GameMathTupianlianxianPanel extends Skinned(
  GameMathTupianlianxianSkin,
  LinkGame<PicturePairItem, LinkCard<Picture>>,
) {
  static get Ins(): GameMathTupianlianxianPanel {
    return single(GameMathTupianlianxianPanel);
  }

  protected override readonly rules = {
    music: "spring_festival_2019_normal_mp3",
    opening: ["连一连_mp3", 1000] as const,
    winMs: 1000,
  };

  protected override ask({ choose }: PicturePairItem): void {
    this.L_Progress.init(choose.length);
    [this.upper, this.lower].forEach((row, i) => {
      // Each row is shuffled by itself, and from a copy, so the item's own list keeps its order.
      Utils.shuffle([...choose]).forEach((pictures, place) => {
        const card = row[place]!;
        // An entry holds the upper picture, the lower one, and the key that both cards share,
        // which also names the voice.
        card.pair = pictures[2];
        card.content.source = pictures[i]!;
        card.content.fit(150);
      });
    });
    this.join(choose.length, () => this.nextAfter(1000));
  }

  protected override praise({ pair }: LinkCard): void {
    this.say(`${pair}_mp3`);
  }
}
