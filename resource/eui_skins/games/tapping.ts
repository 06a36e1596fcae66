import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { vertical } from "#platform/view/Button";
import { box, group, image, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import { scene, card as surface } from "../kit";
import { burrow } from "./burrow";
import { ground } from "./decorations";
import { gameBackground, scoreHead } from "./head";

export const GameBubbleSkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Dashuye: ground(60),
    GP_Anim_Cao: ground(280),
    GP_Anim_Mogu: ground(800),
    GP_Anim_Piaochong: ground(1040),
    GP_Anim_Mifeng: group({ y: 160, width: 1334, height: 90 }),
  };
  const bubble = part(new ItemCard(image("paopao_png", { fit: 200 }), new ItemCell(200, 120, 160)), {
    center: true,
  });
  // Where the middles of the bubbles are.
  const GP_Content = group({ x: 165, y: 262, width: 800, height: 270, zoom: 1.25 }, bubble);
  scene(...Object.values(plants), GP_Content);
  return { ...back, ...plants, bubble, GP_Content, ...scoreHead() };
});

/** A hole with a hamster in it, which comes up behind a card. */
function hole(x: number, y: number) {
  const hamster = image("dishu_png", { x: 85, y: 75, center: true, fit: 150 });
  const card = part(new ItemCard(surface(170, 160, { radius: 40 }), new ItemCell(170, 130, 160)), {
    x: 85,
    y: 195,
    center: true,
  });
  // A bomb has no card, and is as dark as the hole.
  const glare = box(176, 176, {
    x: 85,
    y: 192,
    center: true,
    radius: 88,
    color: "#ffe66b",
    border: { color: "#f0363f", width: 8 },
  });
  const content = group({ x: -85, width: 170, height: 275 }, hamster, glare, card);
  return Object.assign(burrow(content, { x, y }), { content, card, hamster, glare });
}
export type Hole = ReturnType<typeof hole>;

/** The holes are in it. It goes on beyond the scene, for longer and squarer screens. */
function lawn(): Shape {
  const shape = new Shape();
  shape.draw
    .moveTo(-400, 300)
    .bezierCurveTo(100, 215, 500, 215, 760, 262)
    .bezierCurveTo(1000, 305, 1350, 285, 1734, 235)
    .lineTo(1734, 1000)
    .lineTo(-400, 1000)
    .fill(vertical("#b4e06f", "#6db33f"));
  return note(shape);
}

export const GameHamsterSkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Mifeng: group({ y: 70, width: 1334, height: 90 }),
    GP_Anim_Dashuye: ground(0),
    GP_Anim_Cao: ground(100),
    GP_Anim_Mogu: ground(1020),
    GP_Anim_Cao1: ground(1090),
    GP_Anim_Piaochong: ground(1140),
  };
  // It walks between the rows, behind what comes up.
  const GP_Anim_Woniu = group({ y: 425, width: 2668, height: 220, zoom: 0.5 });
  const holes = [
    ...[190, 508, 826, 1144].map((x) => hole(x, 365)),
    ...[349, 667, 985].map((x) => hole(x, 665)),
  ];
  scene(lawn(), ...Object.values(plants), GP_Anim_Woniu, ...holes);
  return { ...back, ...plants, GP_Anim_Woniu, holes, ...scoreHead() };
});

/** Something to be thrown. */
export const disc = () =>
  new ItemCard(surface(230, 230, { tone: "blue", radius: 115 }), new ItemCell(230, 170, 180)).anchor();

export const GameCutSkin = skin(() => {
  const back = gameBackground("");
  // So low that what flies highest stays below the score.
  const GP_Content = group({ width: 1334, height: 750, pin: { centerX: 0, bottom: -45 } });
  return { ...back, GP_Content, ...scoreHead() };
});
