import { ease } from "../platform/ease";
import { Motion } from "../platform/Motion";
import { stage } from "../platform/stage";
import { box } from "../platform/view/build";
import { Component } from "../platform/view/Component";
import type { View } from "../platform/view/View";

/** A pop-up that is laid out on the scene and dims the stage around it. */
export class PopupPanel extends Component {
  isShow = false;
  declare readonly closeBtn?: View;

  constructor() {
    super();
    this.eventMode = "static";
    this.on("pointertap", ({ target }) => {
      if (target === this.closeBtn) this.destroy();
    });
  }

  show(): void {
    if (this.isShow) return;
    this.isShow = true;
    const { width, height, sceneWidth, sceneHeight } = stage;
    const blackBg = box(width, height, { x: (sceneWidth - width) / 2, y: (sceneHeight - height) / 2 });
    Object.assign(blackBg, { label: "blackBg", touchable: true, alpha: 0 });
    this.addChildAt(blackBg, 0);
    new Motion(blackBg).wait(100).to({ alpha: 0.7 }, 150, ease.sineOut);
  }

  /** Whoever put it on the stage takes it off. */
  override destroy(): void {
    this.isShow = false;
  }
}
