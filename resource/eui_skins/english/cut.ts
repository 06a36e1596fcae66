import { group } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, clockHead, heartsHead, marksAt, score, wordPlate } from "./frame";

const MARKS_Y = 200;

/** The word at the top, and room for the pictures to fly. */
function airScene() {
  const back = backdrop();
  const plate = wordPlate({ x: 667, y: 76, most: 560 });
  // The pictures fly behind it.
  plate.eventMode = "none";
  const air = group({ width: 1334, height: 750 });
  return { ...back, board: scene(air, plate), plate, air };
}

export const CutSkin = skin(() => ({ ...airScene(), ...heartsHead(MARKS_Y) }));

export const CutFindSkin = skin(() => ({
  ...airScene(),
  marks: marksAt(MARKS_Y),
  L_Score: score("分", 1000),
  ...clockHead(),
}));
