/*
 * Puts the jump game on its skin and turns its two buttons into hops of one or two steps. JumpPage
 * calls addControls at each deal and onHop at each take-off; a tap in mid-air reaches hop too,
 * which drops it.
 */
import { Utils } from "#core/Utils";
import type { Topic } from "#english/topics";
import { Skinned } from "#platform/view/Component";
import { JumpSkin, LION_SCALE } from "#skins/english/jump";
import { JumpPage } from "./JumpPage";

const IN_THEIR_PLACE: Topic[] = ["colors", "food", "traffic"];

/** The lion jump with a button for each length of hop. */
export class GameJumpPage extends Skinned(JumpSkin, JumpPage) {
  readonly #lion = Utils.playDb("lionJump", this.jumper, { motion: "jump", scaleX: LION_SCALE });

  protected override get background(): string {
    // The three listed topics keep the base page's picture; home, for one, gets homeJumpBg_png.
    return IN_THEIR_PLACE.includes(this.topic) ? super.background : `${this.topic}JumpBg_png`;
  }

  protected override get jumpBottom(): string {
    return this.objType === "traffic" ? "jumpRoad_png" : super.jumpBottom;
  }

  protected addControls(): void {
    this.play.tap(this.jumpBtn1, () => this.hop(1));
    this.play.tap(this.jumpBtn2, () => this.hop(2));
  }

  protected override onHop(): void {
    super.onHop();
    this.#lion?.play("jump");
  }
}
