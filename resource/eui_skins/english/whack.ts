import { SmashCell, WhackCell } from "#english/games/boards/WhackCell";
import { Marks } from "#english/pieces/Marks";
import { box, group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { scene, tones } from "../kit";
import { backdrop, clockHead, heartsHead, score, wordPlate } from "./frame";

const PITCH = 280;

/** A green table with a thick edge, as a fair has it for this game. The holes are in it, about its middle. */
const table = (width: number, height: number) => [
  box(width, height + 26, { y: 13, center: true, radius: 84, color: tones.orange[2] }),
  box(width, height, {
    center: true,
    radius: 84,
    color: "#9bdc62",
    border: { color: tones.orange[0], width: 10 },
  }),
];

/** So many holes in a line, as large as the screen allows, in place of what was there. */
export function digHoles(ground: View, count: number): WhackCell[] {
  const width = count * PITCH + 40;
  const holes = Array.from({ length: count }, (_, i) =>
    part(new WhackCell(), { x: (i - (count - 1) / 2) * PITCH }),
  );
  ground.destroyChildren().addChild(...table(width, 180), ...holes);
  ground.zoom = Math.min(1.42, 1280 / width);
  return holes;
}

/** Two lines of three, the nearer one set off a little. */
export function digField(ground: View): SmashCell[] {
  const holes = [-1, 1].flatMap((line) =>
    [-1, 0, 1].map((column) => part(new SmashCell(), { x: column * 352 + line * 88, y: line * 128 })),
  );
  ground.destroyChildren().addChild(...table(1230, 430), ...holes);
  return holes;
}

export const WhackSkin = skin(() => {
  const back = backdrop();
  const holes = group({ x: 667, y: 540 });
  const plate = wordPlate({ x: 667, y: 84, most: 700 });
  return { ...back, board: scene(holes, plate), holes, plate, ...heartsHead(270) };
});

export const SmashSkin = skin(() => {
  const back = backdrop();
  const marks = part(new Marks(), { zoom: 0.6 });
  const holes = group({});
  const plate = wordPlate({ x: 667, y: 68, most: 540 });
  const board = scene(group({ x: 667, y: 510 }, holes, marks), plate);
  return { ...back, board, holes, marks, plate, scoreGroup: score("分", 1000), ...clockHead() };
});
