/*
 * Supplies the skin and the `_2` ending of the sign pictures; `SignGame` sets up the numbers,
 * checks the sign and writes the equation.
 */
import { single } from "#core/single";
import type { SignItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameXuanfuhaoSkin } from "#skins/games/compare";
import { SignGame } from "./SignGame";

/** Which sign belongs between two numbers? */
export class GameXuanfuhaoPanel extends Skinned(GameXuanfuhaoSkin, SignGame<SignItem>) {
  static get Ins(): GameXuanfuhaoPanel {
    return single(GameXuanfuhaoPanel);
  }

  protected override readonly look = "_2";
}
