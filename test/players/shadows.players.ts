import type { GameSoundPage } from "#english/games/boards/GameSoundPage";
import type { Tray } from "#english/pieces/Tray";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import type { View } from "#platform/view/View";
import { carry } from "../carry";
import { tap } from "../finger";
import { team } from "./team";

/** Drags what lies in the tray onto the view. */
export const carryFrom = ({ moveImg }: Tray, onto: View): void => carry(moveImg!, onto);

/** Waits for the word card to go, as a child does. */
export function stick({ tray }: { tray: Tray }, right: boolean): void {
  if (right && tray.currentImg && !wordImageShowPage.Ins.IsShow) carryFrom(tray, tray.currentImg);
}

export function listen({ playSound, currentObjArray, target }: GameSoundPage, right: boolean): void {
  if (!target) return;
  tap(playSound);
  tap(currentObjArray.find((shape) => (shape === target) === right)!);
}

export default team({ gameStickPage: stick, gameStickFindPage: stick, GameSoundPage: listen });
