import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { Scope, type Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";
import { drawFromAll } from "../shared/distractors";
import type { ItemCard } from "../shared/ItemCard";
import { point } from "../shared/point";
import { aim, UP } from "./shot";

/** Something is named, and the child turns a bow or a cannon to the target that shows it, and shoots. */
export abstract class TargetGame extends QuestionGame<WordItem> {
  /** Where touches aim. */
  declare readonly GP_Content: View;
  declare readonly Btn_Play: View;
  declare readonly targets: ItemCard[];

  /** The bow or the cannon. */
  protected abstract get weapon(): View;
  /** The farthest that it turns from straight up, in degrees. */
  protected readonly mostTurn?: number;
  /** While they last, the child may aim and shoot. */
  protected hands = new Scope();
  /** Where the finger is that aims. */
  #aiming?: Touch;

  protected get shown(): ItemCard[] {
    return this.targets.filter(({ visible }) => visible);
  }

  protected override initData(): void {
    super.initData();
    // Some records have a countdown, but it doesn't count here.
    this.seconds = 0;
  }

  protected override begin(): void {
    this.weapon.angle = UP;
    this.#aiming = undefined;
    const turn = (touch: Touch) => {
      this.#aiming = touch;
      this.#aim();
    };
    // It lasts for all shots, so that a finger which stays on the glass goes on aiming.
    point(this.GP_Content, this.play, {
      begin: turn,
      move: turn,
      end: () => {
        this.#aiming = undefined;
      },
    });
    super.begin();
  }

  /** Lets the child aim and shoot. A finger that has been put on a target meanwhile aims at it. */
  protected takeUp(): void {
    this.hands = this.question.child();
    this.#aim();
  }

  #aim(): void {
    if (this.#aiming && !this.hands.ended) this.weapon.angle = aim(this.weapon, this.#aiming, this.mostTurn);
  }

  protected override ask(item: WordItem): void {
    stage.secondTap.ignore();
    const others = this.getInterference(item, item.interferenceNum || 2);
    const shown = Utils.shuffle([item, ...others.slice(0, this.targets.length - 1)]);
    this.targets.forEach((target, i) => {
      const one = shown[i];
      target.visible = one !== undefined;
      if (one) target.cell.setData(one);
    });
    this.say(item.sound);
    this.question.tap(this.Btn_Play, () => this.say(item.sound));
  }

  /** What stands beside the item. */
  protected getInterference(item: WordItem, count: number): WordItem[] {
    return drawFromAll(item, this._items, this.carry("interferenceItems", []), count);
  }
}
