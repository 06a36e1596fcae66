import { group } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { backdrop, heartsHead, wordPlate } from "./frame";

/** The word at the top, and room for the pictures to fly. */
export const CutSkin = skin(() => {
  const back = backdrop();
  const plate = wordPlate({ x: 667, y: 76 });
  const air = group({ width: 1334, height: 750 });
  const board = scene(air, plate);
  return { ...back, board, plate, air, ...heartsHead(200) };
});
