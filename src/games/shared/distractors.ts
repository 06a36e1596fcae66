import type { WordItem } from "#course/records";
import { shuffle } from "#platform/chance";

/**
 * Wrong answers for a question, drawn from everything the game has; none of them sounds like the right one, but they
 * may be equal. There are at most as many as the game has extra items, and for a count of 0 just as many.
 */
export function drawFromAll<Item extends Pick<WordItem, "id" | "sound">>(
  target: Item,
  items: readonly Item[],
  extra: readonly Item[],
  count: number,
): Item[] {
  return shuffle([...items, ...extra])
    .filter(({ id, sound }) => id !== target.id && sound !== target.sound)
    .slice(0, Math.min(count || extra.length, extra.length));
}

/** Wrong answers for a question from the game's own items, each once; for a count of 0 all of them. */
export function drawOthers<Item extends Pick<WordItem, "id">>(
  target: Item,
  items: readonly Item[],
  count: number,
): Item[] {
  const others = new Map(shuffle([...items]).map((item) => [item.id, item]));
  others.delete(target.id);
  return [...others.values()].slice(0, count || others.size);
}
