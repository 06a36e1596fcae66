/*
 * Checks the geometry of falling cards at its limits, where one pixel decides.
 */
import { expect, test } from "vitest";
import { isCaught, isOnLine, rowOf } from "./falling";

const card = (x: number, y: number) => ({ x, y, width: 150, height: 150 });
const basket = { x: 600, y: 675, width: 230, height: 150 };

// The rim is at 600, so a lower edge at 620 is caught and an upper edge at 650 is not. Sideways 99
// is near enough, 100 isn't.
test.each([
  ["on the rim", 600, 525, false],
  ["deep enough", 600, 545, true],
  ["almost past", 600, 724, true],
  ["past", 600, 725, false],
  ["just beside the middle", 699, 600, true],
  ["too far left", 500, 600, false],
])("a card %s", (_, x, y, caught) => expect(isCaught(card(x, y), basket, 20, 50)).toBe(caught));

test("a card is on the line from its lower edge to its upper one", () => {
  expect([224, 225, 374, 375].map((y) => isOnLine(card(0, y), 300))).toEqual([false, true, true, false]);
});

test("a row spreads from margin to margin", () => {
  // The first middle is 160 + 100 = 260, the last 1334 - 260 = 1074.
  expect(rowOf(2, 200, 1334, 160)).toEqual([260, 1074]);
  expect(rowOf(4, 200, 1334, 160).map(Math.round)).toEqual([260, 531, 803, 1074]);
  expect(rowOf(1, 200, 1334, 160)).toEqual([667]);
});
