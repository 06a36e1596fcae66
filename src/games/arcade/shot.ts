import type { PointData } from "pixi.js";
import { clamp } from "#platform/clamp";

/** Straight up, in degrees clockwise from the right. */
export const UP = 270;
/** How far an arrow's tip is from the bow before the shot. */
export const REST = 150;
/** An arrow that gets farther has missed. */
const RANGE = 850;
/** What it flies in 10 ms. */
const STEP = 30;

interface Target {
  contains(x: number, y: number): boolean;
}

const toDegrees = (angle: number) => (angle * 180) / Math.PI;

/** The way from a bow to a touch, clockwise from the right; at most so many degrees from straight up. */
export function aim(bow: PointData, touch: PointData, most = 45): number {
  const fromUp = toDegrees(Math.atan2(touch.x - bow.x, bow.y - touch.y));
  return UP + clamp(fromUp, -most, most);
}

/** Lets an arrow fly until its tip is in a target or it has missed. */
export function shoot(bow: PointData, degrees: number, targets: readonly Target[]) {
  const angle = (degrees * Math.PI) / 180;
  let way = REST;
  let hit = -1;
  while (hit < 0 && way <= RANGE) {
    way += STEP;
    const x = bow.x + way * Math.cos(angle);
    const y = bow.y + way * Math.sin(angle);
    hit = targets.findIndex((target) => target.contains(x, y));
  }
  return { way, ms: ((way - REST) / STEP) * 10, hit };
}
