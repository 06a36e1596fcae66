/*
 * Deals the same items into two rows, the item itself above and its `imgs` below, each row
 * shuffled on its own. Both cards of an item carry its id as `pair`; through it a touched card
 * finds its way back to the item and its sound.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { NumberLinkItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameShuzidaojulianxianSkin } from "#skins/games/link";
import type { LinkCard } from "../shared/LinkCard";
import { LinkGame } from "../shared/LinkGame";

/** Join each number with as many things. */
export class GameShuzidaojulianxianPanel extends Skinned(
  GameShuzidaojulianxianSkin,
  LinkGame<NumberLinkItem, LinkCard>,
) {
  static get Ins(): GameShuzidaojulianxianPanel {
    return single(GameShuzidaojulianxianPanel);
  }

  protected override readonly rules = { flashFirst: true, scenery: true };

  /** All items at once. */
  protected override ask(): void {
    const deal = <Card extends LinkCard>(cards: Card[], show: (card: Card, item: NumberLinkItem) => void) => {
      // A copy is shuffled, so `_items` keeps its order even if the shuffle works in place. A row
      // needs at least as many cards as there are items.
      Utils.shuffle([...this._items]).forEach((item, i) => {
        const card = cards[i]!;
        card.pair = item.id;
        show(card, item);
      });
    };
    deal(this.upper, ({ content }, item) => content.setData(item));
    deal(this.lower, ({ content }, { imgs }) => content.show(imgs));
    this.join(this._items.length, () => this.winAfter(1000));
  }

  protected override touched(card: LinkCard, isChosen: boolean): void {
    const item = this._items.find(({ id }) => id === card.pair)!;
    if (isChosen) this.say(item.sound);
    SoundManager.playEffect("touch_mp3");
    this.splashEffectFun(card);
  }
}
