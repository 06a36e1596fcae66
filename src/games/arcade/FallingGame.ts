import type { WordItem } from "#course/records";
import { chance } from "#platform/chance";
import { Motion } from "#platform/Motion";
import type { View } from "#platform/view/View";
import { ScoreGame } from "../ScoreGame";
import type { ItemCard } from "../shared/ItemCard";

/** The speed is how far a card falls in this time. */
const STEP_MS = 20;
const DROP_MS = 1000;

/** Things of the lesson and others fall on cards, and the child gets some of them as they pass. */
export abstract class FallingGame extends ScoreGame {
  declare readonly GP_Content: View;

  /** Those that are falling, the oldest first. */
  readonly cards = new Set<ItemCard>();

  protected override initData(): void {
    super.initData();
    this.speed = this.carry("speed", 3);
    this.seconds = this.take("time", 90);
    this.goal = this.take("score", 400);
  }

  protected override begin(): void {
    this.play.own(() => {
      this.cards.clear();
      this.GP_Content.destroyChildren();
    });
    super.begin();
  }

  /** From now on a card falls every second, anywhere between the margins. */
  protected rain(makeCard: () => ItemCard, margin = 0): void {
    const next = () => {
      const item = this.draw([...this._items, ...this.others]);
      if (!item) return;
      const card = makeCard();
      const first = margin + card.width / 2;
      this.drop(card, item, first + chance.random() * (this.GP_Content.width - 2 * first), -card.height / 2);
    };
    next();
    this.play.every(DROP_MS, next);
  }

  /** Lets a card fall from there, behind those that fall already. */
  protected drop(card: ItemCard, item: WordItem, x: number, y: number): void {
    card.cell.setData(item);
    card.position.set(x, y);
    this.GP_Content.addChildAt(card, 0);
    this.cards.add(card);
    const end = this.GP_Content.height + card.height / 2;
    this.play
      .move(card)
      .to({ y: end }, ((end - y) / this.speed) * STEP_MS)
      .call(() => this.missed(card));
  }

  /** A card has fallen out of sight. */
  protected missed(card: ItemCard): void {
    this.discard(card);
  }

  protected discard(card: ItemCard): void {
    this.cards.delete(card);
    card.destroy({ children: true });
  }

  /** A right card goes into what got it, a wrong one is thrown off. Then it counts. */
  protected settle(card: ItemCard, into: View): void {
    const item = card.Data!;
    this.cards.delete(card);
    Motion.stopAll(card);
    const { x, y } = into.middleIn(this.GP_Content);
    this.play
      .move(card)
      .to(this.isRight(item) ? { x, y, zoom: 0.3 } : { y: card.y - 200, alpha: 0 }, 250)
      .call(() => this.discard(card));
    this.count(item, card);
  }
}
