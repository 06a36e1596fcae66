import { Graphics } from "pixi.js";
import { View } from "./View";

/** A vector drawing: `draw` is its pen. */
export class Shape extends View {
  readonly draw = new Graphics();

  constructor() {
    super();
    this.addChild(this.draw);
  }
}
