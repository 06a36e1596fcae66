/*
 * Builds one stop of the track, a picture with an item card whose middle is 72 above the ground
 * line, so that its lower edge comes out at about y 0.
 */
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card } from "../kit";

/** The lion's feet, and the item, stand at y 0. */
export const JumpCellSkin = skin(() => {
  const Img_bg = image("jump_mogu_png", { y: -16 });
  const GP_Content = part(new ItemCard(card(146, 146, { radius: 40 }), new ItemCell(146, 120, 130)), {
    x: 100,
    y: -72,
    center: true,
  });
  return { Img_bg, GP_Content };
});
