/*
 * Checks the sliding puzzle's rules on orders written as strings, where the digit at each position
 * is the piece in that cell and 5 is the blank.
 */
import { expect, test } from "vitest";
import { SlideCore } from "./SlideCore";

const pieces = [0, 1, 2, 3, 4, 5];
const key = ({ order }: SlideCore) => order.join("");

function laid(order: string): SlideCore {
  const core = new SlideCore();
  // Overwrites the dealt order in place, because the field itself is readonly.
  core.order.splice(0, 6, ...[...order].map(Number));
  return core;
}

test("slides lead from every deal to the picture", () => {
  const solvable = new Set(["012345"]);
  // A set also visits members added during the loop, so this reaches every order that slides can
  // make.
  for (const order of solvable) {
    for (const piece of pieces) {
      const core = laid(order);
      core.slide(piece);
      solvable.add(key(core));
    }
  }
  const dealt = new Set(Array.from({ length: 5000 }, () => key(new SlideCore())));
  expect([...dealt].filter((order) => !solvable.has(order))).toEqual([]);
  expect(dealt.size).toBeGreaterThan(300);
});

test("only the pieces beside the blank slide", () => {
  const after = (order: string) =>
    pieces.map((piece) => {
      const core = laid(order);
      core.slide(piece);
      return key(core);
    });
  // The blank is in the last cell, so only pieces 2 and 4 can move.
  expect(after("012345")).toEqual(["012345", "012345", "015342", "012345", "012354", "012345"]);
  // The end of one row isn't beside the beginning of the next.
  expect(after("015342")).toEqual(["015342", "051342", "012345", "015342", "015342", "015342"]);
});
