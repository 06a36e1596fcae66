import { single } from "#core/single";
import { host } from "#platform/host";
import { Skinned } from "#platform/view/Component";
import { PopAppPkgSkin } from "#skins/accounts/apps";
import { Popup } from "./Popup";

/** The other apps of the same maker. The host shows its banner beside them. */
export class PopAppPkgPage extends Skinned(PopAppPkgSkin, Popup) {
  static get Ins(): PopAppPkgPage {
    return single(PopAppPkgPage);
  }

  protected override onShow(): void {
    host.send("showBannerAd", 0);
    this.scope.own(() => host.send("closeBannerAd", 0));
    for (const app of this.apps) this.scope.tap(app, () => host.send("intentMarket", app.id));
  }
}
