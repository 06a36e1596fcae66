import { chance, oneOf } from "#platform/chance";

/** Something to stand on, which may carry an item, or a gap. */
export interface JumpPlace<Item> {
  isFirm: boolean;
  item?: Item;
}

/** Makes the track as it goes on. Two gaps never follow each other, so who leaps over one lands well. */
export class JumpCore<Item> {
  #wasFirm = true;

  constructor(readonly items: readonly Item[]) {}

  next(): JumpPlace<Item> {
    const isFirm = !this.#wasFirm || chance.random() > 0.5;
    this.#wasFirm = isFirm;
    const item = isFirm && chance.random() > 0.5 ? oneOf(this.items) : undefined;
    return { isFirm, item };
  }
}
