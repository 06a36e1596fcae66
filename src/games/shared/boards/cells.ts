import { oneOf, shuffle } from "#platform/chance";

/** Two items with the same id are equal. */
export interface Named {
  id: string;
}

/** A place on a board, counted from the upper left. Without an item it is empty. */
export interface Cell<Item> {
  readonly row: number;
  readonly col: number;
  data?: Item;
}

export const makeCells = <Item>(rows: number, cols: number): Cell<Item>[][] =>
  Array.from({ length: rows }, (_, row) => Array.from({ length: cols }, (_, col) => ({ row, col })));

/**
 * Draws items for so many cells, each twice, and shuffles them. As long as there are others, no id is drawn again
 * once `most` cells have it.
 */
export function drawPairs<Item extends Named>(items: readonly Item[], count: number, most = count): Item[] {
  const drawn: Item[] = [];
  while (drawn.length < count) {
    const free = items.filter(({ id }) => drawn.filter((one) => one.id === id).length < most);
    const item = oneOf(free.length > 0 ? free : items);
    drawn.push(item, item);
  }
  return shuffle(drawn);
}
