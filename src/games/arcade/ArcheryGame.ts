import { SoundManager } from "#core/SoundManager";
import type { WordItem } from "#course/records";
import type { View } from "#platform/view/View";
import { placeOf } from "#skins/games/archery";
import type { ItemCard } from "../shared/ItemCard";
import { REST, shoot } from "./shot";
import { TargetGame } from "./TargetGame";

/** From a hit to what follows from it, and from one shot to the next. */
const PAUSE = 1000;

/** Something is named, and the child shoots an arrow at the target that shows it. */
export abstract class ArcheryGame extends TargetGame {
  /** The bow, turned to where it aims. */
  declare readonly GP_Gongjian: View;
  declare readonly Img_Jian: View;
  declare readonly Btn_Shoot: View;

  #isReady = true;

  protected get weapon(): View {
    return this.GP_Gongjian;
  }

  /** The right target was hit: on to the next question. */
  protected abstract passed(): void;

  protected override initData(): void {
    super.initData();
    this.lives = this.carry("blood", 3);
  }

  protected override ask(item: WordItem): void {
    super.ask(item);
    this.shown.forEach((target, i, { length }) => {
      target.position.copyFrom(placeOf(i, length));
    });
    this.#isReady = true;
    this.takeUp();
  }

  /** Puts the arrow on the bow. */
  protected override takeUp(): void {
    super.takeUp();
    this.Img_Jian.x = REST;
    this.hands.tap(this.Btn_Shoot, () => {
      if (this.#isReady) this.#shoot();
    });
  }

  #shoot(): void {
    this.hands.end();
    this.#isReady = false;
    this.play.after(PAUSE, () => {
      this.#isReady = true;
    });
    SoundManager.playEffect("shejian_mp3");
    const { shown } = this;
    const boxes = shown.map((target) => target.boxIn(this));
    const { way, ms, hit } = shoot(this.GP_Gongjian, this.GP_Gongjian.angle, boxes);
    this.play
      .move(this.Img_Jian)
      .to({ x: way }, ms)
      .call(() => this.#land(shown[hit]));
  }

  #land(target?: ItemCard): void {
    const item = target?.Data;
    if (item?.id === this.item.id) {
      this.right();
      this.say(item.sound);
      this.passed();
      return;
    }
    this.flash(false);
    const fail = () => {
      this.L_Blood.sub();
      this.takeUp();
    };
    if (target) this.question.after(PAUSE, fail);
    else fail();
  }
}
