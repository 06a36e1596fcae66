import { LBlood } from "#core/widgets/LBlood";
import { GoalScore } from "#english/pieces/GoalScore";
import { Marks } from "#english/pieces/Marks";
import { Sky } from "#english/pieces/Sky";
import { Tray } from "#english/pieces/Tray";
import { WordPlate } from "#english/pieces/WordPlate";
import { type Place, part } from "#platform/view/build";
import { note } from "#platform/view/skin";
import { countdown } from "../games/head";
import { background, closeButton, pill } from "../kit";

/** What a page shows behind its own parts. Call it first. */
export const backdrop = () => ({ bgImg: background("") });

/** The same with a sky, which the page starts. */
export const skyBackdrop = () => ({ ...backdrop(), sky: part(new Sky()) });

/** Call it after the scene, so that its piece is dragged above it. */
export const tray = () => note(new Tray());

/** The close button, and the ways on, which stand on the card with the stars. Call it last. */
export function levelHead() {
  const on = { pin: { centerX: 0, centerY: 165 }, width: 400, height: 110, size: 46, visible: false };
  return {
    closeBtn: closeButton(),
    restart: pill("green", "再来一次", { ...on, sign: "again_icon_png" }),
    nextLevel: pill("green", "下一关", { ...on, sign: "play_icon_png" }),
    finishBtn: pill("green", "完成", { ...on, sign: "play_icon_png" }),
  };
}

/** The same with the clock. */
export const clockHead = () => ({ timeGroup: countdown(), ...levelHead() });

/** The same with the hearts, which go when they are lost, and the marks for right and wrong, so far below the middle. */
export const heartsHead = (marksY = 0) => ({
  hearts: part(new LBlood(false), { pin: { right: 30, top: 40 } }),
  marks: marksAt(marksY),
  ...levelHead(),
});

export const marksAt = (centerY = 0) => part(new Marks(), { pin: { centerX: 0, centerY } });

/** The points, beside the close button. */
export const score = (unit?: string, flightMs?: number) =>
  part(new GoalScore(unit, flightMs), { pin: { left: 150, top: 40 } });

export const wordPlate = ({ x, y, ...look }: Pick<Place, "x" | "y"> & WordPlate["look"]) =>
  part(new WordPlate(look), { x, y });
