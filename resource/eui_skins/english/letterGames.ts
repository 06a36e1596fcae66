import { LetterCard } from "#games/shared/tracing/cards";
import { image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { roundButton, scene } from "../kit";
import { backdrop, clockHead } from "./frame";
import type { Spot } from "./stickSpots";

/** Only the sheet. */
export const LetterSkin = skin(() => {
  const back = backdrop();
  const card = part(new LetterCard(), { x: 667, y: 385, center: true, zoom: 1.1 });
  return { ...back, board: scene(card), card, ...clockHead() };
});

export const blackboard = () => image("letterBoard_png", { x: 212, y: 130 });

/** Two rows on the blackboard, the upper one the longer. */
export function letterSpot(index: number, count: number): Spot {
  const above = Math.ceil(count / 2);
  const [column, inRow, foot] = index < above ? [index, above, 362] : [index - above, count - above, 578];
  return [667 + (column - (inRow - 1) / 2) * Math.min(250, 810 / above), foot, 185];
}

/** Stands under the stars, to the left of the way on. */
export const againButton = () =>
  roundButton("blue", "again_icon_png", { size: 110, name: "again", pin: { centerX: -250, centerY: 165 } });
