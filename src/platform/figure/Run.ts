import { clock, type Timer } from "../clock";

/** A stretch of time that the clock plays so many times, or for ever. */
export class Run {
  #start = clock.now;
  #left: number;
  #held?: number;
  #timer?: Timer;
  #onRound?: (isLast: boolean) => void;

  /** `times` 0 is for ever. */
  constructor(
    readonly duration: number,
    times: number,
  ) {
    this.#left = times || Number.POSITIVE_INFINITY;
    if (times) this.#wait();
  }

  get isPlaying(): boolean {
    return this.#held === undefined;
  }

  /** Milliseconds into the present round; the whole duration after the last. */
  get time(): number {
    return this.#held ?? (clock.now - this.#start) % this.duration;
  }

  /** Hears the end of every round. An endless run that nobody hears needs no timer, so it can be forgotten. */
  set onRound(heard: ((isLast: boolean) => void) | undefined) {
    this.#onRound = heard;
    if (heard && !this.#timer && this.isPlaying) this.#wait();
  }

  /** Stays where it is. */
  stop(): void {
    this.#held ??= this.time;
    this.#timer?.stop();
  }

  #wait(): void {
    this.#start = clock.now - this.time;
    this.#timer = clock.motionEnd(this.duration - this.time, () => {
      this.#timer = undefined;
      this.#start = clock.now;
      if (--this.#left === 0) this.#held = this.duration;
      else if (this.#onRound || Number.isFinite(this.#left)) this.#wait();
      this.#onRound?.(this.#left === 0);
    });
  }
}
