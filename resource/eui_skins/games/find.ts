import { vertical } from "#platform/view/Button";
import { group } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene, tones } from "../kit";
import { gameBackground, ratedHead } from "./head";

/** What stands in the two pictures is so much larger than it is measured there. */
const ZOOM = 1.4;
const RIM = 12;
/** So far from the edge nothing lies. */
const EDGE = 22;
const RADIUS = 30;

const DAISIES = 16;

/** A meadow in a frame, seen from above, so that whatever lies on it lies well. */
function meadow(x: number, y: number, width: number, height: number): View {
  const land = new Shape();
  land.draw
    .roundRect(RIM, RIM, width - 2 * RIM, height - 2 * RIM, RADIUS)
    .fill(vertical("#e3f6c4", "#c2e894"));
  for (let i = 1; i <= DAISIES; i++) {
    // Steps of these two lengths spread them evenly and never line up.
    const middle = {
      x: 2 * RIM + ((i * 0.7548777) % 1) * (width - 4 * RIM),
      y: 2 * RIM + ((i * 0.5698403) % 1) * (height - 4 * RIM),
    };
    for (let leaf = 0; leaf < 5; leaf++) {
      const angle = (leaf * 2 * Math.PI) / 5 + i;
      land.draw.circle(middle.x + 6 * Math.cos(angle), middle.y + 6 * Math.sin(angle), 4.5);
    }
    land.draw.fill({ color: "#ffffff", alpha: 0.75 }).circle(middle.x, middle.y, 3.5).fill("#ffe27a");
  }
  return group({ x, y }, card(width, height), land);
}

type Frame = [x: number, y: number, width: number, height: number];

/** Two pictures to be compared, each measured inside. */
function pictures(...frames: [Frame, Frame]) {
  const surfaces = frames.map(([x, y, width, height]) =>
    meadow(x, y, width * ZOOM + 2 * EDGE, height * ZOOM + 2 * EDGE),
  );
  const halves = frames.map(([x, y, width, height]) =>
    group({ x: x + EDGE, y: y + EDGE, width, height, zoom: ZOOM }),
  );
  return Object.assign(group({}, ...surfaces, ...halves), { halves });
}

/** Marks what has been found. */
export function ring(side: number): Shape {
  const shape = new Shape();
  shape.draw
    .circle(side / 2, side / 2, side / 2 + 10)
    .fill("#ffffff")
    .stroke({ color: tones.green[1], width: 6 });
  shape.width = side;
  shape.height = side;
  return shape;
}

export const GameFindSkin = skin(() => {
  const back = gameBackground("");
  const maps = [
    // Beside each other, or one above the other.
    pictures([20, 128, 426, 398], [674, 128, 426, 398]),
    pictures([39, 118, 866, 186], [39, 434, 866, 186]),
  ];
  scene(...maps);
  return { ...back, maps, ...ratedHead() };
});
