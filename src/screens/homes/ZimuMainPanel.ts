/*
 * Sets the path home up for the table "zm", which also picks its mountain distance of 5336 and its
 * cloud speeds; the rest is inherited.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { ZimuMainSkin } from "#skins/screens/homes";
import { PathHomePanel } from "./PathHomePanel";

/** The letters course's home. */
export class ZimuMainPanel extends Skinned(ZimuMainSkin, PathHomePanel) {
  static get Ins(): ZimuMainPanel {
    return single(ZimuMainPanel);
  }

  protected override readonly table = "zm";
}
