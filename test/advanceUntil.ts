import { clock } from "#platform/clock";

const MOST_MS = 120_000;

/** Turns the clock until that is so. It counts, for no time-out ends a loop without a pause. */
export function advanceUntil(isSo: () => boolean, step = 20): void {
  for (let ms = 0; !isSo(); ms += step) {
    if (ms > MOST_MS) throw new Error(`Never came: ${isSo}`);
    clock.advance(step);
  }
}
