/*
 * Stubs localStorage with a map whose writes can be made to fail, and follows one key through a
 * refused write and a later one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { store } from "./store";

afterEach(() => vi.unstubAllGlobals());

test("progress goes on when the store is full, and is written once it isn't", () => {
  const kept = new Map([["sxLessons", ",sx_1_1"]]);
  let full = true;
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => {
      if (full) throw new DOMException("", "QuotaExceededError");
      kept.set(key, value);
    },
  });
  store.set("sxLessons", ",sx_1_2");
  // The map still holds ",sx_1_1", so memory has to be asked first.
  expect(store.get("sxLessons")).toBe(",sx_1_2");
  full = false;
  store.set("sxLessons", ",sx_1_3");
  // The write that succeeds must also drop ",sx_1_2" from memory, where it would go on hiding the
  // newer text.
  expect([store.get("sxLessons"), kept.get("sxLessons")]).toEqual([",sx_1_3", ",sx_1_3"]);
});
