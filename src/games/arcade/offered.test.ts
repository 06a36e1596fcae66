/*
 * Checks that missing characters are added behind the given ones.
 */
import { expect, test } from "vitest";
import { offered } from "./offered";

// 妈妈 needs 妈 twice and 妈人 has one, so one is added.
test.each([
  ["天空", "天空山", "天空山"],
  ["天空", "山", "山天空"],
  ["妈妈", "妈人", "妈人妈"],
  ["星星", "", "星星"],
])("for %s and %s it offers %s", (ci, zi, all) => {
  expect(offered({ ci, zi: [...zi] }).join("")).toBe(all);
});
