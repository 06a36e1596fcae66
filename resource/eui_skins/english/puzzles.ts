import { COLUMNS, ROWS } from "#english/games/boards/SlideCore";
import { box, group, image, type Place } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene } from "../kit";
import { backdrop, clockHead } from "./frame";

const PIECE = 210;
const RIM = 20;
const [WIDTH, HEIGHT] = [COLUMNS * PIECE, ROWS * PIECE];

/** The corner of a picture's cell, counted in reading order. */
export const cellAt = (cell: number) => ({
  x: (cell % COLUMNS) * PIECE,
  y: Math.floor(cell / COLUMNS) * PIECE,
});

function puzzlePiece(name: string, cell: number): View {
  const size = { width: PIECE, height: PIECE };
  const border = { color: "#ffffff", width: 1.5 };
  return group(
    { ...cellAt(cell), ...size },
    image(`${name}_png`, size),
    box(PIECE, PIECE, { alpha: 0, border }),
  );
}

/** Puts these pieces into a picture, in place of those that were there. */
export function fillPicture(picture: View, pieces: readonly string[]): void {
  picture.destroyChildren().addChild(...pieces.map(puzzlePiece));
}

/** Room for two rows of three pieces, in a frame. x and y are its middle. */
function framed(ground: string, at: Place) {
  const picture = group({ x: RIM, y: RIM, width: WIDTH, height: HEIGHT });
  const [width, height] = [WIDTH + 2 * RIM, HEIGHT + 2 * RIM];
  const frame = group(
    { width, height, center: true, ...at },
    card(width, height, { radius: 30 }),
    box(WIDTH, HEIGHT, { x: RIM, y: RIM, color: ground }),
    picture,
  );
  return { frame, picture };
}

/** The pieces, and beside them the picture as it should be. */
export const PuzzleImageSkin = skin(() => {
  const back = backdrop();
  const small = framed("#ffffff", { x: 205, y: 420, zoom: 0.5 });
  const large = framed("#6f86b5", { x: 840, y: 420, zoom: 1.28 });
  const board = scene(small.frame, large.frame);
  return { ...back, board, model: small.picture, puzzleBox: large.picture, ...clockHead() };
});

/** The frames, in which the picture shows faintly, and the tray with a place for each piece. */
export const PuzzleStickSkin = skin(() => {
  const back = backdrop();
  const { frame, picture: model } = framed("#dfe7f5", { x: 480, y: 420, zoom: 1.2 });
  model.alpha = 0.3;
  const kuang = card(360, 552, { tone: "blue", x: 1102, y: 420, center: true });
  const hollow = { color: "#dfe7f5", radius: 12, center: true };
  const places = [252, 420, 588].flatMap((y) => [1020, 1184].map((x) => box(146, 146, { x, y, ...hollow })));
  const pieces = group({});
  return { ...back, board: scene(frame, kuang, ...places, pieces), model, places, pieces, ...clockHead() };
});
