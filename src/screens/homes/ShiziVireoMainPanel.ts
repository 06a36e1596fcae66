import { ShiziVireoMainSkin } from "../../../resource/eui_skins/screens/homes";
import { single } from "../../core/single";
import { Skinned } from "../../platform/view/Component";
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
    this.#hideDistant();
    this.scope.frame(() => this.#hideDistant());
  }

  /** There are so many characters that only those in the window, or about to come in, may be drawn. */
  #hideDistant(): void {
    const { scrollY, height } = this.GP_Content;
    for (const tile of this.tiles) tile.visible = tile.y > scrollY - 150 && tile.y < scrollY + height + 150;
  }
}
