import type { WordItem } from "#course/records";
import { RatedGame, type RatedRules } from "#games/RatedGame";
import type { Cell } from "#games/shared/boards/cells";
import type { ItemCard } from "#games/shared/ItemCard";
import type { View } from "#platform/view/View";

interface BoardRules extends RatedRules {
  card: () => ItemCard;
  /** From the middle of a card to that of the next. */
  pitch: number;
  /** What a record may leave out. */
  rows: number;
  cols: number;
  seconds: number;
}

/** A board of cards that are to be cleared before time is up. */
export abstract class BoardGame extends RatedGame<WordItem> {
  declare readonly GP_Content: View;

  protected abstract override readonly rules: BoardRules;
  readonly cards = new Map<Cell<WordItem>, ItemCard>();

  /** Puts cards on the empty board. */
  protected abstract fill(rows: number, cols: number): void;

  protected override initData(): void {
    this._items = this.carry("items", []);
    this.seconds = this.carry("time", this.rules.seconds);
  }

  protected override begin(): void {
    super.begin();
    if (this._items.length > 0) this.deal();
    else this.win();
  }

  protected deal(): void {
    const { GP_Content, rules } = this;
    // The first is the surface below the cards.
    for (const old of GP_Content.children.slice(1)) old.destroy({ children: true });
    this.cards.clear();
    const [rows, cols] = [this.carry("row", rules.rows), this.carry("col", rules.cols)];
    const [width, height] = [cols * rules.pitch, rows * rules.pitch];
    const room = GP_Content.parent as View;
    GP_Content.zoom = Math.min(room.width / width, room.height / height);
    GP_Content.width = width;
    GP_Content.height = height;
    this.fill(rows, cols);
  }

  protected addCard(cell: Cell<WordItem>): ItemCard {
    const card = this.rules.card();
    card.cell.setData(cell.data!);
    card.position.copyFrom(this.placeOf(cell));
    this.cards.set(cell, card);
    this.GP_Content.addChild(card);
    return card;
  }

  protected placeOf({ row, col }: Pick<Cell<WordItem>, "row" | "col">) {
    const { pitch } = this.rules;
    return { x: (col + 0.5) * pitch, y: (row + 0.5) * pitch };
  }

  protected override onEnd(): void {
    this.player!.StarLevel = this.seconds > 0 ? this.L_Timer.getStarLevel() : 3;
  }
}
