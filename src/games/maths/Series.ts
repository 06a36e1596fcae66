import type { PointData } from "pixi.js";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

export interface SeriesStyle {
  source: string;
  /** Where the first one's corner is, about which it is turned. */
  first: PointData | ((count: number) => PointData);
  /** From one to the next. */
  step: PointData;
  zoom?: number;
  angle?: number;
}

/** A number shown as so many rods, beads or coins in a line. */
export class Series extends View {
  constructor(readonly style: SeriesStyle) {
    super();
  }

  show(count: number): void {
    const { source, first, step, zoom = 1, angle = 0 } = this.style;
    const { x, y } = typeof first === "function" ? first(count) : first;
    this.destroyChildren();
    this.visible = count > 0;
    for (let i = 0; i < count; i++) {
      const picture = new Picture(source);
      picture.position.set(x + i * step.x, y + i * step.y);
      picture.zoom = zoom;
      picture.angle = angle;
      this.addChild(picture);
    }
  }
}
