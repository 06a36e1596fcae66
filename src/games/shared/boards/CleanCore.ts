import { oneOf } from "#platform/chance";
import { type Cell, makeCells, type Named } from "./cells";

/** An item that came down from one cell to another. */
export interface Fall<Item> {
  to: Cell<Item>;
  from: Cell<Item>;
}

const MOST_DEALS = 100;

/** The swap board: two neighbours change places, and equal items that then touch each other are cleared. */
export class CleanCore<Item extends Named> {
  readonly cells: Cell<Item>[][];
  readonly #all: Cell<Item>[];

  constructor(
    readonly items: readonly Item[],
    rows = 4,
    cols = 4,
    /** The smallest group that is cleared. */
    readonly least = 2,
  ) {
    this.cells = makeCells(rows, cols);
    this.#all = this.cells.flat();
    this.deal();
  }

  /** Fills the board so that nothing can be cleared before the first swap, but something by it. */
  deal(): void {
    for (let i = 0; i === 0 || (!this.findSwap() && i < MOST_DEALS); i++) {
      for (const cell of this.#all) cell.data = undefined;
      for (const cell of this.#all) cell.data = this.drawUnlike(this.neighbours(cell));
    }
  }

  neighbours({ row, col }: Cell<Item>): Cell<Item>[] {
    return [
      this.cells[row + 1]?.[col],
      this.cells[row]?.[col + 1],
      this.cells[row - 1]?.[col],
      this.cells[row]?.[col - 1],
    ].filter((cell) => cell !== undefined);
  }

  /** Swaps the items of two cells if that makes groups. */
  change(one: Cell<Item>, other: Cell<Item>): Cell<Item>[][] {
    swap(one, other);
    const groups = this.check([one, other]);
    if (groups.length === 0) swap(one, other);
    return groups;
  }

  /** The groups that these cells are in, or all groups. */
  check(cells: readonly Cell<Item>[] = this.#all): Cell<Item>[][] {
    const groups: Cell<Item>[][] = [];
    for (const cell of cells) if (!groups.flat().includes(cell)) groups.push(this.grow(cell));
    return groups.filter((group) => group.length >= this.least);
  }

  /** Two cells whose swap makes a group; without any the board is dead. */
  findSwap(): [Cell<Item>, Cell<Item>] | undefined {
    for (const one of this.#all) {
      for (const other of this.neighbours(one)) {
        if (this.change(one, other).length === 0) continue;
        swap(one, other);
        return [one, other];
      }
    }
    return undefined;
  }

  clean(groups: readonly Cell<Item>[][]): void {
    for (const cell of groups.flat()) cell.data = undefined;
  }

  /** Lets the items fall into the empty cells below them, column by column from the left. */
  fall(): Fall<Item>[] {
    const falls: Fall<Item>[] = [];
    for (const to of [...this.#all].reverse().sort((a, b) => a.col - b.col)) {
      if (to.data) continue;
      const above = this.cells.slice(0, to.row).reverse();
      const from = above.find((row) => row[to.col]!.data)?.[to.col];
      if (!from) continue;
      to.data = from.data;
      from.data = undefined;
      falls.push({ to, from });
    }
    return falls;
  }

  /** Puts new items into the cells that are still empty, and returns these cells. */
  refill(): Cell<Item>[] {
    const empty = [...this.#all].reverse().filter(({ data }) => !data);
    for (const cell of empty) cell.data = this.drawNew(cell);
    return empty;
  }

  /** The equal items that touch each other, from this cell on. */
  protected grow(cell: Cell<Item>): Cell<Item>[] {
    const group = [cell];
    for (const member of group) {
      for (const next of this.neighbours(member)) {
        if (next.data?.id === cell.data?.id && !group.includes(next)) group.push(next);
      }
    }
    return group;
  }

  /** What comes after the items that fell. */
  protected drawNew(_to: Cell<Item>): Item {
    return oneOf(this.items);
  }

  protected drawUnlike(cells: readonly Cell<Item>[]): Item {
    const others = this.items.filter(({ id }) => cells.every(({ data }) => data?.id !== id));
    return oneOf(others.length > 0 ? others : this.items);
  }
}

function swap<Item>(one: Cell<Item>, other: Cell<Item>): void {
  [one.data, other.data] = [other.data, one.data];
}
