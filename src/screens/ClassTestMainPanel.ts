/*
 * Offers four ability tests, each left for through `leaveForCourse` with its own course code, next
 * to the account display and login. Showing the panel wires the buttons to its scope, then draws
 * the account state, which is drawn again at each "updateUserInfo" heard in that scope.
 */
import { hear } from "#core/buses";
import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { Skinned } from "#platform/view/Component";
import { ClassTestSkin } from "#skins/screens/hubs";
import { parentTaps, showAccount, wire } from "./controls";
import { goBack, leaveForCourse } from "./homes";

/** The menu of ability tests. */
export class ClassTestMainPanel extends Skinned(ClassTestSkin, Panel) {
  static get Ins(): ClassTestMainPanel {
    return single(ClassTestMainPanel);
  }

  /** The home that the close button leads back to; without one, it is that of the current course. */
  pageFrom = "";

  override onShow(): void {
    super.onShow();
    const openLogin = () => screens.get("PopLoginPage").open();
    wire(this, this.scope, {
      userInfo: parentTaps.userInfo,
      btn_Login: openLogin,
      btn_Close: () => this.clickClose(),
      pyBtn: () => leaveForCourse(this, "py", "enterClassTest"),
      zmBtn: () => leaveForCourse(this, "zm", "enterClassTest"),
      sxBtn: () => leaveForCourse(this, "sx", "enterClassTest"),
      szBtn: () => {
        // `isKnown` is read at the touch, not when the panel opens, so a login made meanwhile
        // counts. Otherwise a voice plays and the login page opens instead.
        if (DBCenter.isKnown) leaveForCourse(this, "sz", "enterClassTest");
        else {
          SoundManager.playName("parentOperation_mp3");
          openLogin();
        }
      },
    });
    hear(this.scope, "updateUserInfo", () => this.updateUserInfo());
    // Draws the state once now, without waiting for the next update.
    this.updateUserInfo();
  }

  updateUserInfo(): void {
    showAccount(this);
    this.pyBtnSuo.visible = !DBCenter.isKnown;
  }

  override clickClose(): void {
    // `||` also passes over an empty course code, not just a missing one.
    goBack(this, DBCenter.CurentProject || DBCenter.DefaultProject);
  }
}
