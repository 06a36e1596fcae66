import { type NameOf, screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { host } from "#platform/host";
import type { View } from "#platform/view/View";
import type { Taps } from "../controls";
import { type Detour, leaveFor, leaveForCourse, openPlainHome } from "../homes";
import type { LessonTile } from "../tiles/LessonTile";
import { HomePanel } from "./HomePanel";

/** A course's home in the Vireo edition: all lessons at once, and all of them open. */
export abstract class VireoHomePanel extends HomePanel {
  declare readonly btn_Close: View;
  declare readonly testGroup: View;
  declare readonly challengeGroup: View;
  declare readonly kcjsBtn: View;
  declare readonly wuxing: View;

  protected override get marketParts(): View[] {
    return [this.btn_Close, this.moreGroup, this.testGroup, this.challengeGroup, this.kcjsBtn, this.wuxing];
  }

  protected override get taps(): Taps {
    return { ...super.taps, btn_Login: () => screens.get("PopLoginPage").open() };
  }

  /** Without app-market mode nobody can log in here either. */
  override updateAppMarketInfo(): void {
    super.updateAppMarketInfo();
    if (DBCenter.isShowAppMarket === "1") return;
    if (this.btn_Login) this.btn_Login.visible = false;
    if (this.userInfo) this.userInfo.visible = false;
  }

  protected override openLearn(tile: LessonTile): void {
    Utils.btnClickEff(tile);
    leaveFor(this, this.list, tile.data);
  }

  /** Starts the course's test, after which the screen of that name leads back to here. */
  protected startTest(returning: NameOf<Detour>): void {
    screens.get(returning).pageFrom = this.mark;
    leaveForCourse(this, this.course, "enterClassTest");
  }

  protected override openMoreClass(): void {
    this.openHub(this.mark);
    host.send("closeBannerAd", 0);
  }

  /** Back to the course's home in the first edition. */
  override clickClose(): void {
    this.close();
    openPlainHome(this.course);
    host.send("closeBannerAd", 0);
  }
}
