import { vertical } from "../../../src/platform/view/Button";
import { group } from "../../../src/platform/view/build";
import { Shape } from "../../../src/platform/view/Shape";
import { skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { card, scene, tones } from "../kit";
import { gameBackground, ratedHead } from "./head";

/** What stands in the two pictures is so much larger than it is measured there. */
const ZOOM = 1.4;
const RIM = 12;
const RADIUS = 30;

/** A meadow in a frame. */
function meadow(x: number, y: number, width: number, height: number): View {
  const land = new Shape();
  const [right, bottom] = [width - RIM, height - RIM];
  land.draw
    .roundRect(RIM, RIM, width - 2 * RIM, height - 2 * RIM, RADIUS)
    .fill(vertical("#bfe8ff", "#eefaff"))
    .moveTo(RIM, height * 0.72)
    .bezierCurveTo(width * 0.3, height * 0.6, width * 0.6, height * 0.82, right, height * 0.66)
    .lineTo(right, bottom - RADIUS)
    .quadraticCurveTo(right, bottom, right - RADIUS, bottom)
    .lineTo(RIM + RADIUS, bottom)
    .quadraticCurveTo(RIM, bottom, RIM, bottom - RADIUS)
    .fill(vertical("#cdeea0", "#a5dc72"));
  return group({ x, y }, card(width, height), land);
}

type Frame = [x: number, y: number, width: number, height: number];

/** Two pictures to be compared, each measured inside. */
function pictures(...frames: [Frame, Frame]) {
  const surfaces = frames.map(([x, y, width, height]) =>
    meadow(x, y, width * ZOOM + 2 * RIM, height * ZOOM + 2 * RIM),
  );
  const halves = frames.map(([x, y, width, height]) =>
    group({ x: x + RIM, y: y + RIM, width, height, zoom: ZOOM }),
  );
  return Object.assign(group({}, ...surfaces, ...halves), { halves });
}

/** Marks what has been found. */
export function ring(side: number): Shape {
  const shape = new Shape();
  shape.draw
    .circle(side / 2, side / 2, side / 2 + 4)
    .fill("#e9f8da")
    .stroke({ color: tones.green[0], width: 5 });
  shape.width = side;
  shape.height = side;
  return shape;
}

export const GameFindSkin = skin(() => {
  const back = gameBackground("");
  const maps = [
    // Beside each other, or one above the other.
    pictures([20, 128, 440, 412], [674, 128, 440, 412]),
    pictures([39, 118, 880, 200], [39, 434, 880, 200]),
  ];
  scene(...maps);
  return { ...back, maps, ...ratedHead() };
});
