/*
 * Shows a text and keeps the answer to it in the store. Without a stored "1" the close button is
 * hidden, which leaves a choice between agreeing and having the host close the app; later openings
 * are just for reading.
 */
import { single } from "#core/single";
import { host } from "#platform/host";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { PopYszcSkin } from "#skins/accounts/agreements";
import { Popup } from "./Popup";

const CONSENT = "showXy";

/** The privacy policy. Until the parents have agreed to it, there is no other way on. */
export class PopYszcPage extends Skinned(PopYszcSkin, Popup) {
  static get Ins(): PopYszcPage {
    return single(PopYszcPage);
  }

  protected override onShow(): void {
    const isAgreed = store.get(CONSENT) === "1";
    this.popCloseBtn.visible = isAgreed;
    this.agree.visible = !isAgreed;
    this.disAgree.visible = !isAgreed;
    // Lower while the two answer buttons are shown.
    this.contentGroup.height = isAgreed ? 550 : 420;
    this.content.scrollY = 0;
    this.scope.tap(this.agree, () => this.#agree());
    this.press(this.disAgree, () => host.send("closeApp", 1));
  }

  #agree(): void {
    store.set(CONSENT, 1);
    host.send("agreeYszc", 1);
    this.clickClose();
  }
}
