/*
 * Builds three screens on which things are joined by lines: two with an upper and a lower row of
 * cards, and one with numbers on a ring. The rows come from one function, which wraps any content
 * in a card with a surface for each state. Each screen returns an empty layer for the lines along
 * with what they join.
 */
import type { NumberLinkItem } from "#course/items";
import { NumberCell } from "#games/maths/NumberCell";
import { GreyNumber } from "#games/maths/NumberTile";
import { PictureGroup } from "#games/maths/PictureGroup";
import { LinkCard } from "#games/shared/LinkCard";
import { box, group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene, tones } from "../kit";
import { decorations } from "./decorations";
import { gameBackground, gameHead } from "./head";

/**
 * Shared by the card and its frame, so that their corners match.
 */
const RADIUS = 40;

/**
 * The box has no visible filling and only adds the border over the card.
 */
const framed = (width: number, height: number) =>
  group(
    {},
    card(width, height, { tone: "blue", radius: RADIUS }),
    box(width, height, { alpha: 0, radius: RADIUS, border: { color: tones.blue[1], width: 14 } }),
  );

/** Where the lines are drawn; touches go through. */
export const lineLayer = () => {
  const lines = group({});
  lines.eventMode = "none";
  return lines;
};

/** A row of cards to join, each with content of its own. Only a card that is chosen has a frame. */
export const linkCards = <Content extends View>(
  count: number,
  [width, height]: readonly [number, number],
  step: number,
  y: number,
  make: () => Content,
) =>
  Array.from({ length: count }, (_, i) => {
    const content = make();
    // Keeps content of any size in the middle of the card.
    content.pin = { centerX: 0, centerY: 0 };
    const free = card(width, height, { radius: RADIUS });
    // One view stands for three states, so a change to it shows in all of them.
    const surfaces = { free, chosen: framed(width, height), joined: free, refused: free };
    // The row is centred on 667: four cards with step 290 stand at 232, 522, 812 and 1102.
    const x = 667 + (i - (count - 1) / 2) * step;
    return part(new LinkCard(surfaces, content), { x, y, center: true });
  });

export const GameMathTupianlianxianSkin = skin(() => {
  const back = gameBackground("dsbg08_png");
  const upper = linkCards(4, [200, 200], 290, 235, () => image(""));
  const lower = linkCards(4, [200, 200], 290, 590, () => image(""));
  const lines = lineLayer();
  scene(...upper, ...lower, lines);
  return { ...back, upper, lower, lines, ...gameHead() };
});

export const GameShuzidaojulianxianSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const plants = decorations();
  const upper = linkCards(5, [140, 140], 250, 205, () => part(new NumberCell<NumberLinkItem>(110)));
  // Cards of 220 with step 250 leave 30 between them. The rows leave 120 free for the lines, from
  // y 275 to 395.
  const lower = linkCards(5, [220, 220], 250, 505, () => part(new PictureGroup(), { zoom: 0.82 }));
  const lines = lineLayer();
  scene(...Object.values(plants), ...upper, ...lower, lines);
  return { ...back, ...plants, upper, lower, lines, ...gameHead() };
});

export const GameShunxulianxianSkin = skin(() => {
  const back = gameBackground("dsbg10_png");
  // On a ring, so that no line between two of them crosses a third.
  const keys = Array.from({ length: 5 }, (_, i) => {
    // The first key is at the top, at 667, 200, and the others follow clockwise, 72 degrees apart.
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    const at = { x: 667 + 420 * Math.cos(angle), y: 430 + 230 * Math.sin(angle) };
    return part(new GreyNumber(), { ...at, center: true });
  });
  const lines = lineLayer();
  // Here the lines come first, so the keys cover their ends; on the other two screens the lines
  // lie over the cards.
  scene(lines, ...keys);
  return { ...back, keys, lines, ...gameHead() };
});
