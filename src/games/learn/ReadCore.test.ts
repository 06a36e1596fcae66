/*
 * Takes ReadCore through its two phases by calling next: first each item comes alone to be read,
 * then several cards are offered and the target is to be found among them.
 */
import { beforeEach, expect, test } from "vitest";
import type { WordItem } from "#course/records";
import { chance, seeded } from "#platform/chance";
import { ReadCore } from "./ReadCore";

const items = (...ids: string[]) => ids.map((id): WordItem => ({ id, img: "", sound: "", type: 1 }));
const idsOf = (cards: WordItem[]) => cards.map(({ id }) => id);

beforeEach(() => {
  // Seeded anew for each test, so the draws don't depend on which tests ran before.
  chance.random = seeded(1);
});

test("all is read in order, then all is found, each by the take that was made of it", () => {
  const core = new ReadCore();
  core.init(items("a", "b", "c"));
  const slots = new Map<WordItem, number>();
  for (const id of ["a", "b", "c"]) {
    expect(idsOf(core.next())).toEqual([id]);
    // Keyed by the item object, so the same object must come back as target in the second phase.
    slots.set(core.target!, core.slot);
  }
  const found = new Set<string>();
  for (let i = 0; i < 3; i++) {
    expect(idsOf(core.next()).sort()).toEqual(["a", "b", "c"]);
    expect(core.slot).toBe(slots.get(core.target!));
    found.add(core.target!.id);
  }
  expect(found.size).toBe(3);
  // Three readings and three searches use everything up, and an empty list marks the end.
  expect(core.next()).toEqual([]);
});

test("of many items three are offered, and only one of them is right", () => {
  const core = new ReadCore();
  // Two items share the id "a", so three different ids on offer show that the doubles don't appear
  // side by side.
  core.init(items("a", "a", "b", "c", "d"));
  // Five calls get the reading of the five items out of the way.
  for (let i = 0; i < 5; i++) core.next();
  for (let i = 0; i < 5; i++) {
    const cards = core.next();
    expect(new Set(idsOf(cards)).size).toBe(3);
    expect(cards.filter((card) => core.isRight(card))).toHaveLength(1);
  }
});
