/*
 * Builds three scenes about Clock: a large clock between two cards that name its hands, a clock
 * with values to choose from, and a row of clocks to link with a row of labels. The clocks and
 * empty labels are returned so that the game can set them. The sizes of the clocks, 560, 420 and
 * 220, leave room for what stands beside or below them.
 */
import { Clock } from "#games/maths/Clock";
import { box, group, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene, type Tone, tones } from "../kit";
import { pointer } from "./guided";
import { gameBackground, gameHead } from "./head";
import { lineLayer, linkCards } from "./link";
import { valueKeys } from "./numbers";

/** What a hand is called, and how long it is. */
const description = (x: number, name: string, tone: Tone, length: number) =>
  group(
    { x, y: 390, width: 300, height: 240, center: true },
    card(300, 240, { tone }),
    label(name, { x: 150, y: 90, center: true, size: 72, font: fonts.title, color: tones[tone][1] }),
    box(length, 22, { x: 150 - length / 2, y: 160, color: tones[tone][1], radius: 11 }),
  );

export const GameClockSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const clock = part(new Clock(560), { x: 667, y: 425, center: true });
  // The bar is centred on a card 300 wide: a length of 220 runs from 150 - 110 = 40 to 260, and
  // the other card's 150 runs from 75 to 225. The pale middle of both cards thus lines up while
  // the lengths differ.
  const fenzhenDescGroup = description(1145, "分针", "blue", 220);
  const shizhenDescGroup = description(190, "时针", "pink", 150);
  // The group goes last into the scene, so it lies over the clock and the cards. Img_Finger is
  // returned for the game but not added to the scene here.
  const { GP_Finger, Img_Finger } = pointer();
  scene(clock, fenzhenDescGroup, shizhenDescGroup, GP_Finger);
  return { ...back, clock, fenzhenDescGroup, shizhenDescGroup, GP_Finger, Img_Finger, ...gameHead() };
});

export const GameClockxuanSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const clock = part(new Clock(420), { x: 667, y: 325, center: true });
  const choose = valueKeys(640);
  scene(clock, ...choose);
  return { ...back, clock, choose, ...gameHead() };
});

export const GameClocklianxianSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  // Each card needs a Clock of its own, because a view can have just one parent; hence a function
  // that makes one.
  const upper = linkCards(4, [250, 250], 300, 260, () => part(new Clock(220)));
  const lower = linkCards(4, [180, 180], 300, 610, () =>
    label("", { size: 54, font: fonts.round, color: ink }),
  );
  const lines = lineLayer();
  scene(...upper, ...lower, lines);
  return { ...back, upper, lower, lines, ...gameHead() };
});
