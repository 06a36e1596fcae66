import { LScore } from "../../../src/core/widgets/LScore";
import type { WordItem } from "../../../src/course/records";
import { ItemCard } from "../../../src/games/shared/ItemCard";
import { ItemCell } from "../../../src/games/shared/ItemCell";
import { group, image, type Place, part, row } from "../../../src/platform/view/build";
import { Shape } from "../../../src/platform/view/Shape";
import { skin } from "../../../src/platform/view/skin";
import { roundButton, scene, card as surface } from "../kit";
import { ground } from "./decorations";
import { gameBackground, ratedHead } from "./head";

const cardOf = (size: number) =>
  new ItemCard(surface(size, size, { radius: size / 4 }), new ItemCell(size, size * 0.7, size * 0.8));

export const fallingCard = (size: number) => cardOf(size).anchor();

/** Shows what to catch. */
export function wantedCard(item: WordItem) {
  const card = cardOf(100);
  card.cell.setData(item);
  return card;
}

/** The cards fall all over the screen, behind what they fall into. */
const area = () => group({ pin: { fill: true } });

const head = () => ({
  ...ratedHead(),
  L_Score: part(new LScore(), { width: 210, height: 64, pin: { left: 150, top: 40 } }),
});

const basket = () => image("catchBasket_png", { center: true, pin: { centerX: 0, bottom: 14 } });

/** A sign for left or right. */
const pointer = (angle: number, size: number, at: Place = {}) =>
  image("play_icon_png", { fit: size, center: true, angle, ...at });

export const GameBasketSkin = skin(() => {
  const back = gameBackground("");
  const GP_Content = area();
  const GP_Items = row(12, { pin: { centerX: 0, top: 24 } });
  const Img_Basket = group(
    { width: 230, height: 152, center: true, pin: { centerX: 0, bottom: 14 } },
    image("catchBasket_png"),
    pointer(180, 60, { x: 75, y: 94 }),
    pointer(0, 60, { x: 155, y: 94 }),
  );
  return { ...back, GP_Content, GP_Items, Img_Basket, ...head() };
});

export const GameBasket2Skin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Dashuye: ground(160),
    GP_Anim_Cao: ground(330),
    GP_Anim_Mogu: ground(800),
    GP_Anim_Piaochong: ground(900),
    GP_Anim_Cao1: ground(1000),
    GP_Anim_Woniu: group({ y: 680, width: 2050, height: 110, zoom: 0.65 }),
    GP_Anim_Mifeng: group({ y: 20, width: 1334, height: 90 }),
  };
  scene(...Object.values(plants));
  const GP_Content = area();
  const Img_Basket = basket();
  const Img_Left = roundButton("blue", pointer(180, 84), { size: 130, pin: { left: 16, bottom: 40 } });
  const Img_Right = roundButton("blue", pointer(0, 84), { size: 130, pin: { right: 16, bottom: 40 } });
  return { ...back, ...plants, GP_Content, Img_Basket, Img_Left, Img_Right, ...head() };
});

/** A row of beads from side to side, however long the screen. */
function beads(): Shape {
  const shape = new Shape();
  for (let x = -1000; x <= 1000; x += 40) shape.draw.circle(x, 0, 9).fill("#ffffff");
  return shape;
}

/** The item lies on its skin. */
function drum(x: number) {
  const drum = new ItemCard(image("drum_png"), new ItemCell(150, 130, 150));
  drum.cell.pin = { centerX: 0, centerY: -30 };
  return part(drum, { center: true, pin: { centerX: x, bottom: 10 } });
}

export const GameDrumSkin = skin(() => {
  const back = gameBackground("");
  const Img_Line = part(beads(), { pin: { centerX: 0, bottom: 430 } });
  const GP_Content = area();
  const [GP_Drum1, GP_Drum2, GP_Drum3] = [drum(-380), drum(0), drum(380)] as const;
  const jigu = image("drumsticks_png", { center: true, visible: false });
  return { ...back, Img_Line, GP_Content, GP_Drum1, GP_Drum2, GP_Drum3, jigu, ...head() };
});
