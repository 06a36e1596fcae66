import { shuffle } from "#platform/chance";

export const ROWS = 2;
export const COLUMNS = 3;
/** The piece that the others change places with. */
const BLANK = ROWS * COLUMNS - 1;

const placeOf = (cell: number) => ({ row: Math.floor(cell / COLUMNS), column: cell % COLUMNS });

const distance = (a: number, b: number): number => {
  const [from, to] = [placeOf(a), placeOf(b)];
  return Math.abs(from.row - to.row) + Math.abs(from.column - to.column);
};

/** A picture in pieces, out of order. */
export class SlideCore {
  /** The piece in each cell, in reading order; each piece has the number of the cell that it belongs into. */
  readonly order = Array.from({ length: ROWS * COLUMNS }, (_, i) => i);

  constructor() {
    do shuffle(this.order);
    while (!this.#canBeSolved);
  }

  get isSolved(): boolean {
    return this.order.every((piece, cell) => piece === cell);
  }

  /** Moves a piece into the blank, if that is beside it, and tells whether it is. */
  slide(piece: number): boolean {
    const [cell, blank] = [this.order.indexOf(piece), this.order.indexOf(BLANK)];
    if (distance(cell, blank) !== 1) return false;
    this.order[blank] = piece;
    this.order[cell] = BLANK;
    return true;
  }

  /** Every slide changes both the pieces' parity and the blank's, so that their sum stays even. */
  get #canBeSolved(): boolean {
    const { order } = this;
    const swapped = order.flatMap((piece, cell) => order.slice(cell + 1).filter((later) => later < piece));
    return (swapped.length + distance(order.indexOf(BLANK), BLANK)) % 2 === 0;
  }
}
