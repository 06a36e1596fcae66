/*
 * Shows one picture per question and reads the question aloud a second later; the sound button
 * works only from then on. The choices don't wait for the voice: they are offered at once. A bird
 * and a sun bring the scene to life.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { OrdinalItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { GameXushuxuandijiSkin } from "#skins/games/ordinals";
import { flyBird } from "./bird";
import { ChoiceGame } from "./ChoiceGame";

/** A picture, and the place of something in it. */
export class GameXushuxuandijiPanel extends Skinned(GameXushuxuandijiSkin, ChoiceGame<OrdinalItem>) {
  static get Ins(): GameXushuxuandijiPanel {
    return single(GameXushuxuandijiPanel);
  }

  protected override readonly rules = { shuffles: true, winMs: 1000 };

  protected override initUI(): void {
    super.initUI();
    flyBird(this.GP_Anim_Bird, this.scope);
    const sky = this.GP_Anim_Sun;
    // The sun is added only while its place is empty, so that running `initUI` again doesn't stack
    // a second one.
    if (sky.children.length === 0)
      Utils.playDb("sun", sky, { motion: "idle", x: sky.width / 2, y: sky.height });
  }

  protected override ask({ img, sound, choose, answer }: OrdinalItem): void {
    const sayQuestion = () => this.say(sound);
    this.questionImg.source = img;
    this.question.after(1000, () => {
      sayQuestion();
      this.question.tap(this.btn_Sound, sayQuestion);
    });
    this.offer(choose, answer, () => {
      this.right();
      this.goOn();
    });
  }
}
