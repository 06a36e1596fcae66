import { Component, Skinned } from "#platform/view/Component";
import { GameRouteCellSkin } from "#skins/games/brain";
import type { Way } from "./routes";

/** How far the arrow is turned, and where on the edge of the cell it stands. */
const arrows: Record<Way, [angle: number, x: number, y: number]> = {
  right: [0, 140, 60],
  down: [90, 60, 140],
  left: [180, -20, 60],
  up: [270, 60, -20],
};

/** A cell with a bomb, with one of the two pictures, or with a step of the route. */
export class GameRouteCell extends Skinned(GameRouteCellSkin, Component) {
  constructor(
    readonly number: number,
    source: string,
  ) {
    super();
    this.img.source = source;
    this.img.fit(112);
    this.img.visible = false;
    this.sized(120);
  }

  showArrow(way?: Way): void {
    this.pointImg.visible = way !== undefined;
    if (!way) return;
    const [angle, x, y] = arrows[way];
    this.pointImg.angle = angle;
    this.pointImg.position.set(x, y);
  }
}
