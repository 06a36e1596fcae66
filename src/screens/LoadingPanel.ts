/*
 * Stands an idle rabbit at the bottom middle of the panel's content.
 */
import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { Figure } from "#platform/figure/Figure";
import { Skinned } from "#platform/view/Component";
import { LoadingSkin } from "#skins/screens/launch";

/** Covers the stage while a game's module loads. */
export class LoadingPanel extends Skinned(LoadingSkin, Panel) {
  static get Ins(): LoadingPanel {
    return single(LoadingPanel);
  }

  #rabbit?: Figure;

  override onShow(): void {
    super.onShow();
    const { width, height } = this.GP_Content;
    // Made only while there is none yet: the panel is a single instance, and a new figure at each
    // showing would pile up.
    this.#rabbit ??= Utils.playDb("rabbit", this.GP_Content, { motion: "idle", x: width / 2, y: height });
  }
}
