import { type Board, isNextTo, type Way, wayTo } from "./routes";

/** The way that the child draws from one end towards the other, in as many strokes as it likes. */
export class Route {
  /** In the order in which they were reached; the first is the end where the route began. */
  readonly cells: number[] = [];
  /** Where it leaves each cell. */
  readonly ways = new Map<number, Way>();
  #way: Way = "up";
  #last = -1;

  constructor(readonly board: Board) {}

  /** A finger may begin at either end until the route leads anywhere, and later anywhere on the route. */
  begin(cell: number): boolean {
    if (this.cells.length < 2 && this.board.ends.includes(cell)) this.cells.splice(0, 1, cell);
    this.#last = cell;
    return this.cells.includes(cell);
  }

  /** The finger came to a cell. Where it has been before, the route is shortened to there. */
  extend(cell: number): void {
    if (cell === this.#last) return;
    this.#way = wayTo(this.#last, cell) ?? this.#way;
    if (this.cells.includes(cell)) {
      for (const gone of this.cells.splice(this.cells.indexOf(cell) + 1)) this.ways.delete(gone);
      this.ways.delete(cell);
    } else {
      this.ways.set(this.#last, this.#way);
      this.cells.push(cell);
    }
    this.#last = cell;
  }

  /** It reaches the other end, or the cell beside it. */
  get isComplete(): boolean {
    const last = this.cells.at(-1);
    const goal = this.board.ends.find((end) => end !== this.cells[0]);
    return last !== undefined && goal !== undefined && (last === goal || isNextTo(last, goal));
  }
}
