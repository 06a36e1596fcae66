/*
 * Pins the table of strokes by its totals and by a few single strokes that are easily mistaken.
 */
import { expect, test } from "vitest";
import { DrawType, StrokeDrawType } from "./strokes";

test("every stroke of the letters and digits has its kind", () => {
  const kinds = Object.values(StrokeDrawType);
  const count = (kind: DrawType) => kinds.filter((one) => one === kind).length;
  expect([1, 2, 4, 7, 9, 11, 12].map((kind) => count(kind as DrawType))).toEqual([32, 13, 3, 12, 11, 3, 2]);
  // The seven counts above add up to 76, so no stroke has any other kind.
  expect(kinds).toHaveLength(76);

  expect(StrokeDrawType.Ss_v_4).toBe(DrawType.RECT_LEFT_TO_RIGHT);
  expect(StrokeDrawType.Ss_w_2).toBe(DrawType.RECT_BOTTOM_TO_TOP);
  expect(StrokeDrawType.write_8_2).toBe(DrawType.RECT_BOTTOM_TO_TOP);
  expect(StrokeDrawType.Ss_c_2).toBeUndefined();
});
