import { ItemCell } from "#games/shared/ItemCell";
import { image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";

const WIDTH = 240;
/** Where both shells are while the egg is closed. */
export const CLOSED = 25;

/** The back of the lower shell, and a light in which the content stands. */
function inside(): Shape {
  const shape = new Shape();
  shape.draw
    .ellipse(WIDTH / 2, 328, 96, 13)
    .fill({ color: "#12324a", alpha: 0.18 })
    .ellipse(WIDTH / 2, 222, 108, 30)
    .fill("#c98a12")
    .circle(WIDTH / 2, 146, 90)
    .fill("#fffdf0");
  return note(shape);
}

export const EggCellSkin = skin(() => {
  inside();
  const GP_Content = part(new ItemCell(180, 130, 165), { x: WIDTH / 2, y: 142, center: true });
  image("jindanXia_png", { y: CLOSED });
  const Img_Egg = image("jindanShang_png", { y: CLOSED });
  return { GP_Content, Img_Egg };
});
