/*
 * Checks where propPlaces puts things of side 100 on a ground of 320 by 300, as pairs of x and y.
 */
import { expect, test } from "vitest";
import { type PropLayout, propPlaces } from "./propPlaces";

const places = (count: number, form: PropLayout["form"], line: number) =>
  propPlaces(count, { form, line, size: 100, width: 320, height: 300 }).map(({ x, y }) => [x, y]);

// Five things in rows of 2 make two full rows and one left over, which is centred at (320 - 100) /
// 2 = 110 and stands at 300 - 3 * 100 = 0. In columns the one left over goes beside the full ones
// at half height, (300 - 100) / 2 = 100.
test.each<[PropLayout["form"], line: number, count: number, places: number[][]]>([
  ["rows", 2, 0, []],
  [
    "rows",
    3,
    2,
    [
      [60, 200],
      [160, 200],
    ],
  ],
  [
    "rows",
    2,
    5,
    [
      [60, 200],
      [160, 200],
      [60, 100],
      [160, 100],
      [110, 0],
    ],
  ],
  [
    "centred",
    3,
    2,
    [
      [60, 100],
      [160, 100],
    ],
  ],
  [
    "centred",
    2,
    2,
    [
      [60, 100],
      [160, 100],
    ],
  ],
  [
    "centred",
    3,
    4,
    [
      [10, 200],
      [110, 200],
      [210, 200],
      [110, 100],
    ],
  ],
  [
    "centred",
    2,
    4,
    [
      [60, 200],
      [160, 200],
      [60, 100],
      [160, 100],
    ],
  ],
  ["columns", 2, 1, [[110, 100]]],
  [
    "columns",
    2,
    3,
    [
      [0, 200],
      [0, 100],
      [100, 100],
    ],
  ],
  [
    "columns",
    2,
    4,
    [
      [0, 200],
      [0, 100],
      [100, 200],
      [100, 100],
    ],
  ],
])("%s of %i: %i things", (form, line, count, expected) => {
  expect(places(count, form, line)).toEqual(expected);
});
