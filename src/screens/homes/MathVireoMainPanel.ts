import { MathVireoMainSkin1 } from "../../../resource/eui_skins/screens/homes";
import { single } from "../../core/single";
import { Utils } from "../../core/Utils";
import type { CourseCode } from "../../course/records";
import { Skinned } from "../../platform/view/Component";
import type { Taps } from "../controls";
import { enterCourse, leaveFor } from "../homes";
import { VireoHomePanel } from "./VireoHomePanel";

/** The home of the maths course's Vireo edition, from which other courses can be entered as well. */
export class MathVireoMainPanel extends Skinned(MathVireoMainSkin1, VireoHomePanel) {
  static get Ins(): MathVireoMainPanel {
    return single(MathVireoMainPanel);
  }

  protected override readonly table = "sxVireo";
  protected override readonly list = "MathVireoLessonPanel";

  protected override get marketParts() {
    const { btn_Close, moreGroup, testGroup, challengeGroup, kcjsBtn, wuxing, pyVireoBtn, zmVireoBtn } = this;
    return [btn_Close, moreGroup, testGroup, challengeGroup, kcjsBtn, wuxing, pyVireoBtn, zmVireoBtn];
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      testGroup: () => this.#enter("sx", "enterClassTest"),
      nlBtn: () => this.#enter("nl", "enterClass", "naoli"),
      pyVireoBtn: () => this.#enter("py", "enterVireoClass"),
      zmVireoBtn: () => this.#enter("zm", "enterVireoClass"),
      jisuanqiGroup: () => leaveFor(this, "GameJisuanqiPanel", "vireo"),
      fenhezhuangxiangGroup: () => leaveFor(this, "GameFenhezhuanxiangPanel", "vireo"),
    };
  }

  protected override build(): void {
    super.build();
    const { width, height } = this.nlBtn;
    Utils.playDb("naoli", this.nlBtn, { motion: "idle", x: width / 2, y: height, scaleX: 0.5 });
  }

  #enter(course: CourseCode, arrival: Parameters<typeof enterCourse>[1], module?: string): void {
    if (enterCourse(course, arrival, module)) this.close();
  }
}
