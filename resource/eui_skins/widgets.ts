/*
 * Draws small fixed plates, pictures and empty texts, and hands back by name the parts that other
 * code can fill, show or resize. The numbers sit here as plain coordinates, so a changed size
 * usually means changing its neighbours too.
 */
import { box, group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { fonts, ink } from "./kit";

export const LBloodSkin = skin(() => ({ GP_Content: group({}) }));

export const LTimerSkin = skin(() => {
  // Centred at 108 and at most 66 wide, the text spans 75 to 141: right of the clock, which ends
  // at 74, and inside the plate of 150.
  const LB_Time = label("", {
    size: 44,
    font: fonts.round,
    color: ink,
    x: 108,
    y: 40,
    center: true,
    atMost: 66,
  });
  const GP_Timer = group(
    { x: 75, y: 40, width: 150, height: 80, center: true },
    box(150, 64, { y: 8, color: "#ffffff", alpha: 0.85, radius: 32 }),
    image("clock_png", { fit: 76, x: 36, y: 38, center: true }),
    LB_Time,
  );
  return { GP_Timer, LB_Time };
});

export const StandstillSkin = skin(() => {
  const plate = group(
    { width: 260, height: 260, pin: { centerX: 0, centerY: 0 } },
    box(260, 260, { color: "#fff4d6", radius: 130, border: { color: "#ffffff", width: 8 } }),
  );
  return { plate };
});

export const LScoreSkin = skin(() => {
  const plate = box(236, 64, { color: "#ffffff", alpha: 0.85, radius: 32 });
  image("star_png", { fit: 58, x: 36, y: 31, center: true });
  const LB_Score = label("", { size: 38, font: fonts.round, color: ink, x: 72, y: 8, atMost: 148 });
  const LB_Curent = label("", {
    size: 50,
    font: fonts.round,
    outline: { color: ink, width: 6 },
    visible: false,
  });
  return { plate, LB_Score, LB_Curent };
});

export const LProgressSkin = skin(() => {
  const bg = box(450, 42, { color: "#f5f5f5", radius: 21, border: { color: "#ffffff", width: 5 } });
  // The bar starts empty. Its inset of 6 centres 30 in the height of 42; with the same margin at
  // the right, a full bar is 438 wide.
  const progress = box(0, 30, { x: 6, y: 6, color: "#6cc436", radius: 15 });
  return { bg, progress };
});
