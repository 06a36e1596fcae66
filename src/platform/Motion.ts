import { clock, type Timer } from "./clock";
import { type Ease, ease } from "./ease";

/** The members of T that hold a number, so that they can be moved. */
type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

type Step = (start: number) => void;

/**
 * A chain of moves, waits and calls on one object. Each move starts from the values that the object has by
 * then, and several chains may run on one object. It begins with the next frame, at the time when it was made.
 */
export class Motion<T extends object = object> implements Timer {
  static #running = new WeakMap<object, Set<Motion>>();

  /** Stops all chains that move this object. */
  static stopAll(target: object): void {
    for (const motion of [...(Motion.#running.get(target) ?? [])]) motion.stop();
  }

  #steps: Step[] = [];
  #next = 0;
  #loop = false;
  #timer?: Timer;
  #frame?: Timer;

  constructor(readonly target: T) {
    const running = Motion.#running.get(target) ?? new Set();
    Motion.#running.set(target, running.add(this as Motion));
    const start = clock.now;
    this.#timer = clock.motionEnd(0, () => this.#advance(start));
  }

  /** Moves the target's numbers to these values. */
  to(values: Numbers<T>, ms: number, by: Ease = ease.linear): this {
    return this.#add((start) => {
      const object = this.target as Record<string, number>;
      const moves = Object.entries(values as Record<string, number>).map(([key, to]) => {
        const from = object[key]!;
        return { key, from, by: to - from, to };
      });
      this.#frame = clock.frame(() => {
        const part = by(Math.min(1, (clock.now - start) / ms));
        for (const move of moves) object[move.key] = move.from + move.by * part;
      });
      this.#timer = clock.motionEnd(start + ms - clock.now, () => {
        this.#frame?.stop();
        for (const move of moves) object[move.key] = move.to;
        this.#advance(start + ms);
      });
    });
  }

  wait(ms: number): this {
    return this.#add((start) => {
      this.#timer = clock.motionEnd(start + ms - clock.now, () => this.#advance(start + ms));
    });
  }

  call(run: () => void): this {
    return this.#add((start) => {
      run();
      if (this.#timer) this.#advance(start);
    });
  }

  /** Begins again after the last step, for ever. */
  loop(): this {
    this.#loop = true;
    return this;
  }

  stop(): void {
    this.#timer?.stop();
    this.#frame?.stop();
    this.#timer = undefined;
    Motion.#running.get(this.target)?.delete(this as Motion);
  }

  #add(step: Step): this {
    this.#steps.push(step);
    return this;
  }

  #advance(start: number): void {
    if (this.#next === this.#steps.length && this.#loop) this.#next = 0;
    const step = this.#steps[this.#next++];
    if (step) step(start);
    else this.stop();
  }
}
