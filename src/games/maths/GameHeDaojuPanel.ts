/*
 * Shows both groups and asks for their sum. The item's sound, if it has one, is played after a
 * second, and a right choice draws the joined bond in solved and reads it out.
 */
import { single } from "#core/single";
import type { PropSumItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameHeDaojuSkin } from "#skins/games/props";
import { readBond } from "../shared/bonds";
import { PropGame } from "./PropGame";

/** Two groups of things, and the one that they make together. */
export class GameHeDaojuPanel extends Skinned(GameHeDaojuSkin, PropGame) {
  static get Ins(): GameHeDaojuPanel {
    return single(GameHeDaojuPanel);
  }

  protected override ask({ img, total, left, right, choose, sound }: PropSumItem): void {
    this.leftGroup.show(img, left);
    this.rightGroup.show(img, right);
    if (sound) this.question.after(1000, () => this.say(sound));
    // The right choice is total; the item's own answer isn't read here.
    this.offer(choose, total, () => {
      const bond = { total, left, right, splits: false };
      this.solved.show(bond);
      this.solve(readBond(bond));
    });
  }
}
