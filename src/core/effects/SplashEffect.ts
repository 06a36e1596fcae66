import { chance } from "#platform/chance";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

const STARS = 10;
const FLIGHT_MS = 390;

/** A burst of small stars, where something right was touched. */
export class SplashEffect extends View {
  static readonly MS = 400;

  constructor() {
    super();
    this.eventMode = "none";
    for (let i = 0; i < STARS; i++) {
      const star = new Picture("star_png").anchor();
      const way = ((200 + 300 * chance.random()) * FLIGHT_MS) / 1000;
      const angle = 2 * Math.PI * chance.random();
      star.zoom = 0.5 * chance.random();
      this.addChild(star);
      new Motion(star).to(
        { x: way * Math.cos(angle), y: -way * Math.sin(angle), zoom: star.zoom / 2 },
        FLIGHT_MS,
      );
    }
  }
}

/** Small stars fly out from the middle of the target, above all else on the screen. */
export function splash(target: View, screen: View, scope: Scope): void {
  const stars = new SplashEffect();
  stars.position.copyFrom(target.middleIn(screen));
  screen.addChild(stars);
  const end = scope.own(() => stars.destroy({ children: true }));
  scope.after(SplashEffect.MS, () => end.stop());
}
