/*
 * Sets up the digit tracing page, with one enlarged card in the middle of a 1334 wide stage and
 * the clock head created last.
 */
import { DigitCard } from "#games/shared/tracing/cards";
import { part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, clockHead } from "./frame";

/** Only the sheet. */
export const NumbersSkin = skin(() => {
  const back = backdrop();
  const card = part(new DigitCard(), { x: 667, y: 385, center: true, zoom: 1.1 });
  return { ...back, board: scene(card), card, ...clockHead() };
});
