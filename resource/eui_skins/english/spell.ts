import { WordTile } from "#english/pieces/WordTile";
import { group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene, soundButton } from "../kit";
import { backdrop, clockHead } from "./frame";

/** The tiles above, the slots below, and between them the picture, which speaks. */
export const SpellSkin = skin(() => {
  const back = backdrop();
  const letterImg = part(WordTile.blank(250), { x: 667, y: 402 });
  letterImg.addChild(soundButton({ x: 222, y: 216, size: 72 }));
  const slots = group({ x: 667, y: 640 });
  const tiles = group({ x: 667, y: 194 });
  return { ...back, board: scene(letterImg, slots, tiles), letterImg, slots, tiles, ...clockHead() };
});
