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

  protected override solved(left: number, right: number): void {
    const { text, word } = signs[signBetween(left, right)]!;
    this.fuhao.source = `${word}_2_png`;
    this.fuhao.visible = left !== right;
    this.write(`${left} ${text} ${right}`);
  }
}
