/*
 * Checks how cards are dealt in pairs and how the memory board judges two turned cards. The
 * dealing tests look only at how many cards each id got, since the order is shuffled.
 */
import { beforeEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { drawPairs } from "./cells";
import { PairCore } from "./PairCore";

const things = (ids: string) => [...ids].map((id) => ({ id }));

beforeEach(() => {
  chance.random = seeded(7);
});

/** How many cards each id got. */
function dealt(ids: string, most?: number): number[] {
  const cards = drawPairs(things(ids), 10, most).map(({ id }) => id);
  expect(cards).toHaveLength(10);
  return [...new Set(cards)].map((id) => cards.filter((one) => one === id).length);
}

test("cards are dealt in pairs, at most two pairs of a kind where there are kinds enough", () => {
  for (let i = 0; i < 50; i++) {
    for (const count of dealt("abcdef", 4)) expect([2, 4]).toContain(count);
    // Five pairs go to three ids with room for two pairs each, so one id is left with a single
    // pair.
    expect(dealt("abc", 4).sort()).toEqual([2, 4, 4]);
    // Once the only id has its 4 cards, the limit gives way so that all 10 cells are filled.
    expect(dealt("a", 4)).toEqual([10]);
  }
});

test("equal cards leave the board, others lie face down again", () => {
  const core = new PairCore(things("abab"));
  const [a, b, c, d] = core.cells;
  const turn = (...cards: typeof core.cells) => cards.map((card) => core.select(card)).at(-1);
  // Turning the second card returns the first one, whether or not they are equal.
  expect(turn(a!, b!)).toBe(a);
  expect([a!.status, b!.status]).toEqual([1, 1]);
  expect(turn(a!, c!)).toBe(a);
  expect([a!.status, c!.status]).toEqual([0, 0]);
  expect(core.isCleared).toBe(false);
  turn(b!, d!);
  expect(core.isCleared).toBe(true);
});
