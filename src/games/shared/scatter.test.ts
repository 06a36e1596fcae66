/*
 * Checks scatter on 200 seeded draws and in areas too small for the squares, where each must get a
 * place all the same. The first test swaps the shared random source, so it is put back after every
 * test.
 */
import { afterEach, expect, test } from "vitest";
import { chance, seeded } from "#platform/chance";
import { scatter } from "./scatter";

afterEach(() => {
  chance.random = Math.random;
});

const area = { width: 430, height: 400 };

test("squares stay inside the area and keep their gap, however the draw goes", () => {
  for (let seed = 0; seed < 200; seed++) {
    chance.random = seeded(seed);
    const places = scatter(10, 80, 5, area);
    for (const [i, { x, y }] of places.entries()) {
      expect(x).toBeLessThanOrEqual(area.width - 80);
      expect(y).toBeLessThanOrEqual(area.height - 80);
      // 85 is the side plus the gap. Two squares break the gap only when they are nearer than that
      // both across and down.
      const tooNear = places.slice(0, i).some((one) => Math.abs(one.x - x) < 85 && Math.abs(one.y - y) < 85);
      expect(tooNear, `seed ${seed}`).toBe(false);
    }
  }
});

test("more squares than there is room for get places all the same", () => {
  expect(scatter(40, 80, 5, area)).toHaveLength(40);
  // Width less side leaves nothing but 0 to draw from, so both squares end up in the same corner.
  expect(scatter(2, 80, 5, { width: 80, height: 80 })).toEqual([
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ]);
});
