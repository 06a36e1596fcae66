/*
 * Builds three scenes of cards: scattered ones to search, rising ones to select, and two rows to
 * link with lines. Cards and contents are made empty, and the returned views are how a game fills
 * them. The order given to scene is the order of the layers, from the back to the front.
 */
import { PyGrid } from "#core/tiles/PyGrid";
import { SelectCell } from "#games/learn/SelectCell";
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, soundButton } from "../kit";
import { ground } from "./decorations";
import { gameBackground, gameHead } from "./head";
import { lineLayer, linkCards } from "./link";
import { risingCards } from "./select";

/**
 * Shared by the card and the cell in it, so that both keep the same square.
 */
const SIDE = 200;

/** Where the cards to search lie, by the middle of each. */
const spots = [
  [148, 246, 410, 272, 667, 278, 924, 256, 1186, 244],
  [160, 566, 400, 590, 672, 562, 934, 588, 1176, 564],
].flatMap((row) => [0, 2, 4, 6, 8].map((i) => ({ x: row[i]!, y: row[i + 1]! })));

export const GameSearchSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  // The list of spots decides how many cards there are. The first one has its middle at 148, 246,
  // since the numbers there are read in pairs of x and y.
  const cards = spots.map((at) =>
    part(new ItemCard(card(SIDE, SIDE), new ItemCell(SIDE, 150, 180)), { ...at, center: true }),
  );
  scene(...cards);
  // Pinned to the middle of the top edge and therefore not handed to scene with the cards, which
  // have fixed places.
  const Img_Play = soundButton({ size: 110, pin: { centerX: 0, top: 16 } });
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
  // A function is passed, not a finished cell, so that a new SelectCell with its own card can be
  // made for each place.
  const content = risingCards(() => new SelectCell(card(SIDE, SIDE)));
  scene(...Object.values(plants), content.PL_Content);
  return { ...back, ...plants, ...content, ...gameHead() };
});

export const GameTupianlianxianSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const upper = linkCards(4, [300, 150], 318, 212, () => part(new PyGrid()));
  const lower = linkCards(4, [300, 300], 318, 568, () => image(""));
  const lines = lineLayer();
  // The lines come last, so that they are drawn over the cards they join.
  scene(...upper, ...lower, lines);
  return { ...back, upper, lower, lines, ...gameHead() };
});
