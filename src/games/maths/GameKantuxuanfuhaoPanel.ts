/*
 * Sets a group of pictures on either side of the sign that is asked for. The choosing is left to
 * SignGame, whose ask runs first with the same item.
 */
import { single } from "#core/single";
import type { PictureSignItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameKantuxuanfuhaoSkin } from "#skins/games/compare";
import { SignGame } from "./SignGame";

/** Which sign belongs between two groups of things, each with its number? */
export class GameKantuxuanfuhaoPanel extends Skinned(GameKantuxuanfuhaoSkin, SignGame<PictureSignItem>) {
  static get Ins(): GameKantuxuanfuhaoPanel {
    return single(GameKantuxuanfuhaoPanel);
  }

  /**
   * The const assertion keeps opening a fixed pair; without it TypeScript would widen it to an
   * array of strings and numbers.
   */
  protected override readonly rules = {
    flashFirst: true,
    opening: ["请选择正确的运算符号_mp3", 1000] as const,
  };
  protected override readonly look = "";

  protected override ask(item: PictureSignItem): void {
    super.ask(item);
    this.leftGroup.show(item.l_imgs);
    this.rightGroup.show(item.r_imgs);
  }
}
