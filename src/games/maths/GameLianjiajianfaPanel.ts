import { GameLianjiajianfaSkin } from "../../../resource/eui_skins/games/sums";
import { single } from "../../core/single";
import type { ChainItem } from "../../course/items";
import { Skinned } from "../../platform/view/Component";
import { ChoiceGame } from "./ChoiceGame";
import { symbolPicture } from "./equations";

/** Three numbers, joined by two signs. */
export class GameLianjiajianfaPanel extends Skinned(GameLianjiajianfaSkin, ChoiceGame<ChainItem>) {
  static get Ins(): GameLianjiajianfaPanel {
    return single(GameLianjiajianfaPanel);
  }

  protected override ask(item: ChainItem): void {
    const { number1, yunsuanfu1, number2, yunsuanfu2, number3, answer, choose } = item;
    const chain = [number1, yunsuanfu1, number2, yunsuanfu2, number3];
    chain.forEach((symbol, i) => {
      this.chain[i]!.source = symbolPicture(symbol);
    });
    this.answer.source = "wenhao_2_png";
    this.offer(choose, answer, () => {
      this.answer.source = symbolPicture(answer);
      this.write(`${chain.join(" ")} = ${answer}`, 500);
    });
  }
}
