import { CleanCore } from "#games/shared/boards/CleanCore";
import type { Cell, Named } from "#games/shared/boards/cells";
import { shuffle } from "#platform/chance";

/** Each column of a new board holds four items in a row of the list, from this one on. */
const FIRST_OF_COLUMN = [0, 2, 1, 3];

const WAYS = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/** The swap board whose equal items vanish in straight lines. */
export class MatchCore<Item extends Named> extends CleanCore<Item> {
  /** Lays a board on which ten swaps make a line, all of them in the middle. */
  override deal(): void {
    const items = shuffle([...this.items]);
    const lowest = this.cells.length - 1;
    for (const cell of this.cells.flat()) cell.data = items[FIRST_OF_COLUMN[cell.col]! + lowest - cell.row];
  }

  protected override grow(cell: Cell<Item>): Cell<Item>[] {
    return this.lineAt(cell, cell.data);
  }

  /** The cell, and what equals the item straight above, below and beside it, as far as they follow one another. */
  lineAt(cell: Cell<Item>, item?: Item): Cell<Item>[] {
    const line = [cell];
    for (const [down, right] of WAYS) {
      const next = ({ row, col }: Cell<Item>) => this.cells[row + down]?.[col + right];
      for (let one = next(cell); one?.data && one.data.id === item?.id; one = next(one)) line.push(one);
    }
    return line;
  }

  /** A new item makes no line. */
  protected override drawNew(to: Cell<Item>): Item {
    return this.drawUnlike(this.neighbours(to));
  }
}
