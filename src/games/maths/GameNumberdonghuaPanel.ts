/*
 * Presents numbers as a guided sequence, with no choices to answer. ask clears the stage and sets
 * the timers; #showThing plays the figure, #write plays the numeral and slides the two apart, and
 * then the sound button leads to playSound. Once the voice has been heard to its end, the next
 * button appears, or the game moves on by itself after the last number. The finger points at the
 * button that is due and does the same when touched.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { NumberShowItem } from "#course/items";
import type { Timer } from "#platform/clock";
import { Figure } from "#platform/figure/Figure";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameNumberdonghuaSkin } from "#skins/games/guided";
import { QuestionGame } from "../QuestionGame";

/** How a number's pictures are sized and moved, and when its voice comes. */
const usual = { x: -50, y: -50, figure: 0.5, numeral: 0.45, voiceMs: 2800, slide: 280 };
/**
 * What is left out falls back to usual: 5 changes the figure's size alone, and a number without an
 * entry, such as 6, takes all of usual.
 */
const looks: Record<number, Partial<typeof usual>> = {
  1: { x: 0, y: 0, numeral: 0.5 },
  2: { x: -40, y: -40, figure: 0.4, numeral: 0.8, voiceMs: 1600 },
  3: { figure: 0.45, numeral: 0.4, slide: 300 },
  4: { numeral: 0.4 },
  5: { figure: 0.45 },
  9: { numeral: 0.5 },
  10: { figure: 0.35, numeral: 0.35, slide: 300 },
};

/** Numbers and what they look like, one after the other. The child listens, and touches to go on. */
export class GameNumberdonghuaPanel extends Skinned(GameNumberdonghuaSkin, QuestionGame<NumberShowItem>) {
  static get Ins(): GameNumberdonghuaPanel {
    return single(GameNumberdonghuaPanel);
  }

  protected override readonly rules = { winMs: 1000, scenery: true };
  #pointing?: Timer;

  protected override initUI(): void {
    super.initUI();
    this.L_Blood.visible = this.carry("blood", 0) > 0;
  }

  protected override begin(): void {
    super.begin();
    this.play.pulse(this.xin, 1.1, 700);
    this.play.pulse(this.Img_Finger, 2, 500);
  }

  protected override ask({ number, sound }: NumberShowItem): void {
    // The last number, heard once more, must not count for this one.
    this.hush();
    const look = { ...usual, ...looks[number] };
    // The slide at the end of #write leaves both groups shifted, so they are put back before the
    // next number.
    this.pair.x = 0;
    this.numberAniGroup.position.set(look.x, look.y);
    for (const group of [this.numberAniGroup, this.numberImgAniGroup]) {
      group.destroyChildren();
    }
    for (const control of [this.GP_Finger, this.Img_Sound, this.Img_Next]) control.visible = false;
    this.question.after(1000, () => this.#showThing(number, look.figure, () => this.#write(number, look)));
    this.question.after(1300, () => SoundManager.playEffect("buling_mp3", undefined, { stopLast: true }));
    this.question.after(look.voiceMs, () => this.say(sound));
    this.question.tap(this.Img_Sound, () => this.playSound());
    this.question.tap(this.Img_Next, () => this.next());
  }

  /** Says the number again. The way on opens when it has been heard to its end. */
  playSound(): void {
    this.GP_Finger.visible = false;
    this.say(this.item.sound, () => {
      this.countStep();
      if (this.isLast) {
        this.next();
        return;
      }
      this.Img_Next.visible = true;
      this.#pointAt(this.Img_Next, () => this.next());
    });
  }

  #showThing(number: number, size: number, then: () => void): void {
    const figure = Figure.make(`number${number}`);
    // Without a figure the sequence must still go on, since the buttons appear at its end.
    if (!figure) {
      then();
      return;
    }
    figure.scale.set(size);
    figure.position.set((figure.width * size) / 2, (figure.height * size) / 2);
    this.numberImgAniGroup.addChild(figure);
    // Stopped after the first loop, so that then runs once and the numeral isn't written again
    // with each round of the motion.
    const heard = figure.play("idle", 1).onLoop(() => {
      heard.stop();
      then();
    });
  }

  /** Writes the numeral over the thing that looks like it, then moves them apart. */
  #write(number: number, { numeral, slide }: typeof usual): void {
    const moveApart = () => {
      // Both moves run side by side. With slide 280 and x at -50, pair goes to 140 and the
      // numeral's group to -330.
      this.question
        .move(this.pair)
        .wait(500)
        .to({ x: slide / 2 }, 1500);
      this.question
        .move(this.numberAniGroup)
        .wait(500)
        .to({ x: this.numberAniGroup.x - slide }, 1500)
        .call(() => {
          this.Img_Sound.visible = true;
          this.#pointAt(this.Img_Sound, () => this.playSound());
        });
    };
    const clip = Utils.createMovieClip(`number${number}`);
    // A missing clip skips the writing but not the slide, which is what brings up the sound
    // button.
    if (!clip) {
      moveApart();
      return;
    }
    clip.frameRate = 24;
    clip.scale.set(numeral);
    clip.onComplete(moveApart);
    this.numberAniGroup.addChild(clip.play());
  }

  #pointAt(control: View, then: () => void): void {
    // The finger does one thing at a time: with the old tap left in place, a touch meant to go on
    // would also play the voice again.
    this.#pointing?.stop();
    this.#pointing = this.question.tap(this.GP_Finger, then);
    // 20 to the right of the control's middle: one at 200 that is 100 wide puts the finger at 270.
    this.GP_Finger.position.set(control.x + control.width / 2 + 20, control.y);
    this.GP_Finger.visible = true;
  }
}
