/*
 * Shows the doors to the courses and leaves through the launch screen for the one that is tapped.
 * The figures are built at the first showing only, while taps and the account listener are bound
 * to the scope at each showing. A home that opens the hub may first set `pageFrom`, which then
 * decides where the close button leads.
 */
import { hear } from "#core/buses";
import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { endWelcome } from "#core/welcome";
import { isCourse } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { host } from "#platform/host";
import { res } from "#platform/resources/Resources";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { MainSkin } from "#skins/screens/hubs";
import { askConsent, parentTaps, showAccount, wire } from "../controls";
import { goBack, leaveForCourse } from "../homes";

/**
 * The parameters of `leaveForCourse` without the screen: course code, arrival and an optional
 * module. A door with an unknown code or arrival doesn't compile.
 */
type Course = Parameters<typeof leaveForCourse> extends [unknown, ...infer Rest] ? Rest : never;

/** What each door leads to. */
const doors: Record<string, Course> = {
  pyBtn: ["py", "enterClass"],
  zmBtn: ["zm", "enterClass"],
  enBtn: ["en", "enterClass"],
  sxBtn: ["sx", "enterClass"],
  szBtn: ["sz", "enterClass"],
  nlBtn: ["nl", "enterClass"],
  pyVireoBtn: ["py", "enterVireoClass"],
  zmVireoBtn: ["zm", "enterVireoClass"],
  sxVireoBtn: ["sx", "enterVireoClass"],
  enVireoBtn: ["en", "enterVireoClass"],
  szVireoBtn: ["sz", "enterVireoClass"],
};

/** The hub of all courses, in both editions. */
export class MainPanel extends Skinned(MainSkin, Panel) {
  static get Ins(): MainPanel {
    return single(MainPanel);
  }

  /** The Vireo home that the close button leads back to. */
  pageFrom = "";
  #built = false;

  override onShow(): void {
    super.onShow();
    if (!this.#built) this.#build();
    this.#built = true;
    // `pyBtn` becomes `leaveForCourse(this, "py", "enterClass")`, which starts the load and then
    // closes the hub.
    const ways = Object.entries(doors).map(([part, course]) => [part, () => leaveForCourse(this, ...course)]);
    wire(this, this.scope, {
      ...parentTaps,
      ...Object.fromEntries(ways),
      btn_Close: () => this.clickClose(),
    });
    // The event covers changes while the hub is open; the direct call below shows the present
    // state.
    hear(this.scope, "updateUserInfo", () => showAccount(this));
    showAccount(this);
    SoundManager.playMusic("bgMain_mp3");
    // The logos with which the Vireo homes are launched from here.
    void res.loadGroup("loadingVireo");
    endWelcome();
    askConsent();
    const { DefaultProject, deviceType, isVireo } = DBCenter;
    // With `py` as the default project the close button shows; with `nl` it never does, and with
    // `sx` it is hidden on iOS only.
    const isIOS = deviceType === "IOS";
    // Where the hub is the app's front door, there is nothing behind it.
    this.btn_Close.visible =
      isCourse(DefaultProject) && DefaultProject !== "nl" && !(DefaultProject === "sx" && isIOS);
    this.shareBtn.visible = Boolean(isVireo) && !isIOS;
  }

  /**
   * `goBack` closes the hub itself. With `enVireo` in `pageFrom` it opens that home directly;
   * without a course code there, it launches the default project's plain home.
   */
  override clickClose(): void {
    goBack(this, DBCenter.DefaultProject);
  }

  #build(): void {
    host.send("getDeviceId", 0);
    host.send("isShowAppMarket", 0);
    const stand = (name: string, place: View, scaleX = 1) =>
      Utils.playDb(name, place, { motion: "idle", x: place.width / 2, y: place.height, scaleX });
    stand("pinyin", this.pyBtn);
    stand("english", this.enBtn);
    stand("shizi", this.szBtn);
    stand("zimu", this.zmBtn);
    stand("naoli", this.nlBtn);
    this.#showMaths();
    stand("tuzi1", this.tuzi1, 0.5);
    stand("tuzi2", this.tuzi3, 0.5);
    // Runs on the global clock, not the scope: the build isn't repeated, so a timer that ended
    // with the hub would leave these two places empty for good.
    clock.after(1000, () => {
      stand("tuzi1", this.tuzi2, 0.5);
      stand("tuzi2", this.tuzi4, 0.5);
    });
  }

  #showMaths(): void {
    const clip = Utils.createMovieClip("shuxue")?.play(0);
    // Without the clip the door is bare but can still be tapped.
    if (!clip) return;
    // Centred on the lower edge: a clip 200 wide in a door 300 wide gets x = 50.
    clip.position.set((this.sxBtn.width - clip.width) / 2, this.sxBtn.height - clip.height);
    this.sxBtn.addChild(clip);
  }
}
