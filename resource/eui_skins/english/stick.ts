import { group } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { clockHead, skyBackdrop, tray, wordPlate } from "./frame";

/** A scene for the silhouettes to stand in, the word above it, and the tray. */
export const StickSkin = skin(() => {
  const back = skyBackdrop();
  const stickObjGroup = group({ width: 1334, height: 750 });
  const plate = wordPlate({ x: 667, y: 66 });
  const board = scene(stickObjGroup, plate);
  return { ...back, board, stickObjGroup, plate, tray: tray(), ...clockHead() };
});
