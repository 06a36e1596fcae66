import { LScore } from "#core/widgets/LScore";
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { box, group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { scene } from "../kit";
import { decorations, ground } from "./decorations";
import { gameBackground, ratedHead } from "./head";

/** A card of its own picture, with room for an item. */
const boardCard = (surface: string, size: number, inside: number) => () => {
  const picture = image(surface);
  picture.width = size;
  picture.height = size;
  return new ItemCard(picture, new ItemCell(size, inside, inside)).anchor();
};

export const cleanCard = boardCard("kuang04_png", 110, 84);
export const linkCard = boardCard("link_bg_png", 100, 84);
export const pairCard = boardCard("back_png", 200, 150);

/** The board lies in the middle of its room, as large as that allows. */
function boardIn(x: number, y: number, width: number, height: number, ...behind: View[]) {
  const surface = box(0, 0, { color: "#ffffff", alpha: 0.45, radius: 30, pin: { fill: true } });
  const GP_Content = group({ width: 0, height: 0, pin: { centerX: 0, centerY: 0 } }, surface).anchor();
  scene(...behind, group({ x, y, width, height }, GP_Content));
  return { GP_Content };
}

export const GameCleanSkin = skin(() => {
  const back = gameBackground("");
  // All of them beside the board.
  const plants = {
    ...decorations(),
    GP_Anim_Cao: ground(170),
    GP_Anim_Mogu: ground(950),
    GP_Anim_Piaochong: ground(1120),
    GP_Anim_Cao1: ground(1040),
    GP_Anim_Woniu: group({ y: 680, width: 500, height: 110, zoom: 0.65 }),
    GP_Anim_Mifeng: group({ x: 1000, y: 330, width: 280, height: 90 }),
  };
  const board = boardIn(300, 25, 734, 700, ...Object.values(plants));
  const L_Score = part(new LScore(), { pin: { right: 20, top: 120 } });
  return { ...back, ...plants, ...board, L_Score, ...ratedHead() };
});

export const GameLinkSkin = skin(() => {
  const back = gameBackground("");
  // A finger's width from the close button and the clock, and with room for the lines that run around it.
  const board = boardIn(167, 140, 1000, 570);
  return { ...back, ...board, ...ratedHead() };
});

export const GamePairSkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    ...decorations(),
    GP_Anim_Mifeng: group({ x: 200, y: 25, width: 860, height: 90 }),
  };
  const board = boardIn(77, 170, 1180, 472, ...Object.values(plants));
  return { ...back, ...plants, ...board, ...ratedHead() };
});
