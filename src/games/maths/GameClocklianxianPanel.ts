/*
 * Deals the clocks of an item to the upper cards and their times to the lower ones, and asks the
 * next item a second after the last pair is joined. A clock and its time carry the same text as
 * their pair, which is what links them.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { ClockLinkItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameClocklianxianSkin } from "#skins/games/clocks";
import type { LinkCard } from "../shared/LinkCard";
import { LinkGame } from "../shared/LinkGame";
import { numberRules } from "./rules";

/** Join each clock with its time, round after round. */
export class GameClocklianxianPanel extends Skinned(
  GameClocklianxianSkin,
  LinkGame<ClockLinkItem, LinkCard>,
) {
  static get Ins(): GameClocklianxianPanel {
    return single(GameClocklianxianPanel);
  }

  protected override readonly rules = {
    music: numberRules.music,
    opening: ["请选择正确答案_mp3", 500] as const,
    winMs: 1000,
  };
  protected override readonly countsLines = true;

  protected override ask({ choose }: ClockLinkItem): void {
    this.L_Progress.init(choose.length);
    // Each row is shuffled by itself, as one shared order would put every time right below its
    // clock. Copies are shuffled, so the item keeps its own order.
    Utils.shuffle([...choose]).forEach(([hour, minute, time], i) => {
      this.upper[i]!.pair = time;
      this.upper[i]!.content.set(hour, minute);
    });
    Utils.shuffle([...choose]).forEach(([, , time], i) => {
      this.lower[i]!.pair = time;
      this.lower[i]!.content.text = time;
    });
    this.join(choose.length, () => this.nextAfter(1000));
  }

  protected override praise({ pair }: LinkCard): void {
    // A pair of "7:30" plays "7.30_mp3"; a pair without a colon is passed over in silence.
    if (pair.includes(":")) this.say(`${pair.replace(":", ".")}_mp3`);
  }
}
