import type { GameSoundPage } from "#english/games/boards/GameSoundPage";
import type { Tray } from "#english/pieces/Tray";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { finger, tap } from "../finger";
import { team } from "./team";

/** Drags what lies in the tray onto the view. */
export function carry({ moveImg }: Tray, onto: View): void {
  const [from, to] = [moveImg!.middleIn(stage.root), onto.middleIn(stage.root)];
  finger("down", from.x, from.y);
  finger("move", to.x, to.y);
  finger("up", to.x, to.y);
}

/** Waits for the word card to go, as a child does. */
export function stick({ tray }: { tray: Tray }, right: boolean): void {
  if (right && tray.currentImg && !wordImageShowPage.Ins.IsShow) carry(tray, tray.currentImg);
}

export function listen({ playSound, currentObjArray, target }: GameSoundPage, right: boolean): void {
  if (!target) return;
  tap(playSound);
  tap(currentObjArray.find((shape) => (shape === target) === right)!);
}

export default team({ gameStickPage: stick, gameStickFindPage: stick, GameSoundPage: listen });
