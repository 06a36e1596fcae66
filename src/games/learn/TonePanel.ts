import { GameBase } from "#core/GameBase";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import type { WordItem } from "#course/records";
import { oneOf } from "#platform/chance";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { GameToneSkin1 } from "#skins/games/tone";
import { ToneRole } from "./ToneRole";
import { ToneStep } from "./ToneStep";
import { Flat, isFlat, STEP_WIDTH, tonePath } from "./tones";

/** Of the scene. */
const MIDDLE = 667;
/** Where the track begins. */
const GROUND = 560;
const FLAT_SPEED = 1;
const POINTS = 10;
const HIGHEST = 200;

/** The lion rides over the tones and collects their syllables; a touch lets it jump. */
export class TonePanel extends Skinned(GameToneSkin1, GameBase<WordItem>) {
  static get Ins(): TonePanel {
    return single(TonePanel);
  }

  #items: WordItem[] = [];
  #tones: number[] = [];
  #steps: ToneStep[] = [];
  /** The one being ridden. */
  #step?: ToneStep;
  #rider!: ToneRole;

  protected override initData(): void {
    this.#items = this.take("items", []);
    this.#tones = this.take("tones", []);
  }

  protected override initUI(): void {
    this.Img_bg.source = this.take("bg", "dsbg02_png");
    this.GP_Content.destroyChildren();
    this.#steps = [];
    for (const tone of [Flat.START, ...this.#tones]) this.#add(tone);
    if (!this.#isEndless) this.#add(Flat.END);
    this.#rider = new ToneRole();
    this.GP_Content.addChild(this.#rider);
  }

  protected override addEvents(): void {
    super.addEvents();
    this.play.touch(this.Rt_bg, {
      begin: () => {
        if (this.#step && !isFlat(this.#step.tone)) this.#rider.jump(this.play);
      },
    });
  }

  protected override begin(): void {
    SoundManager.playMusic("bgm_3_mp3");
    if (DBCenter.CurentProject === "py") this.say("shengdiaolianxi_mp3");
    this.L_Score.init(this.take("score", 300), () => this.secureWin());
    this.play.frame(() => this.#update());
    this.#ride(this.#steps[0]!);
  }

  get #isEndless(): boolean {
    return this.take("type", 0) > 0;
  }

  /** A step begins where the one before it ends. */
  #add(tone: number): void {
    const last = this.#steps.at(-1);
    const step = new ToneStep(tone, oneOf(this.#items));
    const { x, y } = last?.way.at(-1) ?? { x: 0, y: GROUND };
    step.position.set(x, y);
    this.#steps.push(step);
    this.GP_Content.addChildAt(step, 0);
  }

  #ride(step: ToneStep): void {
    this.#step = step;
    const speed = isFlat(step.tone) ? FLAT_SPEED : this.take("speed", 1);
    this.#rider.ride(step.way, speed, this.play, () => {
      const next = this.#steps[this.#steps.indexOf(step) + 1];
      if (next) this.#ride(next);
      else if (this.L_Score.CurentScore >= this.L_Score.MaxScore) this.win();
      else this.lose();
    });
  }

  /** Keeps the rider in the middle of the screen, and collects what it touches. */
  #update(): void {
    this.GP_Content.x = MIDDLE - this.#rider.x;
    if (this.#step?.collect(this.#rider)) {
      // No syllable cuts off the one before: a tone is told by its end.
      SoundManager.playEffect(this.#step.voice);
      this.L_Score.add(POINTS, this.#rider.middleIn(stage.root));
      // The next points may come before these have flown in.
      this.L_Score.showScore();
    }
    if (this.#isEndless && this.#rider.x - this.#steps[0]!.x > 3 * STEP_WIDTH) this.#extend();
  }

  /** The track goes on, and never leaves the screen. */
  #extend(): void {
    this.#steps.shift()?.destroy({ children: true });
    const height = GROUND - this.#steps.at(-1)!.way.at(-1)!.y;
    const fitting = this.#tones.filter((tone) => {
      const risen = height - tonePath(tone).at(-1)![1];
      return risen >= 0 && risen <= HIGHEST;
    });
    this.#add(oneOf(fitting.length > 0 ? fitting : this.#tones));
  }
}
