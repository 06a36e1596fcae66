import { clock } from "#platform/clock";

const DOUBLE_TAP_MS = 600;

/** A handler for which a double tap is one. */
export function once(run: () => void): () => void {
  let last = Number.NEGATIVE_INFINITY;
  return () => {
    if (clock.now - last < DOUBLE_TAP_MS) return;
    last = clock.now;
    run();
  };
}
