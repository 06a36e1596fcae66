import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene } from "../kit";
import { ground } from "./decorations";
import { gameBackground, gameHead, scoreHead } from "./head";

const SIDE = 200;

/** Three things that hide something stand side by side, about this point of the ground. */
export const GameOpencloseSkin = skin(() => {
  const back = gameBackground("dsbg03_png");
  const GP_Content = group({ x: 667, y: 712, zoom: 1.05 });
  scene(GP_Content);
  return { ...back, GP_Content, ...gameHead() };
});

/** A Chinese character that hides. */
export const hiddenCharacter = (text: string) =>
  label(text, { size: 120, font: fonts.characters, color: ink });

/** How far a card comes out of its place. */
const WAY = 180;

/** A card behind something, and the way on which it peeps out. */
function spot(cover: string, x: number, y: number, [right, down]: [number, number]) {
  const hidden = part(new ItemCard(card(SIDE, SIDE), new ItemCell(SIDE, 150, 180)), {
    center: true,
    visible: false,
  });
  const out = { x: right * WAY, y: down * WAY };
  return Object.assign(group({ x, y }, hidden, image(cover, { center: true })), { hidden, out });
}
export type Spot = ReturnType<typeof spot>;

export const GameSeekSkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Dashuye: ground(30, 120),
    GP_Anim_Mogu: ground(424, 120),
    GP_Anim_Piaochong: ground(790, 120),
    GP_Anim_Cao1: ground(1180, 120),
    GP_Anim_Mifeng: group({ y: 300, width: 1334, height: 90 }),
  };
  const columns = [300, 667, 1034];
  const spots = [
    ...columns.map((x) => spot("seekCloud_png", x, 176, [0, 1])),
    ...columns.map((x) => spot("seekBush_png", x, 666, [0, -1])),
    spot("seekTree_png", 84, 540, [1, 0]),
    spot("seekTree_png", 1250, 540, [-1, 0]),
  ];
  scene(...Object.values(plants), ...spots);
  return { ...back, ...plants, spots, ...scoreHead() };
});
