import { single } from "#core/single";
import type { CompareItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameKantubidaxiaoSkin } from "#skins/games/compare";
import { CompareGame } from "./CompareGame";
import { signBetween, signs } from "./signs";

/** Compare groups of things, and see the comparison written with its sign. */
export class GameKantubidaxiaoPanel extends Skinned(GameKantubidaxiaoSkin, CompareGame) {
  static get Ins(): GameKantubidaxiaoPanel {
    return single(GameKantubidaxiaoPanel);
  }

  protected override ask(item: CompareItem): void {
    super.ask(item);
    this.fuhao.visible = false;
  }

  protected override solved(chosen: number, other: number): void {
    const isLeft = chosen === this.item.l_data;
    // This sign stands between the groups, and must be true of them from left to right.
    const sign = isLeft ? signBetween(chosen, other) : signBetween(other, chosen);
    this.fuhao.source = `${signs[sign]!.word}_2_png`;
    this.fuhao.visible = chosen !== other;
    this.write(`${chosen} ${signs[signBetween(chosen, other)]!.text} ${other}`);
  }
}
