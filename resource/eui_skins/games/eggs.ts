/*
 * Builds a scene with three closed eggs in one enlarged nest, in front of places for plants and
 * creatures. The eggs are returned as a list, so that the game can fill and open them.
 */
import { EggCell } from "#games/arcade/EggCell";
import { group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { scene } from "../kit";
import { ground } from "./decorations";
import { gameBackground, gameHead } from "./head";

export const GameEggSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const plants = {
    GP_Anim_Dashuye: ground(0),
    GP_Anim_Cao: ground(390),
    GP_Anim_Mogu: ground(480, 120),
    GP_Anim_Piaochong: ground(760),
    GP_Anim_Cao1: ground(1160),
    GP_Anim_Mifeng: group({ y: 130, width: 1334, height: 90 }),
  };
  // The values -1, 0 and 1 are not used here: all three eggs start at the same place, and
  // spreading them sideways is left to the game. A y of 170, half the height of 340, puts their
  // tops at the nest's origin.
  const eggs = [-1, 0, 1].map(() => part(new EggCell(), { y: 170, width: 240, height: 340, center: true }));
  // Where the middle egg stands.
  const nest = group({ x: 667, y: 282, zoom: 1.25 }, ...eggs);
  scene(...Object.values(plants), nest);
  return { ...back, ...plants, eggs, ...gameHead() };
});
