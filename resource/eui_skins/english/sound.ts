import { Finger } from "#english/pieces/Finger";
import { group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene, soundButton } from "../kit";
import { backdrop, heartsHead, wordPlate } from "./frame";

export const SHADOW_SIZE = 180;
/** The floor that a row may take. */
const SPAN = 820;
/** The middles of what stands on the theatre's two floors. */
const ROWS = [262, 472] as const;

/** Where so many shadows stand: the smaller half on the upper floor. */
export function shadowPlaces(count: number): { x: number; y: number }[] {
  return [Math.floor(count / 2), Math.ceil(count / 2)].flatMap((inRow, row) =>
    Array.from({ length: inRow }, (_, i) => ({ x: 667 + ((i + 0.5) / inRow - 0.5) * SPAN, y: ROWS[row]! })),
  );
}

/** A shadow theatre, and before it the speaker with the word that it said. */
export const SoundSkin = skin(() => {
  const back = backdrop();
  const theatre = image("shadowTheatre_png", { x: 157, y: 84 });
  const soundObjGroup = group({ width: 1334, height: 750 });
  const playSound = soundButton({ x: 300, y: 660, size: 124 });
  const plate = wordPlate({ x: 700, y: 672 });
  const finger = part(new Finger());
  // The hand swings up over the shadows: a touch there is theirs first.
  const board = scene(theatre, playSound, soundObjGroup, plate, finger);
  return { ...back, board, soundObjGroup, playSound, plate, finger, ...heartsHead() };
});
