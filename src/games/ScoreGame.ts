import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import type { LScore } from "#core/widgets/LScore";
import type { WordItem } from "#course/records";
import { chance } from "#platform/chance";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { RatedGame } from "./RatedGame";
import { burst } from "./shared/burst";

const POINTS = 10;
/** Of ten things some three are others, and never more, or bad luck would cost a star. */
const OTHERS = 3;

/**
 * Things of the lesson come and go among others, bombs above all. A touch on the lesson's earns points until the
 * goal is reached; a touch on another costs as many, and a life if the game has any.
 */
export abstract class ScoreGame extends RatedGame<WordItem> {
  declare readonly L_Score: LScore;

  protected others: WordItem[] = [];
  protected goal = 0;
  /** Everything takes its time divided by this. */
  protected speed = 1;
  /** For each of the last nine things, whether it was another. */
  #last: boolean[] = [];

  isRight({ id }: WordItem): boolean {
    return this._items.some((item) => item.id === id);
  }

  protected isBomb({ id }: WordItem): boolean {
    return id === "boom";
  }

  protected draw(items: readonly WordItem[]): WordItem | undefined {
    return items[Utils.getRandom(0, items.length)];
  }

  /** Mostly something of the lesson. */
  protected drawMixed(): WordItem | undefined {
    const isOther = chance.random() <= OTHERS / 10 && this.#last.filter(Boolean).length < OTHERS;
    this.#last = [isOther, ...this.#last.slice(0, 8)];
    const [one, other] = isOther ? [this.others, this._items] : [this._items, this.others];
    return this.draw(one) ?? this.draw(other);
  }

  protected override initData(): void {
    this._items = this.carry("items", []);
    this.others = this.carry("interferenceItems", []);
  }

  protected override begin(): void {
    super.begin();
    this.#last = [];
    this.L_Score.init(this.goal, () => this.reachGoal());
  }

  /** From then on nothing counts. */
  protected get isGoalReached(): boolean {
    return this.L_Score.CurentScore >= this.goal;
  }

  /** The word of the last touch is heard before the stars. */
  protected reachGoal(): void {
    this.winWhenSaid();
  }

  protected explode(touched: View): void {
    SoundManager.playEffect("bomb_mp3");
    burst("za", touched, this, this.scope);
  }

  /** Counts a touch. It may be the one that ends the game, so what else answers it comes first. */
  protected count(item: WordItem, touched: View): void {
    if (this.isGoalReached) return;
    if (this.isRight(item)) {
      this.L_Score.add(POINTS, touched.middleIn(stage.root));
      return;
    }
    this.L_Score.sub(POINTS);
    this.L_Blood.sub();
  }

  protected override onEnd(): void {
    super.onEnd();
    this.player!.Score = this.L_Score.CurentScore;
  }
}
