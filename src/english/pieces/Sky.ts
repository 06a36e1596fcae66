import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

/** A sun, two drifting clouds and a bird, along the upper edge. Put it into the page, just above the background. */
export class Sky extends View {
  constructor() {
    super();
    this.eventMode = "none";
  }

  /** Shows it for as long as the scope lasts. `cloudMs` is the time that the nearer cloud takes. */
  start(scope: Scope, cloudMs = 70000): void {
    const cross = (view: View, from: number, to: number, ms: number) => {
      view.x = from;
      const back = () => {
        view.x = from;
      };
      scope.move(view).to({ x: to }, ms).call(back).loop();
    };
    scope.own(() => this.destroyChildren());
    Utils.playDb("sun", this, { motion: "idle", x: 250, y: 150 });
    const yun2 = this.addChild(image("yun2_png", { y: 70 }));
    cross(yun2, stage.width + yun2.width, -200, 80000);
    cross(this.addChild(image("yun1_png", { y: 20 })), stage.width / 2, -200, cloudMs);
    const bird = Utils.playDb("bird", this, { motion: "fly", y: 150, scaleX: 0.6 });
    if (bird) cross(bird, stage.width + bird.width, -300, 20000);
  }
}
