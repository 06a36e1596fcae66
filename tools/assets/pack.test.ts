/*
 * Packs made-up boxes onto sheets of 2048 pixels and checks the outcome by its rules, not by exact
 * places: few enough sheets, no box lost, none over the edge, none touching another.
 */
import { expect, test } from "vitest";
import { type Box, pack } from "./pack";

const boxes = (count: number, size: (i: number) => [number, number]): Box[] =>
  Array.from({ length: count }, (_, i) => {
    const [width, height] = size(i);
    return { width, height };
  });

test.each([
  ["equal squares", boxes(90, () => [300, 300]), 3],
  ["all sizes", boxes(200, (i) => [20 + ((i * 37) % 180), 30 + ((i * 53) % 240)]), 2],
  ["one as large as a sheet", boxes(1, () => [2048, 2048]), 1],
  ["a tall one after wide ones", [...boxes(6, () => [600, 40]), ...boxes(2, () => [40, 1800])], 1],
])("%s lie on few sheets, whole, and none upon another", (_, all, most) => {
  const sheets = pack(all, 2048);
  expect(sheets.length).toBeLessThanOrEqual(most);
  // Sets tell objects apart by identity, so ninety equal squares count as ninety and a lost one
  // shows.
  expect(new Set(sheets.flatMap((sheet) => sheet.boxes.map(({ box }) => box)))).toEqual(new Set(all));
  for (const { width, height, boxes: placed } of sheets) {
    expect(Math.max(width, height)).toBeLessThanOrEqual(2048);
    for (const [i, a] of placed.entries()) {
      expect(a.x + a.box.width <= width && a.y + a.box.height <= height).toBe(true);
      // Each pair is compared once. The strict signs demand a free pixel between two boxes, not
      // merely that they don't overlap.
      const apart = placed
        .slice(i + 1)
        .every(
          (b) =>
            a.x + a.box.width < b.x ||
            b.x + b.box.width < a.x ||
            a.y + a.box.height < b.y ||
            b.y + b.box.height < a.y,
        );
      expect(apart).toBe(true);
    }
  }
});

test("a picture that no sheet can hold is an error, not a loop", () => {
  expect(() => pack([{ width: 2049, height: 10 }], 2048)).toThrow();
});
