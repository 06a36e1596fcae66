import { along, apart, type Line, nearest, type Point } from "./lines";

/** What a pen writes: a stroke that judges the finger. */
export interface Piece {
  readonly stroke: { readonly way: Line };
  /** Whether a touch here begins a trace. */
  begin(at: Point): boolean;
  move(at: Point): "on" | "lost" | "done";
  /** The finger was lifted before the end. */
  end(): void;
}

/** Ways are compared at places this far apart. */
const STEP = 10;
/** Two pieces this near to one another touch. */
const TOUCHING = 25;
/** Between these places of a piece, a finger that comes from the one before has set out on it. */
const SET_OUT = { from: 2, to: 12 };

const placesOf = ({ stroke }: Piece) => along(stroke.way, STEP);

/** Whether the pen gets from the end of one way to the start of the next without leaving them. */
const leadsOn = (way: Line, next: Line) =>
  nearest(next, way.at(-1)!).off < TOUCHING || nearest(way, next[0]!).off < TOUCHING;

/** One finger writes the pieces of a sign in their order. Where they hang together it needn't be lifted. */
export class Pen<P extends Piece> {
  readonly #left: P[];
  #finger?: number;
  /** The way just written, while the finger is between that and the next. */
  #comesFrom?: Line;

  constructor(
    pieces: readonly P[],
    readonly onWritten: () => void,
  ) {
    this.#left = [...pieces];
  }

  /** The one whose turn it is. */
  get piece(): P | undefined {
    return this.#left[0];
  }

  down(finger: number, at: Point): void {
    if (this.#finger !== undefined && !this.#comesFrom) return;
    if (!this.piece?.begin(at)) return;
    this.#finger = finger;
    this.#comesFrom = undefined;
    if (this.piece.stroke.way.length === 1) this.move(finger, at);
  }

  move(finger: number, at: Point): void {
    const { piece } = this;
    if (finger !== this.#finger || !piece) return;
    if (this.#comesFrom && !this.#setsOut(piece, this.#comesFrom, at)) return;
    this.#comesFrom = undefined;
    const result = piece.move(at);
    if (result === "lost") this.#finger = undefined;
    if (result === "done") this.#goOn(placesOf(piece));
  }

  up(finger: number): void {
    if (finger !== this.#finger) return;
    this.#finger = undefined;
    if (!this.#comesFrom) this.piece?.end();
  }

  #goOn(written: Line): void {
    this.#left.shift();
    if (this.piece && leadsOn(written, placesOf(this.piece))) this.#comesFrom = written;
    else this.#finger = undefined;
    this.onWritten();
  }

  #setsOut(piece: P, from: Line, at: Point): boolean {
    // Where the last piece ended in the midst of this one, a finger that rests there hasn't.
    if (apart(piece.stroke.way[0]!, at) > apart(from.at(-1)!, at) + STEP) return false;
    const { index, off } = nearest(placesOf(piece), at);
    return index >= SET_OUT.from && index <= SET_OUT.to && off <= nearest(from, at).off && piece.begin(at);
  }
}
