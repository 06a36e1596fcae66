import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";
import type { Cell } from "./cells";
import { invite } from "./invite";
import { once } from "./once";

const FIRST_MS = 1000;
/** From one cell's peek to its neighbour's. */
const TURN_MS = 2500;
const TOUCH_MS = 9000;

/** Three hidden pictures show themselves for a moment, one after another; then the child touches one. */
export class PeekRow extends View {
  cells: Cell[] = [];
  #dealt?: Scope;
  #isReady = false;

  get isOpen(): boolean {
    return this.#isReady && !this.#dealt!.ended;
  }

  /** The cells take touches for as long as the round lasts, and stay until the row is cleared. */
  deal(cells: Cell[], peekMs: number, round: Scope, picked: (cell: Cell) => void): void {
    this.clear();
    const dealt = round.child();
    this.#dealt = dealt;
    this.cells = cells;
    for (const [i, cell] of cells.entries()) {
      this.addChild(cell).x = (i - (cells.length - 1) / 2) * cell.pitch;
      cell.zoom = 0;
      dealt.move<View>(cell).to({ zoom: 1 }, 300, ease.backOut);
      dealt.after(FIRST_MS + i * TURN_MS, () => cell.reveal(dealt));
      dealt.after(FIRST_MS + i * TURN_MS + peekMs, () => cell.conceal(dealt));
    }
    dealt.after(TOUCH_MS, () => {
      this.#isReady = true;
      invite(cells, dealt);
      for (const cell of cells) {
        const pick = once(() => cell.pick(dealt, () => picked(cell)));
        dealt.touch(cell, { begin: () => cells.some(({ isTurning }) => isTurning) || pick() });
      }
    });
  }

  clear(): void {
    this.#dealt?.end();
    this.#isReady = false;
    this.cells = [];
    this.destroyChildren();
  }
}
