/*
 * Asks for a two-digit number one digit at a time, ones before tens. ask draws the number and
 * hides both digits, and #askDigit runs the same round for each: question mark at the digit's
 * place, voice, choices, then the digit itself. The second round starts from the callback of the
 * first.
 */
import { single } from "#core/single";
import type { TensStepsItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import type { Label } from "#platform/view/Label";
import { GameGeshiweiDaojuSkin } from "#skins/games/numbers";
import { ChoiceGame } from "./ChoiceGame";
import { numberRules } from "./rules";

/** A number in rods and on an abacus: first its ones are asked for, then its tens. */
export class GameGeshiweiDaojuPanel extends Skinned(GameGeshiweiDaojuSkin, ChoiceGame<TensStepsItem>) {
  static get Ins(): GameGeshiweiDaojuPanel {
    return single(GameGeshiweiDaojuPanel);
  }

  protected override readonly rules = { ...numberRules, wrongHushes: true };

  protected override ask({ kunGun, danGun, choose1, choose2 }: TensStepsItem): void {
    this.kunGun.show(kunGun);
    this.danGun.show(danGun);
    this.shelf.layout();
    this.shiwei.show(kunGun);
    this.gewei.show(danGun);
    this.shiweiNumber.visible = false;
    this.geweiNumber.visible = false;
    this.#askDigit(this.geweiNumber, "请选择个位数是多少_mp3", choose1, danGun, () =>
      this.play.after(1000, () => {
        // A fresh child of play becomes question, so that the tens set their timers on it and not
        // on the one used for the ones.
        this.question = this.play.child();
        this.#askDigit(this.shiweiNumber, "请选择十位数是多少_mp3", choose2, kunGun, () => this.goOn());
      }),
    );
  }

  /** The choices come when the question has been read out, but don't keep anybody waiting. */
  #askDigit(place: Label, voice: string, choose: number[], digit: number, then: () => void): void {
    const showChoices = () => {
      // Both the end of the voice and the 1500 ms timer call this; the later of the two finds the
      // choices shown and does nothing.
      if (this.xiaGroup.visible) return;
      this.xiaGroup.visible = true;
      this.offer(choose, digit, solved);
    };
    const solved = () => {
      this.right();
      this.wenhao.visible = false;
      place.text = digit;
      place.visible = true;
      then();
    };
    this.xiaGroup.visible = false;
    this.wenhao.x = place.x;
    this.wenhao.visible = true;
    this.say(voice, showChoices);
    this.question.after(1500, showChoices);
  }
}
