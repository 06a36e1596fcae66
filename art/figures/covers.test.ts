/*
 * Renders each cover in its closed state and probes the area where the hidden picture lies, every
 * 5 units. A point that is not covered is listed by its position, so a failure tells where the gap
 * is.
 */
import { expect, test } from "vitest";
import { render } from "#tools/assets/render";
import { clips, frames } from "../clips";
import { covers } from "./covers";
import { snapshot } from "./design";

/**
 * Covers that are designs are drawn at rest; the others are clips, whose first frame is the closed
 * one.
 */
const closed = (name: string) => (covers[name] ? snapshot(covers[name]) : frames[clips[name]!.frames[0]!]!);

/** Left, top, right and bottom of what lies under the cover, from the cover's middle. */
test.each([
  ["xiangzi", -75, -65, 75, 85],
  ["beizi", -90, -45, 60, 105],
  ["huasheng", -68, -6, 68, 130],
  ["hulu", -123, -100, 108, 131],
  ["men", -35, -45, 115, 105],
  ["hua", -95, -95, 95, 95],
  ["chuanghu", 33, -75, 283, 175],
  ["shanzi", -117, -117, 133, 133],
])("the closed %s shows nothing of what it hides", async (name, left, top, right, bottom) => {
  const drawing = closed(name);
  const { pixels, width, height, left: x0, top: y0 } = await render(drawing, 1);
  const seen: string[] = [];
  for (let y = top; y < bottom; y += 5) {
    for (let x = left; x < right; x += 5) {
      // Moves a point from the cover's middle to the drawing's corner, then to the rendered
      // pixels, which begin at x0, y0.
      const [px, py] = [Math.round(x + drawing.width / 2) - x0, Math.round(y + drawing.height / 2) - y0];
      const inside = px >= 0 && py >= 0 && px < width && py < height;
      // The fourth byte of a pixel is its alpha. A point outside the rendered area counts as
      // uncovered, and 250 instead of 255 leaves room for slight rounding.
      if (!inside || pixels[(py * width + px) * 4 + 3]! < 250) seen.push(`${x},${y}`);
    }
  }
  expect(seen).toEqual([]);
});
