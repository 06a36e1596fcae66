import { single } from "#core/single";
import { host } from "#platform/host";
import { Skinned } from "#platform/view/Component";
import { PopShareSkin } from "#skins/accounts/share";
import { Popup } from "./Popup";

/** Lets the host share the app: with a friend, or with all of them. */
export class PopSharePage extends Skinned(PopShareSkin, Popup) {
  static get Ins(): PopSharePage {
    return single(PopSharePage);
  }

  protected override onShow(): void {
    this.press(this.haoyou, () => host.send("fx", 1));
    this.press(this.pyq, () => host.send("fx", 2));
  }
}
