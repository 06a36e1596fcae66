import { group } from "#platform/view/build";

/** A place on the ground for one of them. */
export const ground = (x: number, width = 200) => group({ x, y: 640, width, height: 110 });

/** Places for the plants and creatures along a game's lower edge. */
export const decorations = () => ({
  GP_Anim_Dashuye: ground(0),
  GP_Anim_Cao: ground(240),
  GP_Anim_Mogu: ground(460),
  GP_Anim_Piaochong: ground(640),
  GP_Anim_Cao1: ground(880),
  // Smaller than the cards' pictures, behind which it walks.
  GP_Anim_Woniu: group({ y: 680, width: 2050, height: 110, zoom: 0.65 }),
  GP_Anim_Mifeng: group({ y: 280, width: 1334, height: 90 }),
});
