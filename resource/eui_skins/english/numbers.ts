import { DigitCard } from "#games/shared/tracing/cards";
import { part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, clockHead, wordPlate } from "./frame";

/** The sheet, and below it the number's word. */
export const NumbersSkin = skin(() => {
  const back = backdrop();
  const card = part(new DigitCard(), { x: 267, y: 40 });
  const plate = wordPlate({ x: 667, y: 672 });
  return { ...back, board: scene(card, plate), card, plate, ...clockHead() };
});
