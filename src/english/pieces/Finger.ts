import type { PointData } from "pixi.js";
import { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

/** Shows the child what to touch. Its tip is at x and y, and a touch on it is one on what it points at. */
export class Finger extends View {
  readonly #hand = image("finger_png", { fit: 120 }).anchor(0.07, 0.4);
  #pointing = new Scope();

  constructor() {
    super();
    this.addChild(this.#hand);
    this.eventMode = "none";
    this.visible = false;
  }

  /** Taps on the view, so far from its middle, until it is hidden or the scope ends. */
  pointAt(target: View, scope: Scope, beside: PointData = { x: 0, y: 0 }): void {
    this.hide();
    this.#pointing = scope.child();
    const { x, y } = target.middleIn(this.parent!);
    this.position.set(x + beside.x, y + beside.y);
    this.visible = true;
    const rest = { angle: 0, zoom: 1 };
    Object.assign(this.#hand, rest);
    const tapping = this.#pointing.move(this.#hand).wait(600);
    tapping.to({ angle: -45, zoom: 1.2 }, 500).wait(100).to(rest, 500).wait(100).loop();
    target.reach = this;
    this.#pointing.own(() => {
      this.visible = false;
      target.reach = undefined;
    });
  }

  hide(): void {
    this.#pointing.end();
  }
}
