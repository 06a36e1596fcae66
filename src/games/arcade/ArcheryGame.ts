import { placeOf } from "../../../resource/eui_skins/games/archery";
import { PassTips } from "../../core/PassTips";
import { SoundManager } from "../../core/SoundManager";
import { Utils } from "../../core/Utils";
import type { WordItem } from "../../course/records";
import { Scope, type Touch } from "../../platform/Scope";
import type { View } from "../../platform/view/View";
import { QuestionGame } from "../QuestionGame";
import type { ItemCard } from "../shared/ItemCard";
import { aim, REST, shoot } from "./shot";

/** From a hit to what follows from it, and from one shot to the next. */
const PAUSE = 1000;
const grounds = ["dsbg08_png", "dsbg06_png"];

/** Something is named, and the child shoots an arrow at the target that shows it. */
export abstract class ArcheryGame extends QuestionGame<WordItem> {
  /** The bow, turned to where it aims. */
  declare readonly GP_Gongjian: View;
  declare readonly Img_Jian: View;
  /** Where touches turn the bow. */
  declare readonly GP_Content: View;
  declare readonly Btn_Play: View;
  declare readonly Btn_Shoot: View;
  declare readonly targets: ItemCard[];

  /** Lasts while the arrow is on the bow. */
  #hands = new Scope();
  #isReady = true;

  /** What stands beside the item. */
  protected abstract getInterference(item: WordItem, count: number): WordItem[];

  /** The right target was hit: on to the next question. */
  protected abstract passed(): void;

  protected override initData(): void {
    super.initData();
    this.lives = this.carry("blood", 3);
    // Some records have a countdown, but it doesn't count here.
    this.seconds = 0;
  }

  protected override initUI(): void {
    super.initUI();
    this.Img_bg.source = this.carry("bg", grounds[this.carry("sk", 1) - 1] ?? "");
  }

  protected override ask(item: WordItem): void {
    const others = this.getInterference(item, item.interferenceNum || 2);
    const shown = Utils.shuffle([item, ...others.slice(0, this.targets.length - 1)]);
    this.targets.forEach((target, i) => {
      const one = shown[i];
      target.visible = one !== undefined;
      if (!one) return;
      target.cell.setData(one);
      target.position.copyFrom(placeOf(i, shown.length));
    });
    this.say(item.sound);
    this.question.tap(this.Btn_Play, () => this.say(item.sound));
    this.#isReady = true;
    this.#takeUp();
  }

  /** Puts the arrow on the bow. */
  #takeUp(): void {
    this.Img_Jian.x = REST;
    this.#hands = this.question.child();
    const turn = (touch: Touch) => {
      this.GP_Gongjian.angle = aim(this.GP_Gongjian, touch);
    };
    this.#hands.touch(this.GP_Content, { begin: turn, move: turn });
    this.#hands.tap(this.Btn_Shoot, () => {
      if (this.#isReady) this.#shoot();
    });
  }

  #shoot(): void {
    this.#hands.end();
    this.#isReady = false;
    this.play.after(PAUSE, () => {
      this.#isReady = true;
    });
    SoundManager.playEffect("shejian_mp3");
    const shown = this.targets.filter(({ visible }) => visible);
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
    PassTips.Ins.show(false, this.IsVs);
    const fail = () => {
      this.L_Blood.sub();
      this.#takeUp();
    };
    if (target) this.question.after(PAUSE, fail);
    else fail();
  }
}
