import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GameJisuanqiSkin } from "#skins/games/drill";
import { DrillGame } from "./DrillGame";
import { drawSum, type Task } from "./tasks";

/** How far a tab's sums go. Each limit has two tabs: for two numbers, and for three. */
const limits = [20, 50, 100];

/** Sums to work out in one's head. */
export class GameJisuanqiPanel extends Skinned(GameJisuanqiSkin, DrillGame<string>) {
  static get Ins(): GameJisuanqiPanel {
    return single(GameJisuanqiPanel);
  }

  protected override readonly wiped = "";

  protected override draw(tab: number): Task<string>[] {
    const limit = limits[Math.floor(tab / 2)]!;
    return Array.from({ length: 20 }, () => drawSum(limit, 2 + (tab % 2)));
  }

  protected override show(sum: string): void {
    this.timuLabel.text = sum;
  }
}
