import type { WordItem } from "#course/records";
import { chance, oneOf } from "#platform/chance";

/** A mushroom, which may carry an item, or a gap. */
export interface JumpPlace {
  isMushroom: boolean;
  item?: WordItem;
}

/** Makes the track as it goes on. Two gaps never follow each other, so who leaps over one lands well. */
export class JumpCore {
  #wasMushroom = true;

  constructor(readonly items: readonly WordItem[]) {}

  next(): JumpPlace {
    const isMushroom = !this.#wasMushroom || chance.random() > 0.5;
    this.#wasMushroom = isMushroom;
    const item = isMushroom && chance.random() > 0.5 ? oneOf(this.items) : undefined;
    return { isMushroom, item };
  }
}
