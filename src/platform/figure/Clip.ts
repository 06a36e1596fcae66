import { Container, Sprite } from "pixi.js";
import type { Timer } from "../clock";
import type { ClipData } from "../resources/bundle";
import { missing } from "../resources/missing";
import { res } from "../resources/Resources";
import { View } from "../view/View";
import { Run } from "./Run";

/** A picture that changes frame by frame. Frames are counted from 1; it starts on the first. */
export class Clip extends View {
  /** Nothing when there is no such clip. */
  static make(name: string): Clip | undefined {
    const data = res.clip(name);
    return data && new Clip(name, data);
  }

  /** Frames a second, from the next play on. */
  frameRate: number;
  #film = new Container<Sprite>();
  #first = 1;
  #last = 1;
  #shown = 0;
  #run?: Run;
  #onComplete = new Set<() => void>();

  private constructor(
    name: string,
    readonly data: ClipData,
  ) {
    super({ label: name });
    this.frameRate = data.frameRate;
    this.addChild(this.#film);
    this.#show(1);
    const { width, height } = this.#film.children[0]!.texture;
    this.sized(width * (data.scale ?? 1), height * (data.scale ?? 1));
    this.onRender = () => this.#show(this.frame);
  }

  get frame(): number {
    if (!this.#run) return this.#first;
    const { time, duration } = this.#run;
    const count = this.#last - this.#first + 1;
    return this.#first + Math.min(count - 1, Math.floor((time / duration) * count));
  }

  /** Plays all frames so many times, 0 for ever, and stays on the last one. */
  play(times = 1): this {
    return this.#play(1, this.data.frames.length, times);
  }

  /** Plays the run of that name and stays on its last frame. */
  gotoAndPlay(label: string, times = 1): this {
    const run = this.data.labels?.[label];
    if (run) return this.#play(...run, times);
    missing.report("motion", `${label} of ${this.label}`);
    return this;
  }

  /** Hears when the last time round has ended. A listener given twice hears it once. */
  onComplete(heard: () => void): Timer {
    this.#onComplete.add(heard);
    return { stop: () => void this.#onComplete.delete(heard) };
  }

  override layout(): void {
    const { width, height } = this.#film.children[0]!.texture;
    this.#film.scale.set(this.width / width, this.height / height);
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#run?.stop();
    super.destroy(options);
  }

  #play(first: number, last: number, times: number): this {
    this.#run?.stop();
    this.#first = first;
    this.#last = last;
    this.#run = new Run(((last - first + 1) * 1000) / this.frameRate, times);
    if (times) {
      this.#run.onRound = (isLast) => {
        if (isLast) for (const heard of [...this.#onComplete]) heard();
      };
    }
    return this;
  }

  #show(frame: number): void {
    if (frame === this.#shown) return;
    this.#shown = frame;
    const pictures = this.data.frames.slice(this.data.adds ? 0 : frame - 1, frame);
    while (this.#film.children.length > pictures.length) this.#film.children.at(-1)!.destroy();
    pictures.forEach((key, i) => {
      const sprite = this.#film.children[i] ?? this.#film.addChild(new Sprite());
      sprite.texture = res.texture(key)!;
    });
  }
}
