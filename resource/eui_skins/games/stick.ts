/*
 * Lays out a game with a large card for the content, a tray with a sticker in the corner, and a
 * sticker twice as large in a spotlight. The spotlight's group starts hidden, and with it the
 * large sticker.
 */
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { box, group, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, tones } from "../kit";
import { gameBackground, ratedHead } from "./head";
import { spotlight } from "./spotlight";

const SIDE = 160;
const ZOOM = 1.25;
const TRAY = 270;

/** A sticker, or the place where it belongs. */
export const sticker = () =>
  new ItemCard(card(SIDE, SIDE, { radius: 36 }), new ItemCell(SIDE, SIDE * 0.8, SIDE * 0.8));

export const GameStickSkin = skin(() => {
  const back = gameBackground("");
  // Zoomed, this is 1012.5 by 575, about ten inside the card on each side.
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
  // Pinned outside the scene, so the tray keeps to the corner on longer screens.
  group({ width: TRAY, height: TRAY, pin: { right: 0, bottom: 0 } }, Img_Drag, GP_Drag);

  const GP_Curent = part(sticker(), { center: true, zoom: 2 });
  return { ...back, GP_Content, Img_Drag, GP_Drag, GP_Curent, ...spotlight(GP_Curent), ...ratedHead() };
});
