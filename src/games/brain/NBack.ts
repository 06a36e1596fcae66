import { between, chance } from "#platform/chance";

const CELLS = 9;
/** A level uses only the first pictures of its topic. */
const PICTURES = 5;
const FIRST_PICTURES = 3;
/** How often a trial repeats an older one on purpose. */
const REPEATS = 2 / 9;
const PASS_PERCENT = 60;

export interface Trial {
  cell: number;
  picture: string;
}

/** What a trial can have in common with an older one. */
export type Trait = keyof Trial;
const traits: Trait[] = ["cell", "picture"];

/**
 * A level of pictures that flash one after another in nine cells. The child tells when the cell, or the picture,
 * is the same as `n` trials before.
 */
export class NBack {
  readonly total: number;
  readonly right = { cell: 0, picture: 0 };
  readonly wrong = { cell: 0, picture: 0 };
  readonly #trials: Trial[] = [];
  readonly #pressed = new Set<Trait>();

  constructor(
    readonly n: number,
    readonly pictures: readonly string[],
  ) {
    this.total = 30 + n;
  }

  /** How many trials there have been. */
  get count(): number {
    return this.#trials.length;
  }

  /** The next trial, or nothing after the last. What was missed in the one before counts as wrong by then. */
  next(): Trial | undefined {
    // Nobody is late for the last trial: the level is over.
    if (this.count === this.total) return undefined;
    for (const trait of traits) {
      if (!this.#pressed.has(trait) && this.isRepeated(trait)) this.wrong[trait]++;
    }
    this.#pressed.clear();
    const trial = this.#draw();
    this.#trials.push(trial);
    return trial;
  }

  /** Whether the trial on show repeats the one `n` before it. */
  isRepeated(trait: Trait): boolean {
    const older = this.#older(this.count - 1);
    return older !== undefined && older[trait] === this.#trials.at(-1)![trait];
  }

  /** The child says that a trait is repeated. Nothing comes of it twice, or before there is an older trial. */
  press(trait: Trait): boolean | undefined {
    if (!this.#older(this.count - 1) || this.#pressed.has(trait)) return undefined;
    this.#pressed.add(trait);
    const isRight = this.isRepeated(trait);
    this[isRight ? "right" : "wrong"][trait]++;
    return isRight;
  }

  /** The share of right answers in percent; nothing before the first answer. */
  get percent(): number | undefined {
    const right = this.right.cell + this.right.picture;
    const all = right + this.wrong.cell + this.wrong.picture;
    return all > 0 ? (right * 100) / all : undefined;
  }

  get isPassed(): boolean {
    return (this.percent ?? 0) >= PASS_PERCENT;
  }

  #older(index: number): Trial | undefined {
    return this.#trials[index - this.n];
  }

  #draw(): Trial {
    const older = this.#older(this.count);
    const cell = between(0, CELLS);
    if (!older) return { cell, picture: this.pictures[this.count % FIRST_PICTURES]! };
    const isSame = () => chance.random() < REPEATS;
    return {
      cell: isSame() ? older.cell : cell,
      picture: isSame() ? older.picture : this.pictures[between(0, PICTURES)]!,
    };
  }
}
