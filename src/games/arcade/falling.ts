/** A card, or what it falls into, by its middle. */
interface Thing {
  x: number;
  y: number;
  width: number;
  height: number;
}

const top = ({ y, height }: Thing) => y - height / 2;
const bottom = ({ y, height }: Thing) => y + height / 2;

/** Whether a card's lower edge is so deep below a basket's rim, and its upper edge not yet so far. */
export const isCaught = (card: Thing, basket: Thing, depth: number, reach: number): boolean =>
  bottom(card) >= top(basket) + depth &&
  top(card) < top(basket) + reach &&
  Math.abs(card.x - basket.x) < card.width / 1.5;

export const isOnLine = (card: Thing, y: number): boolean => top(card) < y && bottom(card) >= y;

/** Where so many cards stand side by side, the margin away from both ends and with equal gaps. */
export function rowOf(count: number, side: number, width: number, margin: number): number[] {
  if (count === 1) return [width / 2];
  const first = margin + side / 2;
  return Array.from({ length: count }, (_, i) => first + (i * (width - 2 * first)) / (count - 1));
}
