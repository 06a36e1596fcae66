import { group, image } from "#platform/view/build";
import type { View } from "#platform/view/View";
import { scene } from "../kit";
import { pointer } from "./guided";
import { gameBackground } from "./head";

/** Flowers on both sides, to breathe while the child looks. */
export function breathing(): View {
  const flowers = [
    [66, 290, 60],
    [1276, 300, 80],
    [1274, 190, 56],
  ].map(([x, y, fit]) => image("home_flower_png", { x, y, fit, center: true }));
  return group({ x: 667, y: 375, width: 1334, height: 750, center: true }, ...flowers);
}

/** What games without haste show: flowers and notes around what is learned, and the hand. */
export function learnScene(...parts: View[]) {
  const back = gameBackground("dsbg02_png");
  const xin = breathing();
  const GP_Anim_Yinfu1 = group({ x: 16, y: 420, width: 100, height: 120 });
  const GP_Anim_Yinfu2 = group({ x: 2, y: 610, width: 100, height: 120 });
  const GP_Anim_Yinfu3 = group({ x: 1224, y: 390, width: 100, height: 120 });
  const notes = { GP_Anim_Yinfu1, GP_Anim_Yinfu2, GP_Anim_Yinfu3 };
  const hand = pointer();
  scene(xin, ...Object.values(notes), ...parts, hand.GP_Finger);
  return { ...back, xin, ...notes, ...hand };
}
