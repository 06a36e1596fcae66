import type { Drawing } from "#art/pictures/drawing";

/** A large background takes a hundred megabytes while it is drawn or encoded. */
const PIXELS_AT_A_TIME = 12_000_000;

/** The pixels of a drawing. How wide a text is, only its letters tell. */
export const pixelsOf = ({ width, height }: Drawing, density: number): number =>
  (width || height) * height * density ** 2;

/** Makes something of each item, of only so many pixels at a time, however many cores there are. */
export async function inTurns<T, R>(
  items: T[],
  size: (item: T) => number,
  make: (item: T) => Promise<R>,
): Promise<R[]> {
  const made: Promise<R>[] = [];
  const busy = new Set<Promise<R>>();
  let left = PIXELS_AT_A_TIME;
  for (const item of items) {
    // Fractions wouldn't add up to the whole again, for which the largest wait.
    const pixels = Math.min(Math.ceil(size(item)), PIXELS_AT_A_TIME);
    while (left < pixels) await Promise.race(busy);
    left -= pixels;
    const one = make(item).finally(() => {
      left += pixels;
      busy.delete(one);
    });
    busy.add(one);
    made.push(one);
  }
  return Promise.all(made);
}
