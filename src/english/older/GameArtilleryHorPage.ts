/*
 * Adds a dashed aiming line to the cannon game and keeps the angle from changing under a charge.
 * `setAngle` redraws the line after a turn, `ontouch` sets the flag that makes it return early,
 * and `resetAim` clears both line and flag for the next shot.
 */
import type { PointData } from "pixi.js";
import { Skinned } from "#platform/view/Component";
import { ArtilleryHorSkin } from "#skins/english/olderAction";
import { along } from "../games/action/CannonBall";
import { GameArtilleryPage } from "../games/action/GameArtilleryPage";

const DASH = 20;

/** The cannon at the side. A line shows where it points, and from the press to the end of the shot it stands still. */
export class GameArtilleryHorPage extends Skinned(ArtilleryHorSkin, GameArtilleryPage) {
  protected override readonly firstRoundTime = 500;
  protected override readonly hitSound = "click_mp3";
  protected override readonly aimRange = [10, 60] as const;
  #isFixed = false;

  protected override get background(): string {
    return `${this.topic}SimpleBackVertical_jpg`;
  }

  protected override resetAim(): void {
    super.resetAim();
    this.line.draw.clear();
    this.#isFixed = false;
  }

  protected override setAngle(touch: PointData): void {
    if (this.#isFixed) return;
    super.setAngle(touch);
    this.#setLine();
  }

  protected override ontouch(): void {
    super.ontouch();
    this.#isFixed = true;
  }

  /**
   * Only the line goes here. The flag stays set, so a touch during the flight can't turn the
   * cannon.
   */
  protected override onend(): void {
    super.onend();
    this.line.draw.clear();
  }

  #setLine(): void {
    const pen = this.line.draw.clear();
    const at = (way: number) => along(this.muzzle, this.pao.angle, way);
    // Dashes cover 20 to 40, 60 to 80 and so on, until one would start outside the field.
    for (let way = DASH; this.field.box().contains(at(way).x, at(way).y); way += 2 * DASH) {
      const [from, to] = [at(way), at(way + DASH)];
      pen.moveTo(from.x, from.y).lineTo(to.x, to.y);
    }
    pen.stroke({ color: "#ff0000", width: 2 });
  }
}
