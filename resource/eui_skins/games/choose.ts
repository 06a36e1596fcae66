import { PyGrid } from "../../../src/core/tiles/PyGrid";
import { SelectCell } from "../../../src/games/learn/SelectCell";
import { ItemCard } from "../../../src/games/shared/ItemCard";
import { ItemCell } from "../../../src/games/shared/ItemCell";
import { LinkCard } from "../../../src/games/shared/LinkCard";
import { box, group, image, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { card, roundButton, scene, type Tone, tones } from "../kit";
import { ground } from "./decorations";
import { gameBackground, gameHead } from "./head";
import { lineLayer } from "./link";

const SIDE = 200;

/** Where the cards to search lie, by the middle of each. */
const spots = [
  [148, 246, 410, 272, 667, 278, 924, 256, 1186, 244],
  [160, 566, 400, 590, 672, 562, 934, 588, 1176, 564],
].flatMap((row) => [0, 2, 4, 6, 8].map((i) => ({ x: row[i]!, y: row[i + 1]! })));

export const GameSearchSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const cards = spots.map((at) =>
    part(new ItemCard(card(SIDE, SIDE), new ItemCell(SIDE, 150, 180)), { ...at, center: true }),
  );
  scene(...cards);
  const Img_Play = roundButton("blue", "sound_icon_png", { size: 110, pin: { centerX: 0, top: 16 } });
  return { ...back, cards, Img_Play, ...gameHead() };
});

export const GameSelectSkin = skin(() => {
  const back = gameBackground("");
  const plants = {
    GP_Anim_Dashuye: ground(0),
    GP_Anim_Cao: ground(240),
    GP_Anim_Mogu: ground(460),
    GP_Anim_Piaochong: ground(640),
    GP_Anim_Cao1: ground(880),
    GP_Anim_Mifeng: group({ y: 130, width: 1334, height: 90 }),
  };
  const cards = [-1, 1, 0, -2, 2].map((column) =>
    part(new SelectCell(card(SIDE, SIDE)), { x: 667 + 259 * column, y: 375, center: true }),
  );
  const PL_Content = group({ width: 1334, height: 750 }, ...cards);
  scene(...Object.values(plants), PL_Content);
  return { ...back, ...plants, cards, PL_Content, ...gameHead() };
});

const plate = (width: number, height: number, tone: Tone) =>
  box(width, height, { color: "#fffdf6", radius: 40, border: { color: tones[tone][1], width: 14 } });

/** Four cards to be joined with those of the other row. */
const linkRow = <Content extends View>(width: number, height: number, y: number, make: () => Content) =>
  [-1.5, -0.5, 0.5, 1.5].map((column) => {
    const surfaces = {
      free: card(width, height),
      chosen: plate(width, height, "blue"),
      joined: plate(width, height, "green"),
    };
    return part(new LinkCard(surfaces, make()), { x: 667 + 312 * column, y, center: true });
  });

export const GameTupianlianxianSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const upper = linkRow(290, 150, 212, () => part(new PyGrid()));
  const lower = linkRow(230, 230, 576, () => image("", { pin: { centerX: 0, centerY: 0 } }));
  const lines = lineLayer();
  scene(...upper, ...lower, lines);
  return { ...back, upper, lower, lines, ...gameHead() };
});
