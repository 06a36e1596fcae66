import { box, group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene } from "../kit";

import { backdrop, clockHead } from "./frame";

/** A picture of two rows of three pieces, in a frame. */
export const SlidePageSkin = skin(() => {
  const back = backdrop();
  const puzzleBox = group({ x: 20, y: 20, width: 630, height: 420 });
  const board = group(
    { x: 667, y: 412, width: 670, height: 460, center: true, zoom: 1.34 },
    card(670, 460, { radius: 30 }),
    box(630, 420, { x: 20, y: 20, color: "#b9cbe6" }),
    puzzleBox,
  );
  scene(board);
  return { ...back, board, puzzleBox, ...clockHead() };
});

export function puzzlePiece(source: string, side: number): View {
  const picture = image(source);
  picture.width = side;
  picture.height = side;
  const border = { color: "#cccccc", width: 1 };
  return group({ width: side, height: side }, picture, box(side, side, { alpha: 0, border }));
}
