/*
 * Draws any number of straight lines into one shape, with a single stroke at the end for all of
 * them.
 */
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import { tones } from "../kit";

export type Line = [x: number, y: number, toX: number, toY: number];

/** Lines from one place to another, `short` of both. */
export function lines(all: Line[], short = 0): Shape {
  const shape = new Shape();
  for (const [x, y, toX, toY] of all) {
    // The share of the line left out at each end. From 0, 0 to 300, 400 with `short` 50 it is 0.1,
    // so the line runs from 30, 40 to 270, 360. The two ends must differ.
    const part = short / Math.hypot(toX - x, toY - y);
    const [dx, dy] = [(toX - x) * part, (toY - y) * part];
    shape.draw.moveTo(x + dx, y + dy).lineTo(toX - dx, toY - dy);
  }
  shape.draw.stroke({ color: tones.orange[1], width: 12, cap: "round" });
  return note(shape);
}
