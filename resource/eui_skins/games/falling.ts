/*
 * Builds three games in which cards fall, two into a basket and one onto drums, with the cards and
 * the tray that go with them. The falling cards have a layer of their own, the group made by area.
 * Views join the scene in the order in which they are made, so the calls are also the layers: what
 * is made before area lies behind the cards, and what is made after it hides them.
 */
import type { WordItem } from "#course/records";
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { Box, group, image, type Place, part, Row } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { roundButton, scene, card as surface, tones } from "../kit";
import { ground } from "./decorations";
import { gameBackground, scoreHead } from "./head";

/**
 * The corners and the content follow from the size: a card of 100 gets a radius of 25 and the
 * measures 80 and 90 for its cell.
 */
const cardOf = (size: number) =>
  new ItemCard(surface(size, size, { radius: size / 4 }), new ItemCell(size, size * 0.8, size * 0.9));

export const fallingCard = (size: number) => cardOf(size).anchor();

/** A tray with what the child is to catch. */
export function trayOf(items: readonly WordItem[]) {
  const cards = items.map((item) => {
    const card = cardOf(100);
    // The cards of the tray are filled at once, while those from fallingCard are handed out empty.
    card.cell.setData(item);
    return card;
  });
  const wanted = new Row(12, ...cards);
  wanted.position.set(18, 14);
  const tray = new Box({ color: tones.blue[1], radius: 40, border: { color: "#ffffff", width: 6 } });
  // Measured from the finished row, so the cards must be in it by now. The 36 is the left margin
  // of 18 on both sides, and the height of 128 is a card of 100 with 14 above and below.
  tray.width = wanted.width + 36;
  tray.height = 128;
  tray.addChild(wanted);
  return tray;
}

/** The cards fall all over the screen, behind what they fall into. */
const area = () => group({ pin: { fill: true } });

/** The game moves it sideways. */
const basket = (...signs: View[]) =>
  group({ width: 230, height: 152, center: true, pin: { bottom: 14 } }, image("catchBasket_png"), ...signs);

/** A sign for left or right. */
const pointer = (angle: number, size: number, at: Place = {}) =>
  image("play_icon_png", { fit: size, center: true, angle, ...at });

export const GameBasketSkin = skin(() => {
  const back = gameBackground("");
  const GP_Content = area();
  // Made after the layer of the cards, so that they come out from behind the clouds.
  clouds();
  const GP_Items = group({ pin: { centerX: 0, top: 16 } });
  // The arrows stand 40 to either side of the middle of a basket 230 wide, at 75 and 155. One
  // picture serves for both, turned by 180 for the left.
  const Img_Basket = basket(pointer(180, 60, { x: 75, y: 94 }), pointer(0, 60, { x: 155, y: 94 }));
  return { ...back, GP_Content, GP_Items, Img_Basket, ...scoreHead() };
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
  // The plants are put in before the layer of the cards, so the cards fall in front of them.
  scene(...Object.values(plants));
  const GP_Content = area();
  const Img_Basket = basket();
  const Img_Left = roundButton("blue", pointer(180, 84), { size: 130, pin: { left: 16, bottom: 40 } });
  const Img_Right = roundButton("blue", pointer(0, 84), { size: 130, pin: { right: 16, bottom: 40 } });
  return { ...back, ...plants, GP_Content, Img_Basket, Img_Left, Img_Right, ...scoreHead() };
});

/** The cards fall out of them, so that none lies under the head. */
function clouds(): Shape {
  const shape = new Shape();
  for (const [lower, color] of [
    [10, "#d5e4f7"],
    [0, "#f4f9ff"],
  ] as const) {
    shape.draw.rect(-1000, 0, 2000, 90 + lower);
    // Circles of radius 56 in steps of 82 overlap, so the edge has no gaps. Their heights repeat
    // in threes: i = 4 adds 8, as 4 % 3 is 1. Math.abs makes i = -4 add the same, so both halves
    // mirror each other.
    for (let i = -12; i <= 12; i++) shape.draw.circle(i * 82, 70 + lower + (Math.abs(i) % 3) * 8, 56);
    // One fill covers the strip and its circles together. The darker shape is drawn first and 10
    // lower, so it shows as a shadow beneath the lighter one.
    shape.draw.fill(color);
  }
  // The drawing runs from -1000 to 1000 about its origin, so pinning that to the middle covers
  // screens up to 2000 wide.
  return part(shape, { pin: { centerX: 0, top: 0 } });
}

/** A string of beads from side to side, however long the screen. */
function beads(): Shape {
  const shape = new Shape();
  shape.draw.roundRect(-1000, -5, 2000, 10, 5).fill("#ffffff");
  // Beads every 80 from -960 to 960, with one at 0, so the string is even about its middle.
  for (let x = -960; x < 1000; x += 80) {
    shape.draw.circle(x, 0, 17).fill("#ffffff");
    shape.draw.circle(x, 0, 11).fill(tones.orange[1]);
  }
  return shape;
}

/** The item lies on its skin. */
function drum(x: number) {
  const drum = new ItemCard(image("drum_png", { width: 224, height: 286 }), new ItemCell(150, 130, 150));
  // Lifts the item 30 above the middle of the picture, whose lower part is the body of the drum.
  drum.cell.pin = { centerX: 0, centerY: -30 };
  return part(drum, { center: true, pin: { centerX: x, bottom: 10 } });
}

export const GameDrumSkin = skin(() => {
  const back = gameBackground("");
  const Img_Line = part(beads(), { pin: { centerX: 0, bottom: 430 } });
  // Between the string and the drums: the cards pass in front of the beads and behind the drums.
  const GP_Content = area();
  const [GP_Drum1, GP_Drum2, GP_Drum3] = [drum(-380), drum(0), drum(380)] as const;
  clouds();
  // Made last, so that the sticks lie over the drums and the cards; hidden until the game shows
  // them.
  const jigu = image("drumsticks_png", { center: true, visible: false });
  return { ...back, Img_Line, GP_Content, GP_Drum1, GP_Drum2, GP_Drum3, jigu, ...scoreHead() };
});
