/*
 * Lists the characters' lessons from the table szVireo and opens a tapped one in
 * ShiziVireoLessonPanel. On each show, once the inherited part is done, showNearby gets the
 * scroller and its tiles for as long as the scope lasts.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { ShiziVireoMainSkin } from "#skins/screens/homes";
import { showNearby } from "./showNearby";
import { VireoHomePanel } from "./VireoHomePanel";

/** The home of the characters' Vireo edition. */
export class ShiziVireoMainPanel extends Skinned(ShiziVireoMainSkin, VireoHomePanel) {
  static get Ins(): ShiziVireoMainPanel {
    return single(ShiziVireoMainPanel);
  }

  protected override readonly table = "szVireo";
  protected override readonly list = "ShiziVireoLessonPanel";

  override onShow(): void {
    super.onShow();
    showNearby(this.GP_Content, this.tiles, this.scope);
  }
}
