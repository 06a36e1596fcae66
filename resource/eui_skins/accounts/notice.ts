/*
 * Builds a card with a message, a lock and two buttons, one to play and one to confirm. The
 * buttons lie on almost the same spot, at y 400 and 405, and neither is hidden here, so the
 * sheet's user has to choose between them.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, ink, pill, roundButton } from "../kit";
import { closableSheet } from "./sheet";

export const PopUnlockNoticeSkin = skin(() => {
  // Empty as built: it holds the place and the scale for what is added later. It is passed before
  // the lock, so the lock lies in front.
  const lion = group({ x: 210, y: 455, zoom: 1.35 });
  const unlockNotice = label("", {
    x: 590,
    y: 190,
    center: true,
    size: 38,
    font: fonts.title,
    color: ink,
    wrap: 420,
    lineHeight: 58,
  });
  const popAdBtn = roundButton("green", "play_icon_png", { x: 590, y: 400, size: 150 });
  const popUnlockConfirm = pill("green", "知道了", { x: 590, y: 405, width: 300, height: 104, size: 44 });
  const lock = image("lock_png", { x: 335, y: 415, center: true, fit: 110 });
  return {
    lion,
    unlockNotice,
    popAdBtn,
    popUnlockConfirm,
    ...closableSheet(860, 520, lion, lock, unlockNotice, popAdBtn, popUnlockConfirm),
  };
});
