import type { WordItem } from "#course/records";
import { NumberCell } from "#games/maths/NumberCell";
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { group, image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { roundButton, scene, soundButton, tones } from "../kit";
import { ground } from "./decorations";
import { gameBackground, gameHead } from "./head";

const SIZE = 200;

/** The middle of a target among so many: they stand on an arc, all as far from the bow. */
export function placeOf(i: number, count: number) {
  const step = Math.min(38, 90 / (count - 1));
  const angle = ((i - (count - 1) / 2) * step * Math.PI) / 180;
  return { x: 667 + 555 * Math.sin(angle), y: 750 - 555 * Math.cos(angle) };
}

/** A board with a thick edge. */
function board(): Shape {
  const shape = new Shape();
  const middle = SIZE / 2;
  shape.draw
    .circle(middle, middle + 10, middle + 12)
    .fill(tones.pink[2])
    .circle(middle, middle, middle + 12)
    .fill(tones.pink[1])
    .circle(middle, middle, middle)
    .fill("#fffdf6");
  shape.width = SIZE;
  shape.height = SIZE;
  return shape;
}

/** Dots that lead the eye to what will be hit. */
export function guide(from: number): Shape {
  const shape = new Shape();
  for (let i = 0; i < 6; i++)
    shape.draw.circle(from + i * 34, 0, 8 - i * 0.7).fill({ color: "#ffffff", alpha: 0.9 - i * 0.1 });
  return note(shape);
}

/** The targets stand before whatever else is there; the bow is turned from anywhere between the buttons. */
function range<Item extends WordItem>(makeCell: () => ItemCell<Item>, ...behind: View[]) {
  const targets = [0, 1, 2, 3].map(() => part(new ItemCard(board(), makeCell()), { center: true }));
  // Its head goes on into what its point has hit.
  const Img_Jian = image("jian_png").anchor(0.8, 0.5);
  const GP_Gongjian = group(
    { width: 0, height: 0, angle: 270, pin: { centerX: 0, bottom: 0 } },
    guide(236),
    image("gong_png", { x: 86, center: true }),
    Img_Jian,
  );
  const GP_Content = group({ pin: { fill: true } }, scene(...behind, ...targets), GP_Gongjian);
  const Btn_Play = soundButton({ size: 110, pin: { left: 60, bottom: 60 } });
  const Btn_Shoot = roundButton("orange", "bazi_png", { size: 170, pin: { right: 60, bottom: 50 } });
  return { targets, Img_Jian, GP_Gongjian, GP_Content, Btn_Play, Btn_Shoot };
}

export const GameArcherySkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Dashuye: ground(130),
    GP_Anim_Cao: ground(240),
    GP_Anim_Mogu: ground(350),
    GP_Anim_Piaochong: ground(790),
    GP_Anim_Cao1: ground(900),
    GP_Anim_Mifeng: group({ y: 435, width: 1334, height: 90 }),
  };
  const parts = range(() => new ItemCell(SIZE, 140, 160), ...Object.values(plants));
  return { ...back, ...plants, ...parts, ...gameHead() };
});

export const GameMathArcherySkin = skin(() => {
  const back = gameBackground("");
  return { ...back, ...range(() => new NumberCell<WordItem>(SIZE, 160, 160)), ...gameHead() };
});
