import type { GameJumpPage } from "#english/games/action/GameJumpPage";
import { tap } from "../finger";
import { team } from "./team";

export function hop({ cells, isStanding, jumpBtn1, jumpBtn2 }: GameJumpPage, right: boolean): void {
  if (isStanding) tap(cells[1]!.isFirm === right ? jumpBtn1 : jumpBtn2);
}

export default team({ GameJumpPage: hop });
