/*
 * Shows two groups and offers numbers for their sum, with total as the right one. A right choice
 * writes the full equation, such as 2 + 3 = 5. The groups and the choices are handed to grow
 * together, after the choices have been offered.
 */
import { single } from "#core/single";
import type { PropSumItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameJiafaDaojuSkin } from "#skins/games/props";
import { PropGame } from "./PropGame";
import { chooseRight, numberRules } from "./rules";

/** Two groups of things, and how many they are together. */
export class GameJiafaDaojuPanel extends Skinned(GameJiafaDaojuSkin, PropGame) {
  static get Ins(): GameJiafaDaojuPanel {
    return single(GameJiafaDaojuPanel);
  }

  protected override readonly rules = { ...numberRules, opening: chooseRight };

  protected override ask({ img, left, right, total, choose }: PropSumItem): void {
    this.leftGroup.show(img, left);
    this.rightGroup.show(img, right);
    this.offer(choose, total, () => this.write(`${left} + ${right} = ${total}`));
    this.grow(this.leftGroup, this.rightGroup, ...this.choose);
  }
}
