/*
 * Draws a two-step sum as two scenes with the same background, one for each sign. Each scene has a
 * group of things that stay and a group that comes or goes.
 */
import { single } from "#core/single";
import type { PropChainItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameLianhunDaojuSkin } from "#skins/games/steps";
import { PropChainGame } from "./PropChainGame";

/** Things that come and go, or go and come, in a scene for each. */
export class GameLianhunDaojuPanel extends Skinned(GameLianhunDaojuSkin, PropChainGame) {
  static get Ins(): GameLianhunDaojuPanel {
    return single(GameLianhunDaojuPanel);
  }

  protected override readonly itemMs = 500;

  /** As the lesson lists them. */
  protected override arrange<Value>(values: Value[]): Value[] {
    return values;
  }

  protected override showThings(item: PropChainItem): void {
    const { number1, yunsuanfu1, number2, yunsuanfu2, number3, step1Answer, answer, daoju } = item;
    const { img, bg, part1ScaleX, part2ScaleX, part3ScaleX } = daoju;
    this.shangZuoBg.source = bg;
    this.shangYouBg.source = bg;
    // What stays is number1 when things come, but the result when they go. So 5 - 2 + 4 shows 3
    // and 2 here, then 3 and 4 in the second scene.
    this.shangZuoZuoGroup.show(img, yunsuanfu1 === "+" ? number1 : step1Answer, part1ScaleX);
    this.shangZuoYouGroup.show(img, number2, part2ScaleX);
    // The minus mirrors the first group's pictures in the second scene.
    this.shangYouZuoGroup.show(img, yunsuanfu2 === "+" ? step1Answer : answer, -part1ScaleX);
    this.shangYouYouGroup.show(img, number3, part3ScaleX);
  }
}
