/*
 * Draws a three-number sum as three groups before one background. Both signs are taken to be the
 * same, so the first one alone decides how the first group is counted.
 */
import { single } from "#core/single";
import type { PropChainItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameLianjiaDaojuSkin } from "#skins/games/steps";
import { PropChainGame } from "./PropChainGame";

/** Things that come twice, or go twice, all in one scene. */
export class GameLianjiaDaojuPanel extends Skinned(GameLianjiaDaojuSkin, PropChainGame) {
  static get Ins(): GameLianjiaDaojuPanel {
    return single(GameLianjiaDaojuPanel);
  }

  protected override readonly itemMs = 1000;

  protected override showThings(item: PropChainItem): void {
    const { number1, yunsuanfu1, number2, number3, answer, daoju } = item;
    this.daojuBg.source = daoju.bg;
    // 2 + 3 + 4 shows 2, 3 and 4. 9 - 2 - 3 shows 4, 2 and 3, which together are the 9 at the
    // start.
    this.daojuZuoGroup.show(daoju.img, yunsuanfu1 === "+" ? number1 : answer, daoju.part1ScaleX);
    this.daojuZhongGroup.show(daoju.img, number2, daoju.part2ScaleX);
    this.daojuYouGroup.show(daoju.img, number3, daoju.part3ScaleX);
  }
}
