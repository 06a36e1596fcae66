import { Panel } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { endWelcome, greet } from "#core/welcome";
import { isCourse } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { host } from "#platform/host";
import { Skinned } from "#platform/view/Component";
import { barWidth, InitPanelSkin } from "#skins/screens/launch";
import { askConsent } from "./controls";
import { type Arrival, homes, openHome } from "./homes";

/** The launch screen: a course's logo and voice while the course loads. */
export class InitPanel extends Skinned(InitPanelSkin, Panel) {
  static get Ins(): InitPanel {
    return single(InitPanel);
  }

  /** The course that is being entered; "" or any other text stands for the hub of all courses. */
  className = "";

  /** Shows the name of the home that opens next, and says it: that of the arrival's edition, or of the build's. */
  setData(code: string, arrival?: Arrival): void {
    this.className = code;
    DBCenter.enter(code);
    const isToHome = arrival === "enterClass" || arrival === "enterVireoClass";
    const home = isCourse(code) && (isToHome || !this.#isHub) ? homes[code] : undefined;
    const isVireo = isToHome ? arrival === "enterVireoClass" : DBCenter.isVireo;
    const name = home && home.name + (isVireo && code !== "nl" ? "Vireo" : "");
    this.logo.source = name ? `logo${name}_png` : "logoMain_png";
    this.logo.fit(620, 220);
    // A test's first question is heard alone.
    if (arrival && !isToHome) endWelcome();
    else if (name) greet(`title${name}`);
  }

  override onShow(): void {
    super.onShow();
    this.scope.tap(this.ImgBtn_Enter, () => this.enter());
    this.ImgBtn_Enter.visible = false;
    this.ImgBtn_Enter.zoom = 1;
    this.#fillBar(0);
    this.scope.move(this.ImgBtn_Enter).to({ zoom: 0.8 }, 500).to({ zoom: 1.2 }, 500).loop();
    this.#showFigure();
    askConsent();
  }

  /** Follows the load of the course's module. */
  showProgress(): void {
    if (this.IsShow) this.#fillBar(ResManager.progress);
  }

  showBtn(): void {
    this.ImgBtn_Enter.visible = true;
  }

  /** The enter button: the build's edition of the course's home. */
  enter(): void {
    const home = isCourse(this.className) && !this.#isHub ? homes[this.className] : undefined;
    const name = home ? (DBCenter.isVireo ? home.vireo : home.plain) : "MainPanel";
    openHome(name);
    host.send("getDeviceId", 0);
    super.clickClose();
  }

  enterClass(): void {
    if (isCourse(this.className)) openHome(homes[this.className].plain);
    super.clickClose();
  }

  enterVireoClass(): void {
    if (isCourse(this.className) && this.className !== "nl") openHome(homes[this.className].vireo);
    super.clickClose();
  }

  enterClassTest(): void {
    openHome("GameClassTestPanel");
    super.clickClose();
  }

  enterChallenge(): void {
    openHome("GameChallengePanel");
    super.clickClose();
  }

  /** A maths build on an iOS device opens with all courses. */
  get #isHub(): boolean {
    return this.className === "sx" && DBCenter.deviceType === "IOS";
  }

  #fillBar(part: number): void {
    this.LB_Progress.text = `${Math.floor(100 * part)}%`;
    this.Img_Progress.width = barWidth * part;
  }

  #showFigure(): void {
    this.GP_Anim.destroyChildren();
    const name = this.className === "nl" || !this.className ? "sx" : this.className;
    Utils.playDb(`${name}Loading`, this.GP_Anim, { motion: "" });
  }
}
