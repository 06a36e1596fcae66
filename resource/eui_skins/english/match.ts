import { box, group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene, title } from "../kit";
import { backdrop, clockHead, score, wordPlate } from "./frame";

/** From the middle of a card to that of the next. */
export const matchPitch = 172;

const SIDE = 4 * matchPitch;

/** Four rows of four cards, and beside them the word that was touched or cleared. */
export const CleanSkin = skin(() => {
  const back = backdrop();
  const cardGroup = group({ x: 6, y: 6 });
  const tray = box(SIDE + 12, SIDE + 12, { color: "#ffffff", alpha: 0.45, radius: 34 });
  const plate = wordPlate({ x: 198, y: 375, most: 376, size: 56 });
  const board = scene(group({ x: 396, y: 25 }, tray, cardGroup), plate);
  const L_Score = score();
  const head = clockHead();
  const addTime = group(
    { visible: false, width: 170, height: 80, center: true },
    image("clock_png", { fit: 76, x: 40, y: 40, center: true }),
    title("+10", { size: 54, tone: "green", x: 125, y: 40, center: true }),
  );
  return { ...back, board, cardGroup, plate, L_Score, ...head, addTime };
});
