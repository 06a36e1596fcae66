import type { Cell, Named } from "#games/shared/boards/cells";
import { LinkCore } from "#games/shared/boards/LinkCore";

export type GameElement = Cell<Named>;

const up = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const down = (first: number, last: number) => up(last, first).reverse();

/**
 * The link-up board of the English course. Two tiles of one row or column may be joined through any side of the ring,
 * others only through its left side.
 */
export class ConnectLogic extends LinkCore<Named> {
  /** The first path that is open, from the left tile to the right one. */
  override getPath(one: GameElement, other: GameElement): GameElement[] | undefined {
    if (one === other) return undefined;
    const [a, b] = (one.col - other.col || one.row - other.row) < 0 ? [one, other] : [other, one];
    return [[], ...this.#corners(a, b)]
      .map((corners) => [...new Set([a, ...corners, b])])
      .find((path) => this.isOpen(path));
  }

  /** Two tiles that can still be joined. */
  prompt(): GameElement[] | undefined {
    const tiles = this.cells.flat().filter(({ data }) => data);
    return tiles
      .flatMap((a, i) => tiles.slice(i + 1).map((b): [GameElement, GameElement] => [a, b]))
      .find(([a, b]) => this.join(a, b));
  }

  /** Where a path may turn, in the order in which that is tried. */
  #corners(a: GameElement, b: GameElement): GameElement[][] {
    const { cells, rows, cols } = this;
    const alongRow = (row: number) => [a, b].map(({ col }) => cells[row]![col]!);
    const alongColumn = (col: number) => [a, b].map(({ row }) => cells[row]![col]!);
    if (a.row === b.row) return [...down(a.row - 1, 0), ...up(a.row + 1, rows + 1)].map(alongRow);
    if (a.col === b.col) return [...down(a.col - 1, 0), ...up(a.col + 1, cols + 1)].map(alongColumn);
    const lower = Math.max(a.row, b.row);
    return [...[...down(lower, 1), ...up(lower + 1, rows)].map(alongRow), ...up(0, cols).map(alongColumn)];
  }
}
