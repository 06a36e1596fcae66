import { group, image, label } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { fonts, ink, pill, roundButton } from "../kit";
import { sheet } from "./sheet";

export const PopUnlockNoticeSkin = skin(() => {
  const lion = group({ x: 190, y: 450 });
  const unlockNotice = label("", {
    x: 565,
    y: 190,
    center: true,
    size: 38,
    font: fonts.title,
    color: ink,
    wrap: 430,
    lineHeight: 58,
  });
  const popAdBtn = roundButton("green", "play_icon_png", { x: 565, y: 400, size: 150 });
  const popUnlockConfirm = pill("green", "知道了", { x: 565, y: 405, width: 300, height: 104, size: 44 });
  const lock = image("lock_png", { x: 300, y: 420, center: true, fit: 100 });
  return {
    lion,
    unlockNotice,
    popAdBtn,
    popUnlockConfirm,
    ...sheet(860, 520, lion, lock, unlockNotice, popAdBtn, popUnlockConfirm),
  };
});
