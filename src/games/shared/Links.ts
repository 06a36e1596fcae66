import type { PointData } from "pixi.js";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import type { LinkCard } from "./LinkCard";
import { LinkLine } from "./LinkLine";

interface Answers<Card> {
  /** A card was touched; one that is joined already can't be chosen. */
  touched?(card: Card, isChosen: boolean): void;
  /** Two belong together, and their line begins to blink. */
  matched?(): void;
  /** The line has blinked, and stays. */
  joined(one: Card, other: Card): void;
  /** The line has blinked, and is gone. */
  failed(): void;
}

/**
 * Joins the cards of two rows in pairs, until the round ends; the lines leave with it. The first touch chooses a
 * card, the next one another card of its row instead, or the partner. While a wrong line blinks, its own cards are deaf,
 * and no other pair is judged: a child in a hurry loses one heart for it, and none for what it joins next.
 */
export class Links<Card extends LinkCard> {
  #chosen?: Card;
  /** A wrong line blinks. */
  #isRefusing = false;

  constructor(
    readonly rows: readonly (readonly Card[])[],
    /** Where the lines are drawn. */
    readonly lines: View,
    readonly round: Scope,
    readonly answers: Answers<Card>,
  ) {
    for (const card of rows.flat()) {
      card.status = "free";
      round.tap(card, () => this.#touch(card));
    }
    round.own(() => {
      lines.destroyChildren();
    });
  }

  #touch(card: Card): void {
    if (this.#isRefusing && (card.status === "refused" || this.#partnerOf(card))) return;
    const isFree = card.status !== "joined";
    if (isFree) this.#choose(card);
    this.answers.touched?.(card, isFree);
  }

  /** The chosen card, if this one is of the other row. */
  #partnerOf(card: Card): Card | undefined {
    const chosen = this.#chosen;
    return chosen && this.#rowOf(chosen) !== this.#rowOf(card) ? chosen : undefined;
  }

  #choose(card: Card): void {
    const partner = this.#partnerOf(card);
    if (this.#chosen && !partner) this.#chosen.status = "free";
    card.status = "chosen";
    this.#chosen = partner ? undefined : card;
    if (partner) this.#judge(partner, card);
  }

  #judge(one: Card, other: Card): void {
    const isRight = this.fits(one, other);
    const line = new LinkLine(...this.ends(one, other), isRight);
    this.lines.addChild(line);
    for (const card of [one, other]) card.status = isRight ? "joined" : "refused";
    if (isRight) {
      this.answers.matched?.();
      line.blink(this.round, () => this.answers.joined(one, other));
      return;
    }
    this.#isRefusing = true;
    line.blink(this.round, () => {
      this.#isRefusing = false;
      for (const card of [one, other]) card.status = "free";
      line.destroy({ children: true });
      this.answers.failed();
    });
  }

  #rowOf(card: Card): number {
    return this.rows.findIndex((row) => row.includes(card));
  }

  protected fits(one: Card, other: Card): boolean {
    return one.pair === other.pair;
  }

  /** From the lower edge of the upper card to the upper edge of the lower one. */
  protected ends(one: Card, other: Card): [PointData, PointData] {
    const [upper, lower] = [one, other].map((card) => card.boxIn(this.lines)).sort((a, b) => a.y - b.y);
    return [
      { x: upper!.x + upper!.width / 2, y: upper!.bottom },
      { x: lower!.x + lower!.width / 2, y: lower!.y },
    ];
  }
}
