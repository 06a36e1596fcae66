/*
 * Spreads a crowd over a large card to be counted, with three tiles to answer on. One game fills
 * the places with pictures, the other with groups for animations; both pass their crowd to
 * crowdScene, which puts it over the card and returns the tiles and the sound button.
 */
import { NumberTile } from "#games/maths/NumberTile";
import { group, image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene, soundButton } from "../kit";
import { gameBackground, gameHead } from "./head";

/** Places for a crowd, in rows on the card. */
const places = (rows: number, columns: number) =>
  Array.from({ length: rows * columns }, (_, i) => ({
    x: 667 + ((i % columns) - (columns - 1) / 2) * (1000 / columns),
    y: 300 + (Math.floor(i / columns) - (rows - 1) / 2) * (366 / rows),
  }));

/** A crowd on its card, and the keys to answer with. */
function crowdScene(crowd: View[], rightFace = "") {
  const choose = [467, 667, 867].map((x) => part(new NumberTile(rightFace), { x, y: 600, center: true }));
  const btn_Sound = soundButton({ x: 1248, y: 560 });
  scene(card(1080, 396, { x: 127, y: 102, radius: 48 }), ...crowd, ...choose, btn_Sound);
  return { choose, btn_Sound };
}

export const GameShuyishuSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  // Three rows of seven make 21 places, so the last one, at the lower right, is dropped to leave
  // twenty.
  const imgs = places(3, 7)
    .slice(0, 20)
    .map((at) => image("", { ...at, center: true }));
  return { ...back, imgs, ...crowdScene(imgs), ...gameHead() };
});

export const GameShuyishudonghuaSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  // Rows come out at 208.5 and 391.5 and are then lowered by 62, to 270.5 and 453.5.
  const aniGroups = places(2, 5).map(({ x, y }) => group({ x, y: y + 62 }));
  return { ...back, aniGroups, ...crowdScene(aniGroups, "_1"), ...gameHead() };
});
