import type { ColorSource } from "pixi.js";
import type { Shape } from "#platform/view/Shape";
import type { Line } from "./lines";

/** A dot is a little thicker than a line. */
const DOT = 1.3;

/** Draws as a round pen does. */
export function ink({ draw }: Shape, line: Line, width: number, color: ColorSource): void {
  if (line.length === 1) draw.circle(...line[0]!, (width * DOT) / 2).fill(color);
  else draw.poly(line.flat(), false).stroke({ width, color, cap: "round", join: "round" });
}
