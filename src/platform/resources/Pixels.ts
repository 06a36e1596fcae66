import { type Container, Sprite } from "pixi.js";
import { isLineSilent } from "../http";
import { turns } from "../turns";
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
  /** Since when frames lack something. */
  #lacksSince = Number.POSITIVE_INFINITY;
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
    this.#coming.clear();
    this.ask(root);
    this.#letGo();
    const isWhole = this.#coming.size === 0;
    this.#lacksSince = isWhole ? Number.POSITIVE_INFINITY : Math.min(this.#lacksSince, this.#now);
    return isWhole || this.#now > this.#lacksSince + HOLD_MS;
  }

  /** Has what is on the stage fetched and decoded. */
  ask(root: Container): void {
    // What can be seen is wanted before the rest.
    const [hidden, seen] = [turns.next(), turns.next()];
    eachPicture(root, (sheet, isShown, view) => {
      sheet.shownAt = this.#now;
      if (sheet.isDecoded) return;
      this.#held.add(sheet);
      const coming = sheet.decode(isShown && isOnScreen(view) ? seen : hidden);
      if (coming) this.#coming.add(coming);
    });
  }

  /** Whether pictures that can be seen on the view are on their way for the first time. */
  isAwaited(view: Container): boolean {
    if (this.#coming.size === 0 || isLineSilent()) return false;
    let isAwaited = false;
    eachPicture(view, (sheet, isShown, picture) => {
      isAwaited ||= isShown && sheet.isNew && isOnScreen(picture);
    });
    return isAwaited;
  }

  /** Ends when all that is on the stage has come, or failed to. */
  async settle(root: Container): Promise<void> {
    this.follow(root);
    await Promise.all(this.#coming);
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

/** Visits the pictures of a view that are cut from sheets. */
function eachPicture(
  view: Container,
  visit: (sheet: Sheet, isShown: boolean, view: Sprite) => void,
  alpha = 1,
): void {
  const left = view.visible ? alpha * view.alpha : 0;
  if (view instanceof Sprite && view.texture.source instanceof Sheet)
    visit(view.texture.source, left > 0, view);
  for (const child of view.children) eachPicture(child, visit, left);
}

function isOnScreen(view: Sprite): boolean {
  const { left, right, top, bottom } = view.getBounds();
  return right > 0 && bottom > 0 && left < innerWidth && top < innerHeight;
}

export const pixels = new Pixels();
