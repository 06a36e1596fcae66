import { single } from "#core/single";
import { someOf } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { GameFenhezhuanxiangSkin } from "#skins/games/drill";
import type { Bond } from "../shared/bonds";
import { DrillGame } from "./DrillGame";
import { bondTasks, type Task } from "./tasks";

/** The wholes that a tab asks for. The last tab has none: it asks the same tasks again. */
const wholes = [
  [1, 5],
  [1, 9],
  [10, 10],
  [11, 20],
  [1, 20],
] as const;

/** Splits numbers and puts them together. */
export class GameFenhezhuanxiangPanel extends Skinned(GameFenhezhuanxiangSkin, DrillGame<Bond>) {
  static get Ins(): GameFenhezhuanxiangPanel {
    return single(GameFenhezhuanxiangPanel);
  }

  protected override draw(tab: number): Task<Bond>[] {
    const range = wholes[tab];
    return range ? someOf(bondTasks(range), 20) : this.tasks;
  }

  protected override show(bond: Bond): void {
    this.bond.show(bond);
  }
}
