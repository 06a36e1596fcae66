/*
 * Shows a subtraction with things that blink: beside the groups for its numbers, a repeating timer
 * hides and shows the last pictures of the whole group. A right choice writes the equation.
 */
import { single } from "#core/single";
import type { PropSumItem } from "#course/items";
import type { Timer } from "#platform/clock";
import { Skinned } from "#platform/view/Component";
import { GameJianfaDaojuSkin } from "#skins/games/props";
import { PropGame } from "./PropGame";
import { chooseRight, numberRules } from "./rules";

/** A group of things, some of which go away, and how many are left. */
export class GameJianfaDaojuPanel extends Skinned(GameJianfaDaojuSkin, PropGame) {
  static get Ins(): GameJianfaDaojuPanel {
    return single(GameJianfaDaojuPanel);
  }

  protected override readonly rules = { ...numberRules, opening: chooseRight, wrongHushes: true };
  #leaving?: Timer;

  protected override ask({ img, total, left, right, answer, choose }: PropSumItem): void {
    this.shangGroup.show(img, total);
    this.leftGroup.show(img, left);
    this.rightGroup.show(img, right);
    this.#takeAway(right);
    this.offer(choose, answer!, () => this.write(`${left} - ${right} = ${answer}`));
    this.grow(this.shangGroup, this.leftGroup, this.rightGroup, ...this.choose);
  }

  /** The last things come and go, until the next question. */
  #takeAway(count: number): void {
    const { pictures } = this.shangGroup;
    // Of 7 pictures with 3 to go, slice(4) takes the last 3; with 0 to go the list is empty and
    // nothing blinks.
    const leaving = pictures.slice(pictures.length - count);
    // The timer runs on play, not on question, so it is stopped by hand; otherwise it would go on
    // toggling beside the new one.
    this.#leaving?.stop();
    this.#leaving = this.play.every(1000, () => {
      for (const picture of leaving) picture.visible = !picture.visible;
    });
  }
}
