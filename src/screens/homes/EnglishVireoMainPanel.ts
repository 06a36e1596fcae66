/*
 * Binds the shared strip home to the English Vireo lessons and their chapter screen.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { EnglishVireoMainSkin } from "#skins/screens/homes";
import { StripHomePanel } from "./StripHomePanel";

/** The home of the English course's Vireo edition. */
export class EnglishVireoMainPanel extends Skinned(EnglishVireoMainSkin, StripHomePanel) {
  static get Ins(): EnglishVireoMainPanel {
    return single(EnglishVireoMainPanel);
  }

  /**
   * `HomePanel` cuts the course code `en` from the first two letters.
   */
  protected override readonly table = "enVireo";
  protected override readonly list = "EnglishVireoLessonPanel";
}
