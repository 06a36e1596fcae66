import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";

/** Lets a bird cross the sky from right to left, again and again. */
export function flyBird(place: View, scope: Scope): void {
  const start = () => place.position.set(stage.width + place.width, 80);
  if (place.children.length === 0) {
    Utils.playDb("bird", place, { motion: "fly", x: place.width / 2, y: place.height, scaleX: 0.5 });
  }
  start();
  scope.move(place).to({ x: -300 }, 40_000).call(start).loop();
}
