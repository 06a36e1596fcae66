/*
 * Gives the path home what pinyin adds: its table, its iOS notice and two more ways out. One
 * leaves for the Vireo home, the other makes a detour to the list of games.
 */
import { single } from "#core/single";
import { endWelcome } from "#core/welcome";
import { Skinned } from "#platform/view/Component";
import { PinyinMainSkin } from "#skins/screens/homes";
import type { Taps } from "../controls";
import { leaveFor, makeDetour } from "../homes";
import { PathHomePanel } from "./PathHomePanel";

/** The pinyin course's home. */
export class PinyinMainPanel extends Skinned(PinyinMainSkin, PathHomePanel) {
  static get Ins(): PinyinMainPanel {
    return single(PinyinMainPanel);
  }

  protected override readonly table = "py";
  protected override readonly notice = "pinyinApple";

  protected override get marketParts() {
    return [...super.marketParts, this.btn_Py];
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      btn_Py: () => {
        endWelcome();
        leaveFor(this, "PinyinZimuPanel");
      },
      // The mark tells the list which home to lead back to.
      Btn_Test: () => makeDetour(this, "TestPanel", this.mark, "test"),
    };
  }
}
