import { ResManager } from "#core/ResManager";
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { Skinned } from "#platform/view/Component";
import { ShiziMainSkin } from "#skins/screens/homes";
import type { Taps } from "../controls";
import { leaveFor } from "../homes";
import type { Hint } from "./HomePanel";
import { type Path, PathHomePanel } from "./PathHomePanel";
import { ShiziMainPanel } from "./ShiziMainPanel";
import { showNearby } from "./showNearby";

/** The characters course's home as it was before, with all characters along one path. */
export class ShiziMainPanel0301 extends Skinned(ShiziMainSkin, PathHomePanel) {
  /** Whoever asks for this home gets the one that took its place. */
  static get Ins(): ShiziMainPanel {
    return ShiziMainPanel.Ins;
  }

  protected override readonly table = "sz";

  protected override get path(): Path {
    return { mountains: 10672, clouds: [1, 2] };
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      btn_Py: () => ResManager.openModule("pinyin", () => screens.get("AlphabetPanel").open()),
      testGroup: () => leaveFor(this, "ClassTestMainPanel"),
    };
  }

  protected override get hints(): Hint[] {
    return [];
  }

  override onShow(): void {
    super.onShow();
    showNearby(this.GP_Content_Scroller, this.tiles, this.scope);
  }

  protected override openMoreClass(): void {
    SoundManager.stopMusic();
    leaveFor(this, "MainPanel");
  }

  /** Neither music nor the agreement. */
  protected override welcome(): void {}
}
