import { type DestroyOptions, Graphics } from "pixi.js";
import { View } from "./View";

/** A vector drawing: `draw` is its pen. */
export class Shape extends View {
  readonly draw = new Graphics();

  constructor() {
    super();
    this.addChild(this.draw);
  }

  /** A drawing gives its geometry back only when it is destroyed without options. */
  override destroy(options?: DestroyOptions): void {
    this.draw.destroy();
    super.destroy(options);
  }
}
