import { type Cell, makeCells, type Named } from "./cells";

/**
 * The link-up board: two equal pieces leave it if a line with at most two turns can run from one to the other
 * through empty cells. A ring of empty cells lies around the pieces.
 */
export class LinkCore<Item extends Named> {
  readonly cells: Cell<Item>[][];
  /** The piece that waits for its partner. */
  selected?: Cell<Item>;

  constructor(
    items: readonly Item[],
    readonly rows: number,
    readonly cols: number,
  ) {
    this.cells = makeCells(rows + 2, cols + 2);
    const inner = this.cells.slice(1, -1).flatMap((row) => row.slice(1, -1));
    inner.forEach((cell, i) => {
      cell.data = items[i];
    });
  }

  get isCleared(): boolean {
    return this.cells.flat().every(({ data }) => !data);
  }

  /**
   * Selects a piece and tells the path to the one selected before, which it replaces if there is none, or if the piece
   * starts a line of its own.
   */
  select(cell: Cell<Item>, startsLine = false): Cell<Item>[] | undefined {
    const first = startsLine ? undefined : this.selected;
    const path = first && this.join(first, cell);
    this.selected = path ? undefined : cell;
    return path;
  }

  /** Whether these are two equal pieces. */
  isPair(one: Cell<Item>, other: Cell<Item>): boolean {
    return one !== other && one.data !== undefined && one.data.id === other.data?.id;
  }

  /** The path between two pieces, if they are equal. */
  join(one: Cell<Item>, other: Cell<Item>): Cell<Item>[] | undefined {
    return this.isPair(one, other) ? this.getPath(one, other) : undefined;
  }

  /** Takes both ends of a path off the board. */
  clear(path: readonly Cell<Item>[]): void {
    for (const cell of [path[0]!, path.at(-1)!]) cell.data = undefined;
  }

  /** The shortest path between two cells: both, and its corners between them. */
  getPath(from: Cell<Item>, to: Cell<Item>): Cell<Item>[] | undefined {
    const at = (row: number, col: number) => this.cells[row]![col]!;
    const corners = [
      [],
      [at(from.row, to.col)],
      [at(to.row, from.col)],
      ...outward(from.col, this.cols + 2).map((col) => [at(from.row, col), at(to.row, col)]),
      ...outward(from.row, this.rows + 2).map((row) => [at(row, from.col), at(row, to.col)]),
    ];
    return corners
      .map((between) => [from, ...between, to])
      .filter((path) => this.isOpen(path))
      .sort((a, b) => lengthOf(a) - lengthOf(b))[0];
  }

  /** Whether a line can run through these cells, from each straight on to the next. */
  isOpen(path: readonly Cell<Item>[]): boolean {
    const corners = path.slice(1, -1);
    return (
      corners.every(({ data }) => !data) &&
      path.slice(1).every((cell, i) => this.#between(path[i]!, cell)?.every(({ data }) => !data))
    );
  }

  /** The cells between two of a row or a column; none for others, or for a cell and itself. */
  #between(one: Cell<Item>, other: Cell<Item>): Cell<Item>[] | undefined {
    const [rows, cols] = [other.row - one.row, other.col - one.col];
    if ((rows === 0) === (cols === 0)) return undefined;
    return Array.from(
      { length: Math.abs(rows + cols) - 1 },
      (_, i) => this.cells[one.row + Math.sign(rows) * (i + 1)]![one.col + Math.sign(cols) * (i + 1)]!,
    );
  }
}

/** The numbers below `count`: up from a start, then down from it. */
const outward = (start: number, count: number) => [
  ...Array.from({ length: count - start - 1 }, (_, i) => start + 1 + i),
  ...Array.from({ length: start }, (_, i) => start - 1 - i),
];

const lengthOf = (path: readonly Cell<unknown>[]) =>
  path.slice(1).reduce((sum, { row, col }, i) => {
    const last = path[i]!;
    return sum + Math.abs(row - last.row) + Math.abs(col - last.col);
  }, 0);
