/*
 * Adds to the shared Vireo home what the maths course offers besides lessons: doors to the pinyin
 * and letters courses, two games, a test and brain training. Handlers in taps are keyed by the
 * names of skin parts, and a tapped lesson opens in the screen that list names. Games are detours
 * that carry a mark for the way back, while other courses are entered by leaving this home.
 */
import { screens } from "#core/screens";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { MathVireoMainSkin1 } from "#skins/screens/homes";
import type { Taps } from "../controls";
import { leaveForCourse, makeDetour } from "../homes";
import { VireoHomePanel } from "./VireoHomePanel";

/** The home of the maths course's Vireo edition, from which other courses can be entered as well. */
export class MathVireoMainPanel extends Skinned(MathVireoMainSkin1, VireoHomePanel) {
  static get Ins(): MathVireoMainPanel {
    return single(MathVireoMainPanel);
  }

  protected override readonly table = "sxVireo";
  protected override readonly list = "MathVireoLessonPanel";

  protected override get marketParts() {
    return [...super.marketParts, this.pyVireoBtn, this.zmVireoBtn];
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      testGroup: () => this.startTest("ClassTestMainPanel"),
      nlBtn: () => this.#train(),
      pyVireoBtn: () => leaveForCourse(this, "py", "enterVireoClass"),
      zmVireoBtn: () => leaveForCourse(this, "zm", "enterVireoClass"),
      jisuanqiGroup: () => makeDetour(this, "GameJisuanqiPanel", "vireo"),
      fenhezhuangxiangGroup: () => makeDetour(this, "GameFenhezhuanxiangPanel", "vireo"),
    };
  }

  protected override build(): void {
    super.build();
    const { width, height } = this.nlBtn;
    Utils.playDb("naoli", this.nlBtn, { motion: "idle", x: width / 2, y: height, scaleX: 0.5 });
  }

  /** Brain training is left by the hub, which then leads back to here. */
  #train(): void {
    // Brain training closes to MainPanel, so this home's mark has to be on that screen before the
    // child leaves.
    screens.get("MainPanel").pageFrom = this.mark;
    leaveForCourse(this, "nl", "enterClass");
  }
}
