import { group } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, clockHead, wordPlate } from "./frame";

/** Two rows of cards, and below them the word that was turned up. */
export const PairSkin = skin(() => {
  const back = backdrop();
  const pairContainer = group({ x: 667, y: 372 });
  const plate = wordPlate({ x: 667, y: 680 });
  const board = scene(pairContainer, plate);
  return { ...back, board, pairContainer, plate, ...clockHead() };
});
