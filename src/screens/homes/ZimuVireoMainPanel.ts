/*
 * Shows the letters of the table zmVireo in the inherited strip, which centres itself in the
 * height, and opens a tapped lesson in ZimuVireoLessonPanel.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { ZimuVireoMainSkin } from "#skins/screens/homes";
import { StripHomePanel } from "./StripHomePanel";

/** The home of the letters' Vireo edition. */
export class ZimuVireoMainPanel extends Skinned(ZimuVireoMainSkin, StripHomePanel) {
  static get Ins(): ZimuVireoMainPanel {
    return single(ZimuVireoMainPanel);
  }

  protected override readonly table = "zmVireo";
  protected override readonly list = "ZimuVireoLessonPanel";
}
