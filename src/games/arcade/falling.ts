/** A card, or what it falls into, by its middle. */
interface Thing {
  x: number;
  y: number;
  width: number;
  height: number;
}

const top = ({ y, height }: Thing) => y - height / 2;
const bottom = ({ y, height }: Thing) => y + height / 2;

/** How far below the rim a card's upper edge may be and still be caught. */
const REACH = 50;

/** Whether a card has sunk so deep into a basket, and hasn't passed it. */
export const isCaught = (card: Thing, basket: Thing, depth: number): boolean =>
  bottom(card) >= top(basket) + depth &&
  top(card) < top(basket) + REACH &&
  Math.abs(card.x - basket.x) < card.width / 1.5;

export const isOnLine = (card: Thing, y: number): boolean => top(card) < y && bottom(card) >= y;

/** Where so many cards stand side by side, the margin away from both ends and with equal gaps. */
export function rowOf(count: number, side: number, width: number, margin: number): number[] {
  if (count === 1) return [width / 2];
  const first = margin + side / 2;
  return Array.from({ length: count }, (_, i) => first + (i * (width - 2 * first)) / (count - 1));
}
