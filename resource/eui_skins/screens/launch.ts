/*
 * Builds the start screen, with logo, progress bar and enter button, and a plain loading screen
 * with an empty group for its content. The bar starts at width 0 and is returned, so that its user
 * can lengthen it as loading goes on.
 */
import { box, group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { background, fonts, ink, roundButton, scene, tones } from "../kit";

const BAR = 480;

export const InitPanelSkin = skin(() => {
  background("launchBg_png");
  const logo = image("", { x: 667, y: 150, center: true });
  const Img_Progress = box(0, 30, { x: 7, y: 7, color: tones.orange[1], radius: 15 });
  const LB_Progress = label("0%", {
    size: 34,
    font: fonts.round,
    color: ink,
    x: BAR / 2,
    y: 70,
    center: true,
  });
  const progress = group(
    { x: 667 - BAR / 2, y: 630 },
    box(BAR, 44, { color: "#ffffff", alpha: 0.9, radius: 22 }),
    Img_Progress,
    LB_Progress,
  );
  const ImgBtn_Enter = roundButton("green", "play_icon_png", { x: 667, y: 500, size: 150 });
  const GP_Anim = group({ x: 667, y: 375 });
  scene(GP_Anim, logo, progress, ImgBtn_Enter);
  return { logo, GP_Anim, Img_Progress, LB_Progress, ImgBtn_Enter };
});

/**
 * The bar's full length: 466, which leaves 7 of the frame free at both ends.
 */
export const barWidth = BAR - 14;

export const LoadingSkin = skin(() => {
  background("launchBg_png");
  const GP_Content = group({ x: 467, y: 150, width: 400, height: 440 });
  scene(GP_Content);
  return { GP_Content };
});
