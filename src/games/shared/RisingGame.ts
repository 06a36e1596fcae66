import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { QuestionGame, type QuestionRules } from "../QuestionGame";
import type { ItemCell } from "./ItemCell";

type Named = Pick<WordItem, "id" | "img" | "sound" | "type">;

/** How far below its place a card is out of sight. */
const DEPTH = 675;

/** Something is named, and cards rise, wait and sink: the child catches the one that was named. */
export abstract class RisingGame<Item extends Named> extends QuestionGame<Item> {
  declare readonly PL_Content: View;
  /** In the order in which they are filled. */
  declare readonly cards: ItemCell<Item>[];

  protected override readonly rules: QuestionRules = { music: "spring_festival_2019_normal_mp3" };

  /** What rises beside the item. */
  protected abstract getInterference(item: Item): Item[];

  protected override ask(item: Item): void {
    stage.secondTap.ignore();
    this.say(item.sound);
    const others = this.getInterference(item).slice(0, this.cards.length - 1);
    const shown = Utils.shuffle([item, ...others]);
    this.cards.forEach((card, i) => {
      const one = shown[i];
      card.visible = one !== undefined;
      if (!one) return;
      card.setData(one);
      this.question.touch(card, {
        begin: () => {
          Utils.btnClickEff(card, true, false);
          this.#catch(one);
        },
      });
    });
    this.PL_Content.y = DEPTH;
    this.play
      .move(this.PL_Content)
      .to({ y: 0 }, 1000)
      .wait(1500)
      .to({ y: DEPTH }, 1000)
      .call(() => this.#sunk());
  }

  /** Only the first touch counts, as the finger goes down: the card may be gone when it lifts. */
  #catch({ id }: Item): void {
    if (id === this.item.id) {
      this.right();
      if (this.isLast) this.secureWin();
      return;
    }
    this.question.end();
    this.wrong();
  }

  #sunk(): void {
    if (!this.question.ended) this.L_Blood.sub();
    // That may have been the last life.
    if (!this.play.ended) this.next();
  }
}
