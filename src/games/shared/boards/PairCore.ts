import { PairCellStatusType } from "#core/constants";
import { type Cell, makeCells, type Named } from "./cells";

const { SPACE, BACK, SHOW } = PairCellStatusType;

export interface PairCell<Item> extends Cell<Item> {
  status: number;
}

/** The memory board: cards are turned two at a time, and equal ones leave it. */
export class PairCore<Item extends Named> {
  readonly cells: PairCell<Item>[];
  /** The card that waits for its partner. */
  selected?: PairCell<Item>;

  constructor(items: readonly Item[], rows = 2, cols = 2) {
    this.cells = makeCells<Item>(rows, cols)
      .flat()
      .map((cell, i) => ({ ...cell, data: items[i], status: BACK }));
  }

  get isCleared(): boolean {
    return this.cells.every(({ status }) => status === SPACE);
  }

  /** Turns a card. The second one is judged at once, and the first one returned. */
  select(cell: PairCell<Item>): PairCell<Item> | undefined {
    const first = this.selected;
    this.selected = first ? undefined : cell;
    cell.status = SHOW;
    if (!first) return undefined;
    const status = first.data?.id === cell.data?.id ? SPACE : BACK;
    first.status = status;
    cell.status = status;
    return first;
  }
}
