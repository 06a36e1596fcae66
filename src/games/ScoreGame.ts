import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import type { LScore } from "#core/widgets/LScore";
import type { WordItem } from "#course/records";
import { shuffle } from "#platform/chance";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { RatedGame } from "./RatedGame";
import { burst } from "./shared/burst";

const POINTS = 10;
/** Of ten things, seven are the lesson's. Luck decides when they come, but not about the stars. */
const TEN = Array.from({ length: 10 }, (_, i) => i < 7);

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
  /** For each of the next things, whether it is the lesson's. */
  #coming: boolean[] = [];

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
    if (this.#coming.length === 0) this.#coming = shuffle([...TEN]);
    const [one, other] = this.#coming.pop() ? [this._items, this.others] : [this.others, this._items];
    return this.draw(one) ?? this.draw(other);
  }

  protected override initData(): void {
    this._items = this.carry("items", []);
    this.others = this.carry("interferenceItems", []);
  }

  protected override begin(): void {
    super.begin();
    this.#coming = [];
    this.L_Score.init(this.goal, () => this.reachGoal());
  }

  /** From then on nothing counts. */
  protected get hasGoal(): boolean {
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
    if (this.hasGoal) return;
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
