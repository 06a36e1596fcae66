import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { LoadingClassSkin } from "#skins/screens/title";

/** Says what a game is called and what to do in it, while it loads. */
export class LoadingClass extends Skinned(LoadingClassSkin, Panel) {
  static get Ins(): LoadingClass {
    return single(LoadingClass);
  }

  override onShow(): void {
    super.onShow();
    this.figures.destroyChildren();
    Utils.playDb("star", this.figures, { motion: "jump", x: 800, y: 235, scaleX: 0.8 });
    Utils.playDb("lion", this.figures, { motion: "idle", x: 1007, y: 240 });
  }

  setUI(title: string, task: string): void {
    this.className.text = title;
    this.classDesc.text = task;
  }
}
