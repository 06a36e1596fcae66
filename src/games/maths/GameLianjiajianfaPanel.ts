/*
 * Shows a chain of numbers and signs as pictures, with a question mark where the answer goes. The
 * list from chainOf serves twice: its symbols are drawn in order, and they are joined into the
 * equation once it is solved.
 */
import { single } from "#core/single";
import type { ChainItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameLianjiajianfaSkin } from "#skins/games/sums";
import { ChoiceGame } from "./ChoiceGame";
import { chainOf, symbolPicture } from "./equations";

/** Three numbers, joined by two signs. */
export class GameLianjiajianfaPanel extends Skinned(GameLianjiajianfaSkin, ChoiceGame<ChainItem>) {
  static get Ins(): GameLianjiajianfaPanel {
    return single(GameLianjiajianfaPanel);
  }

  protected override ask(item: ChainItem): void {
    const { answer, choose } = item;
    const chain = chainOf(item);
    // The skin needs at least as many pictures as the chain has symbols.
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
