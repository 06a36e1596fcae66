/** Something that the clock will do, until it is stopped. */
export interface Timer {
  stop(): void;
}

interface Due extends Timer {
  at: number;
  /** Among things due at one moment, motions end before timers fire; then the older goes first. */
  rank: number;
  run: () => void;
}

/** The longest stretch that games take in one step. */
const LONGEST_FRAME = 100;
/** The longest that is caught up with: after a stall the app goes on where it was. */
const LONGEST_DELAY = 300;
const FRAME = 1000 / 60;

/**
 * The one clock of the app: timers, motions, figures, clips and the ends of sounds run by it. The stage feeds
 * it, the app's pause stops it, and a test turns it by hand. What is due runs in the order in which it falls due.
 */
export class Clock {
  now = 0;
  /** Stands for now, though the display goes on. */
  isStill = false;
  #stood = 0;
  #queue: Due[] = [];
  #frames = new Set<() => void>();
  #count = 0;
  /** Where the display's last frame ends, and when that was drawn. */
  #shown = { to: -1, at: 0 };

  /** As `now`, but it goes on while the clock stands. */
  get lived(): number {
    return this.now + this.#stood;
  }

  /** What has already passed, but will be counted from now on; nothing while the clock is turned by hand. */
  get late(): number {
    const { to, at } = this.#shown;
    return this.now > to ? 0 : to - this.now + Math.min(performance.now() - at, LONGEST_DELAY);
  }

  /** Runs once, `ms` from now; a delay of 0 waits for the next frame. */
  after(ms: number, run: () => void): Timer {
    return this.#add(ms, run, 1);
  }

  /** Runs at once, or else when the clock goes on. */
  whenGoing(run: () => void): void {
    if (this.isStill) this.after(0, run);
    else run();
  }

  /** As `after`, but ahead of the timers that are due at the same moment. */
  motionEnd(ms: number, run: () => void): Timer {
    return this.#add(ms, run, 0);
  }

  /** Runs every `ms`, as often as that fits into a frame. */
  every(ms: number, run: () => void): Timer {
    const step = Math.max(1, ms);
    const due = this.#add(step, () => {
      due.at += step;
      this.#insert(due);
      run();
    });
    return due;
  }

  /** Runs at the end of every frame. */
  frame(run: () => void): Timer {
    const once = () => run();
    this.#frames.add(once);
    return { stop: () => void this.#frames.delete(once) };
  }

  /** What has passed since the display's last frame: a slow one counts as several. */
  catchUp(elapsed: number): void {
    let left = Math.min(elapsed, LONGEST_DELAY);
    if (this.isStill) {
      this.#stood += left;
      return;
    }
    this.#shown = { to: this.now + left, at: performance.now() };
    for (; left > LONGEST_FRAME; left -= LONGEST_FRAME) this.tick(LONGEST_FRAME);
    this.tick(left);
    this.#shown.to = this.now;
  }

  /** One frame. */
  tick(elapsed: number): void {
    const end = this.now + Math.min(elapsed, LONGEST_FRAME);
    for (let next = this.#queue[0]; next && next.at <= end; next = this.#queue[0]) {
      this.#queue.shift();
      this.now = Math.max(this.now, next.at);
      next.run();
    }
    this.now = end;
    for (const run of [...this.#frames]) if (this.#frames.has(run)) run();
  }

  /** Lets `ms` pass, frame by frame. */
  advance(ms: number): void {
    const end = this.now + ms;
    // The last frame reaches the end exactly, for what is due just then.
    for (let left = ms; left > 0; left = end - this.now) this.tick(left < FRAME + 1e-6 ? left : FRAME);
  }

  /** How many timers and frame steps are alive. */
  get alive(): number {
    return this.#queue.length + this.#frames.size;
  }

  #add(ms: number, run: () => void, rank = 1): Due {
    const due: Due = {
      at: this.now + Math.max(0, ms),
      rank: rank * 2 ** 40 + this.#count++,
      run,
      stop: () => {
        due.run = () => {};
        const i = this.#queue.indexOf(due);
        if (i >= 0) this.#queue.splice(i, 1);
        due.at = Number.POSITIVE_INFINITY;
      },
    };
    this.#insert(due);
    return due;
  }

  #insert(due: Due): void {
    if (due.at === Number.POSITIVE_INFINITY) return;
    const queue = this.#queue;
    let i = queue.length;
    while (i > 0 && isBefore(due, queue[i - 1]!)) i--;
    queue.splice(i, 0, due);
  }
}

const isBefore = (a: Due, b: Due) => a.at < b.at || (a.at === b.at && a.rank < b.rank);

export const clock = new Clock();
