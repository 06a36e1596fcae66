import type { PointData } from "pixi.js";
import { clamp } from "../clamp";
import { clock, type Timer } from "../clock";
import { Scope } from "../Scope";
import { Shape } from "./Shape";
import { View } from "./View";

/** How far a finger may tremble before it scrolls instead of tapping. */
const TREMBLE = 12;
/** A finger that hasn't moved for longer has stopped, and flings nothing; how fast it was is measured over as long. */
const REST_MS = 100;
const FRAME_MS = 1000 / 60;
/** What a glide keeps of its speed in that time. */
const SLOWING = 0.94;
/** Units in a frame: what glides no faster has all but come to rest, and ends soon. */
const CREEP = 2;
const LEAST = 0.5;

/**
 * A window on something larger, which one finger drags: the last that came down. What fits into it stays where it
 * was put. It keeps its place while it is off the stage.
 */
export class Scroller extends View {
  /** Called when the content has come to rest after a drag, by itself or under a finger. */
  onRest?: () => void;
  readonly #window = new Shape();
  readonly #scope = new Scope();
  #glide?: Timer;
  /** How far it goes in a frame. */
  #pace = 0;

  constructor(
    readonly content: View,
    readonly ways: { horizontal?: boolean; vertical?: boolean },
  ) {
    super();
    this.addChild(this.#window, content);
    this.mask = this.#window.draw;
    this.#listen();
  }

  /** How far the content has been moved to the left and up. */
  get scrollX(): number {
    return -this.content.x;
  }

  set scrollX(value: number) {
    this.content.x = -clamp(value, 0, this.content.width - this.width);
  }

  get scrollY(): number {
    return -this.content.y;
  }

  set scrollY(value: number) {
    this.content.y = -clamp(value, 0, this.content.height - this.height);
  }

  /** After a change of width: no more than the content's end comes into the window. */
  keepInRange(): void {
    this.scrollX += 0;
  }

  /** Moves a part whose x is its middle into the window's, unless all of it can be seen. */
  bringIntoView({ x, width }: View): void {
    if (Math.abs(x - this.scrollX - this.width / 2) <= (this.width - width) / 2) return;
    this.stopMotion();
    this.scrollX = x - this.width / 2;
  }

  stopMotion(): void {
    this.#glide?.stop();
    this.#pace = 0;
  }

  override layout(): void {
    this.#window?.draw.clear().rect(0, 0, this.width, this.height).fill(0);
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#scope.end();
    this.stopMotion();
    super.destroy(options);
  }

  #listen(): void {
    let leader: number | undefined;
    let start: PointData;
    /** Where the finger has lately been, and when. */
    let trail: (PointData & { at: number })[] = [];
    let dragging = false;
    this.#scope.touch(this, {
      begin: ({ x, y, finger, at }) => {
        // Whoever stops a glide doesn't mean what happens to be under the finger.
        if (this.#pace > CREEP) this.#scope.keepFromTapping(finger);
        const isGliding = this.#pace > 0;
        this.stopMotion();
        if (isGliding) this.onRest?.();
        leader = finger;
        start = { x, y };
        trail = [{ x, y, at }];
        dragging = false;
      },
      move: ({ x, y, finger, at }) => {
        if (finger !== leader) return;
        const step = this.#between(trail.at(-1)!, { x, y });
        trail.push({ x, y, at });
        while (trail.length > 2 && trail[0]!.at < at - REST_MS) trail.shift();
        const way = this.#between(start, { x, y });
        if (!dragging && Math.abs(way.x) + Math.abs(way.y) < TREMBLE) return;
        dragging = true;
        this.#scope.keepFromTapping(finger);
        this.#by(step);
      },
      end: ({ finger, at }) => {
        if (finger !== leader || !dragging) return;
        const [first, last] = [trail[0]!, trail.at(-1)!];
        const thrown = this.#between(first, last);
        const frames = clamp(last.at - first.at, FRAME_MS, REST_MS) / FRAME_MS;
        let speed = at - last.at > REST_MS ? 0 : 1 / frames;
        let { now } = clock;
        this.#glide = clock.frame(() => {
          const left = speed * SLOWING ** ((clock.now - now) / FRAME_MS);
          // As far as the speeds of all frames until now together.
          const way = ((speed - left) * SLOWING) / (1 - SLOWING);
          const { x, y } = this.content;
          this.#by({ x: thrown.x * way, y: thrown.y * way });
          speed = left;
          now = clock.now;
          this.#pace = (Math.abs(thrown.x) + Math.abs(thrown.y)) * speed;
          const isAtEnd = this.content.x === x && this.content.y === y;
          if (this.#pace >= LEAST && !isAtEnd) return;
          this.stopMotion();
          this.onRest?.();
        });
      },
    });
  }

  /** How far the content follows a finger on its way between two places. */
  #between(from: PointData, to: PointData): PointData {
    const { ways, content } = this;
    return {
      x: ways.horizontal && content.width > this.width ? from.x - to.x : 0,
      y: ways.vertical && content.height > this.height ? from.y - to.y : 0,
    };
  }

  #by({ x, y }: PointData): void {
    if (x) this.scrollX += x;
    if (y) this.scrollY += y;
  }
}
