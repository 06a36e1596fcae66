import { ItemCard } from "../../../src/games/shared/ItemCard";
import { ItemCell } from "../../../src/games/shared/ItemCell";
import { box, group, part } from "../../../src/platform/view/build";
import { Shape } from "../../../src/platform/view/Shape";
import { note, skin } from "../../../src/platform/view/skin";
import { card, ink, scene, tones } from "../kit";
import { gameBackground, ratedHead } from "./head";

const SIDE = 160;
const ZOOM = 1.25;
const TRAY = 270;

/** A sticker, or the place where it belongs. */
export const sticker = () =>
  new ItemCard(card(SIDE, SIDE, { radius: 36 }), new ItemCell(SIDE, SIDE * 0.8, SIDE * 0.8));

/** Light that falls from behind in all directions. */
function rays(count: number, length: number): Shape {
  const shape = new Shape();
  for (let i = 0; i < count; i++) {
    const [from, to] = [i, i + 0.5].map((ray) => (ray / count) * 2 * Math.PI);
    shape.draw
      .moveTo(0, 0)
      .lineTo(length * Math.cos(from!), length * Math.sin(from!))
      .lineTo(length * Math.cos(to!), length * Math.sin(to!));
  }
  shape.draw.fill({ color: "#fff3b0", alpha: 0.4 });
  return note(shape);
}

export const GameStickSkin = skin(() => {
  const back = gameBackground("");
  const GP_Content = group({ x: 46, y: 142, width: 810, height: 460, zoom: ZOOM });
  scene(card(1032, 595, { x: 36, y: 132, tone: "green" }), GP_Content);

  const Img_Drag = box(TRAY - 40, TRAY - 40, {
    x: TRAY / 2,
    y: TRAY / 2,
    center: true,
    color: tones.orange[0],
    radius: 60,
    border: { color: "#ffffff", width: 8 },
  });
  const GP_Drag = part(sticker(), { x: TRAY / 2, y: TRAY / 2, center: true, zoom: ZOOM });
  group({ width: TRAY, height: TRAY, pin: { right: 0, bottom: 0 } }, Img_Drag, GP_Drag);

  const Img_Guang = rays(12, 1000);
  const GP_Curent = part(sticker(), { center: true, zoom: 2 });
  const middle = group({ width: 0, height: 0, pin: { centerX: 0, centerY: 0 } }, Img_Guang, GP_Curent);
  const GP_Mask = group(
    { pin: { fill: true } },
    box(0, 0, { color: ink, alpha: 0.4, pin: { fill: true } }),
    middle,
  );
  return { ...back, GP_Content, Img_Drag, GP_Drag, Img_Guang, GP_Curent, GP_Mask, ...ratedHead() };
});
