/*
 * Lays both pictures on one spot and shows one at a time. Each `show` gets a child scope that
 * holds the mark's motion, its timer and its hiding, so ending that scope clears up everything at
 * once.
 */
import type { Timer } from "#platform/clock";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

const SIZE = 220;

/** Right or wrong, shown for a moment. It takes no touch. */
export class Marks extends View {
  readonly pass = image("true1_png", { fit: SIZE, center: true, visible: false });
  readonly fail = image("false2_png", { fit: SIZE, center: true, visible: false });
  #shown?: Timer;

  constructor() {
    super();
    this.addChild(this.pass, this.fail);
    this.sized(0);
    this.eventMode = "none";
  }

  show(isRight: boolean, scope: Scope, ms = 1000): void {
    // Without this, a second mark within the time would lie over the first.
    this.#shown?.stop();
    const mark = isRight ? this.pass : this.fail;
    const shown = scope.child();
    this.#shown = { stop: () => shown.end() };
    mark.visible = true;
    mark.zoom = 0.4;
    shown.move(mark).to({ zoom: 1 }, 200, ease.backOut);
    shown.after(ms, () => shown.end());
    // Also runs when the caller's scope ends before `ms` is over.
    shown.own(() => {
      mark.visible = false;
    });
  }
}
