import { WordTile } from "#english/pieces/WordTile";
import { box, group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, clockHead, wordPlate } from "./frame";

/** So many tiles make a row, and a column. */
export const SIDE = 6;
export const PITCH = 110;

/** The board, and beside it the pair that was joined last. */
export const LinkSkin = skin(() => {
  const back = backdrop();
  const size = SIDE * PITCH + 24;
  const surface = box(size, size, { color: "#ffffff", alpha: 0.5, radius: 30, center: true });
  const lines = group({});
  const tiles = group({});
  const joined = part(WordTile.blank(250), { x: 190, y: 340 });
  const plate = wordPlate({ x: 190, y: 540, most: 350, size: 52 });
  const board = scene(joined, plate, group({ x: 745, y: 375 }, surface, lines, tiles));
  return { ...back, board, lines, tiles, joined, plate, ...clockHead() };
});
