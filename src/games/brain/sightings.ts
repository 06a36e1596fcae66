import { between, shuffle, someOf } from "#platform/chance";

const CARDS = 6;

/** Four to nine animals to remember, and six cards to find them among: at least one shows an animal that was there. */
export function drawSighting(names: readonly string[]): { seen: string[]; cards: string[] } {
  const seen = shuffle([...names]).slice(0, between(4, 10));
  const cards = someOf(names, CARDS);
  if (!cards.some((name) => seen.includes(name))) cards[between(0, CARDS)] = seen[0]!;
  return { seen, cards };
}
