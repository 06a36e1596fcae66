/*
 * Shows the whole group and the part in the basket, and offers numbers for the rest. A right
 * choice completes the bond, which is then drawn in solved and read out through readBond.
 */
import { single } from "#core/single";
import type { PropSumItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameFenDaojuSkin } from "#skins/games/props";
import { readBond } from "../shared/bonds";
import { PropGame } from "./PropGame";

/** A group of things, some of which lie in a basket, and the rest that is missing. */
export class GameFenDaojuPanel extends Skinned(GameFenDaojuSkin, PropGame) {
  static get Ins(): GameFenDaojuPanel {
    return single(GameFenDaojuPanel);
  }

  protected override ask({ img, total, left, answer = 0, choose, sound }: PropSumItem): void {
    this.shangGroup.show(img, total);
    this.leftLanziGroup.show(img, left);
    if (sound) this.question.after(1000, () => this.say(sound));
    this.offer(choose, answer, () => {
      // answer falls back to 0 when the item has none, so right is a number here.
      const bond = { total, left, right: answer, splits: true };
      this.solved.show(bond);
      this.solve(readBond(bond));
    });
  }
}
