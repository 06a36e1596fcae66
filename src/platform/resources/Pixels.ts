import { type Container, Sprite } from "pixi.js";
import { Sheet } from "./Sheet";

/** What has left the stage often comes back, so it is kept for a while, and while there is room. */
const KEPT_MS = 10_000;
const ROOM_BYTES = 64e6;

/** So long the last frame may stand, that a screen appears whole and not piece by piece. */
const HOLD_MS = 250;

/** Decodes the sheets of what is on the stage, and lets go of the others. */
export class Pixels {
  #held = new Set<Sheet>();
  #coming = new Set<Promise<void>>();
  #wholeAt = 0;
  #now = 0;

  /** What the decoded sheets take in memory. */
  get bytes(): number {
    let sum = 0;
    for (const sheet of this.#held) sum += sheet.bytes;
    return sum;
  }

  /** To be called before each frame. False while it had better not be drawn yet. */
  follow(root: Container): boolean {
    this.#now = performance.now();
    if (this.#coming.size === 0) this.#wholeAt = this.#now;
    this.#coming.clear();
    this.#visit(root);
    this.#letGo();
    return this.#coming.size === 0 || this.#now > this.#wholeAt + HOLD_MS;
  }

  /** Ends when all that is on the stage has come, or failed to. */
  async settle(root: Container): Promise<void> {
    this.follow(root);
    await Promise.all(this.#coming);
  }

  #visit(view: Container): void {
    if (view instanceof Sprite && view.texture.source instanceof Sheet) this.#show(view.texture.source);
    for (const child of view.children) this.#visit(child);
  }

  #show(sheet: Sheet): void {
    sheet.shownAt = this.#now;
    if (sheet.isDecoded) return;
    this.#held.add(sheet);
    const coming = sheet.decode();
    if (coming) this.#coming.add(coming);
  }

  #letGo(): void {
    let bytes = this.bytes;
    for (const sheet of this.#held) {
      if (sheet.shownAt === this.#now || !sheet.isDecoded) continue;
      if (bytes > ROOM_BYTES || this.#now > sheet.shownAt + KEPT_MS) {
        bytes -= sheet.bytes;
        sheet.dropPixels();
        this.#held.delete(sheet);
      }
    }
  }
}

export const pixels = new Pixels();
