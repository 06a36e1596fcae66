/*
 * Offers two documents for reading and a button to agree. Agreeing emits the event that consents
 * holds for the form that opened the page, if one is named, and then closes.
 */
import { MsgManager } from "#core/buses";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { host } from "#platform/host";
import { Skinned } from "#platform/view/Component";
import { PopXySkin } from "#skins/accounts/agreements";
import { consents } from "./AccountForm";
import { Popup } from "./Popup";

/** Asks for the consent that was not ticked at a login or a registration. */
export class PopXyPage extends Skinned(PopXySkin, Popup) {
  static get Ins(): PopXyPage {
    return single(PopXyPage);
  }

  protected override onShow(from?: keyof typeof consents): void {
    this.press(this.popYszcBtn, () => screens.get("PopYszcPage").open());
    this.press(this.popYhxyBtn, () => screens.get("PopYhxyPage").open());
    this.scope.tap(this.agree, () => {
      if (from) MsgManager.emit(consents[from]);
      this.clickClose();
    });
  }

  /**
   * Runs after agreeing as well as on the close button, so the host hears of both ways out.
   */
  override clickClose(): void {
    host.send("closeXy", 1);
    super.clickClose();
  }
}
