import type { PropChainItem } from "#course/items";
import type { Picture } from "#platform/view/Picture";
import { chainOf } from "./equations";
import type { PropScene } from "./PropScene";
import { type Step, StepsGame } from "./StepsGame";

/** Things that come or go twice, and how many there are after each time. */
export abstract class PropChainGame extends StepsGame<PropChainItem> {
  /** Three numbers and the two signs between them. */
  declare readonly chain: Picture[];
  /** One for both steps, or one for each. */
  declare readonly scenes: PropScene[];

  protected override readonly withThings = true;

  protected override show(item: PropChainItem): void {
    chainOf(item).forEach((symbol, i) => {
      this.put(this.chain[i], symbol);
    });
    this.showThings(item);
    this.scenes[0]!.arrange(item.yunsuanfu1);
    this.scenes[1]?.arrange(item.yunsuanfu2);
  }

  protected abstract showThings(item: PropChainItem): void;

  protected override steps(item: PropChainItem): Step[] {
    const { number1, yunsuanfu1, number2, yunsuanfu2, number3, step1Answer, answer } = item;
    return [
      { question: `${number1} ${yunsuanfu1} ${number2} = ?`, choose: item.choose1, answer: step1Answer },
      { question: `${step1Answer} ${yunsuanfu2} ${number3} = ?`, choose: item.choose2, answer },
    ];
  }

  protected override sum(item: PropChainItem): string {
    return `${chainOf(item).join(" ")} = ${item.answer}`;
  }
}
