/*
 * Builds a counting screen with a picture and number in the middle, and the pointing hand that the
 * learning scenes use too. The skin returns each movable part by name, after stacking them in one
 * scene.
 */
import { group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, roundButton, scene, soundButton } from "../kit";
import { gameBackground, gameHead } from "./head";

/** A hand that points to the left, at what comes next. It grows away from it. */
export function pointer() {
  // The anchor lies on the left edge, 0.4 of the way down, so the group's position is the spot
  // pointed at.
  const Img_Finger = image("finger_png", { fit: 70, y: 0 }).anchor(0, 0.4);
  return { Img_Finger, GP_Finger: group({}, Img_Finger) };
}

export const GameNumberdonghuaSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const hearts = [
    [140, 250],
    [1200, 340],
    [1190, 195],
  ].map(([x, y], i) => image("heart_png", { x, y, fit: 70 + 20 * i, center: true }));
  // Its middle is at half its size, so its corner is at 0, 0 and the hearts' places are those of
  // the scene. It grows from the middle.
  const xin = group({ x: 667, y: 320, width: 1334, height: 640, center: true }, ...hearts);
  const numberImgAniGroup = group({});
  const numberAniGroup = group({});
  const pair = group({}, numberImgAniGroup, numberAniGroup);
  const GP_Anim_Yinfu1 = group({ x: 60, y: 420, width: 100, height: 120 });
  const GP_Anim_Yinfu2 = group({ x: 90, y: 570, width: 100, height: 120 });
  const GP_Anim_Yinfu3 = group({ x: 1180, y: 560, width: 100, height: 120 });
  const Img_Sound = soundButton({ x: 667, y: 660, size: 120 });
  const Img_Next = roundButton("green", "play_icon_png", { x: 1060, y: 660, size: 120 });
  const { GP_Finger, Img_Finger } = pointer();
  // The card covers the hearts and notes where they meet, and the hand comes last so that nothing
  // here hides it.
  scene(
    xin,
    ...[GP_Anim_Yinfu1, GP_Anim_Yinfu2, GP_Anim_Yinfu3],
    card(900, 470, { x: 217, y: 120, radius: 60 }),
    group({ x: 507, y: 182, zoom: 1.2 }, pair),
    Img_Sound,
    Img_Next,
    GP_Finger,
  );
  return {
    ...back,
    ...{ xin, pair, numberImgAniGroup, numberAniGroup, Img_Sound, Img_Next, GP_Finger, Img_Finger },
    ...{ GP_Anim_Yinfu1, GP_Anim_Yinfu2, GP_Anim_Yinfu3 },
    ...gameHead(),
  };
});
