import type { PointData } from "pixi.js";
import { between } from "#platform/chance";

const DRAWS = 200;
const DEALS = 20;

interface Area {
  width: number;
  height: number;
}

/**
 * Random places in an area for so many squares, with at least the gap between them. Where they can't have it, they
 * get what room there is.
 */
export function scatter(count: number, side: number, gap: number, area: Area): PointData[] {
  for (let deal = 1; ; deal++) {
    const places: PointData[] = [];
    let isTight = false;
    while (places.length < count) {
      const { place, room } = draw(places, side + gap, area, side);
      isTight ||= room < side + gap;
      places.push(place);
    }
    if (!isTight || deal === DEALS) return places;
  }
}

/** The first place that is far enough from the others, or the farthest that turned up. */
function draw(others: PointData[], distance: number, { width, height }: Area, side: number) {
  let best = { place: { x: 0, y: 0 }, room: -1 };
  for (let i = 0; i < DRAWS && best.room < distance; i++) {
    const place = {
      x: between(0, width - side),
      y: between(0, height - side),
    };
    const room = Math.min(
      ...others.map(({ x, y }) => Math.max(Math.abs(x - place.x), Math.abs(y - place.y))),
    );
    if (room > best.room) best = { place, room };
  }
  return best;
}
