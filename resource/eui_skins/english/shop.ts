/*
 * Lays out a shop scene in which two speakers are handed to one cast that stands behind a counter.
 * The page returns the cast but not the two speakers, so a game reaches them through it.
 */
import { Cast } from "#english/games/dialogue/Cast";
import { Speaker } from "#english/games/dialogue/Speaker";
import { image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { closeButton, scene } from "../kit";
import { backdrop } from "./frame";

/** A counter with apples on it. Shopkeeper and customer wait outside the picture. */
export const ShopSkin = skin(() => {
  const back = backdrop();
  const tiger = part(new Speaker(), { x: -300, y: 590, zoom: 1.3 });
  const lion = part(new Speaker(), { x: 2000, y: 710, zoom: 1.3 });
  const cast = part(new Cast([tiger, lion]));
  const backImg = image("apple_png", { x: 610, y: 468, fit: 130, center: true });
  // Later arguments lie in front: the counter hides the lower part of the speakers, and the
  // apples, centred at y 468, overlap its top edge at 520. Putting the cast last would bring the
  // speakers before the counter.
  scene(cast, image("shopCounter_png", { x: 150, y: 520 }), backImg);
  return { ...back, cast, backImg, closeBtn: closeButton() };
});
