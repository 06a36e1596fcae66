/*
 * Shows a text in a pop-up whose one instance is reused, so each opening scrolls back to the top.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { PopYhxySkin } from "#skins/accounts/agreements";
import { Popup } from "./Popup";

/** The user agreement. */
export class PopYhxyPage extends Skinned(PopYhxySkin, Popup) {
  static get Ins(): PopYhxyPage {
    return single(PopYhxyPage);
  }

  protected override onShow(): void {
    this.content.scrollY = 0;
  }
}
