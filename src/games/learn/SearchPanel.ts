import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { Skinned } from "#platform/view/Component";
import { GameSearchSkin } from "#skins/games/choose";
import { QuestionGame } from "../QuestionGame";
import type { ItemCard } from "../shared/ItemCard";

/** Grey cards lie about; the one that is named gets its colours when it is found. */
export class SearchPanel extends Skinned(GameSearchSkin, QuestionGame<WordItem>) {
  static get Ins(): SearchPanel {
    return single(SearchPanel);
  }

  protected override readonly rules = { music: "bgm_4_mp3", fresh: true, flashFirst: true };
  /** The cards that are still grey. */
  readonly grey = new Set<ItemCard>();

  protected override initData(): void {
    super.initData();
    this._items = this._items.slice(0, this.cards.length);
  }

  protected override initUI(): void {
    super.initUI();
    this.grey.clear();
    Utils.shuffle([...this.cards]).forEach((card, i) => {
      const item = this._items[i];
      card.visible = item !== undefined;
      if (!item) return;
      card.cell.setData(item);
      card.isGrey = true;
      this.grey.add(card);
    });
  }

  protected override addEvents(): void {
    super.addEvents();
    this.play.tap(this.Img_Play, () => this.say(this.item.sound));
  }

  protected override ask({ sound }: WordItem): void {
    this.say(sound);
    for (const card of this.grey) this.question.tap(card, () => this.#judge(card));
  }

  /** Two cards may have the same name, as a great letter and its small one: then either is right. */
  #judge(card: ItemCard): void {
    const { id, sound } = card.Data!;
    if (id !== this.item.id && sound !== this.item.sound) {
      this.wrong();
      return;
    }
    this.right();
    this.grey.delete(card);
    card.isGrey = false;
    this.nextAfter(1000);
  }
}
