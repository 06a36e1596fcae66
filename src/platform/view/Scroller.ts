import { clamp } from "../clamp";
import { clock, type Timer } from "../clock";
import { Scope } from "../Scope";
import { Shape } from "./Shape";
import { View } from "./View";

/** How far a finger may tremble before it scrolls instead of tapping. */
const TREMBLE = 12;
/** A finger that hasn't moved for longer has stopped, and flings nothing. */
const REST_MS = 100;

/**
 * A window on something larger, which one finger drags: the last that came down. What fits into it stays where it
 * was put. It keeps its place while it is off the stage.
 */
export class Scroller extends View {
  /** Called when the content has come to rest after a drag. */
  onRest?: () => void;
  readonly #window = new Shape();
  readonly #scope = new Scope();
  #glide?: Timer;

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

  stopMotion(): void {
    this.#glide?.stop();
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
    let last = { x: 0, y: 0 };
    let speed = { x: 0, y: 0 };
    let movedAt = 0;
    let way = 0;
    let dragging = false;
    this.#scope.touch(this, {
      begin: ({ x, y, finger }) => {
        this.stopMotion();
        leader = finger;
        last = { x, y };
        speed = { x: 0, y: 0 };
        way = 0;
        dragging = false;
      },
      move: ({ x, y, finger }) => {
        if (finger !== leader) return;
        const { ways, content } = this;
        const dx = ways.horizontal && content.width > this.width ? last.x - x : 0;
        const dy = ways.vertical && content.height > this.height ? last.y - y : 0;
        way += Math.abs(dx) + Math.abs(dy);
        last = { x, y };
        if (!dragging && way < TREMBLE) return;
        dragging = true;
        this.#scope.keepFromTapping(finger);
        speed = { x: dx, y: dy };
        movedAt = clock.now;
        this.#by(dx, dy);
      },
      end: ({ finger }) => {
        if (finger !== leader || !dragging) return;
        if (clock.now - movedAt > REST_MS) speed = { x: 0, y: 0 };
        this.#glide = clock.frame(() => {
          speed = { x: speed.x * 0.94, y: speed.y * 0.94 };
          this.#by(speed.x, speed.y);
          if (Math.abs(speed.x) + Math.abs(speed.y) >= 0.5) return;
          this.stopMotion();
          this.onRest?.();
        });
      },
    });
  }

  #by(dx: number, dy: number): void {
    if (dx) this.scrollX += dx;
    if (dy) this.scrollY += dy;
  }
}
