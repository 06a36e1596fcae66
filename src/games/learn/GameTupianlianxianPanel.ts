/*
 * Lays out one question for the linking game: each entry of choose becomes a word card in the
 * upper row and a picture card in the lower one, tied together by the same pair value. When both
 * rows are filled, join gets the number of pairs and a callback that goes on to the next question.
 * The pair value is also the name of the clip that praise plays.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { PictureLinkItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameTupianlianxianSkin } from "#skins/games/choose";
import type { LinkCard } from "../shared/LinkCard";
import { LinkGame } from "../shared/LinkGame";

/** Join each word with its picture. */
export class GameTupianlianxianPanel extends Skinned(
  GameTupianlianxianSkin,
  LinkGame<PictureLinkItem, LinkCard>,
) {
  static get Ins(): GameTupianlianxianPanel {
    return single(GameTupianlianxianPanel);
  }

  protected override readonly rules = {
    music: "bgm_12_mp3",
    opening: ["连一连_mp3", 1000] as const,
    winMs: 1000,
    fresh: true,
  };

  protected override ask({ choose }: PictureLinkItem): void {
    this.L_Progress.init(choose.length);
    // The rows are shuffled separately, so a word's place tells nothing about its picture's. Each
    // shuffle gets a copy, which leaves the item's own list in order.
    Utils.shuffle([...choose]).forEach(([word, , pair], i) => {
      const card = this.upper[i]!;
      card.pair = pair;
      card.content.setData(undefined, word, Utils.getRandom(1, 6));
      card.content.setSize(264, 120);
    });
    Utils.shuffle([...choose]).forEach(([, picture, pair], i) => {
      // Each row needs at least choose.length cards.
      const card = this.lower[i]!;
      card.pair = pair;
      card.content.source = picture;
      card.content.fit(270);
    });
    this.join(choose.length, () => this.nextAfter(1000));
  }

  protected override praise({ pair }: LinkCard): void {
    this.say(`${pair}_mp3`);
  }
}
