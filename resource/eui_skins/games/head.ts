import { LBlood } from "#core/widgets/LBlood";
import { LProgress } from "#core/widgets/LProgress";
import { LScore } from "#core/widgets/LScore";
import { LTimer } from "#core/widgets/LTimer";
import { box, group, label, type Place, part } from "#platform/view/build";
import type { View } from "#platform/view/View";
import { background, closeButton, fonts } from "../kit";

/** What a game shows behind its own parts. Call it first. */
export const gameBackground = (source: string) => ({ Img_bg: background(source) });

/** The countdown, in the corner that all games have it in. */
export const countdown = () => part(new LTimer(), { width: 150, height: 80, pin: { right: 20, top: 24 } });

/** The close button, the lives and the countdown, along the upper edge. Call it last. */
export const ratedHead = () => ({
  btn_Close: closeButton(),
  L_Timer: countdown(),
  L_Blood: part(new LBlood(), { pin: { right: 30, top: 34 } }),
});

/** The same with the points. */
export const scoreHead = () => ({
  ...ratedHead(),
  L_Score: part(new LScore(), { pin: { left: 150, top: 40 } }),
});

/** The same with the steps done. */
export const gameHead = () => ({
  ...ratedHead(),
  L_Progress: part(new LProgress(), { width: 450, height: 42, center: true, pin: { centerX: 0, top: 44 } }),
});

/** A board that grows over a solved question, with what is written on it. */
export const board = (width: number, height: number, at: { x: number; y: number }, ...writing: View[]) =>
  group(
    { ...at, width, height, center: true, visible: false },
    box(width, height, { color: "#2f6b4f", radius: 40, border: { color: "#c98b4a", width: 16 } }),
    ...writing,
  );

/** Writing in chalk. */
export const chalk = (at: Place & { size?: number } = {}) =>
  label("", { size: 120, center: true, font: fonts.round, color: "#ffffff", ...at });

/** The board for an equation. */
export function blackboard(at = { x: 667, y: 330 }, width = 700, height = 320) {
  const tips = chalk({ x: width / 2, y: height / 2, size: Math.min(140, height * 0.75) }).atMost(width - 80);
  return { heibanGroup: board(width, height, at, tips), tips };
}
