import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

/** A bird crosses a home from right to left, again and again. */
export function flyAcross(bird: View, home: View, scope: Scope): void {
  const comeIn = () => {
    bird.x = home.width + 120;
  };
  scope.move(bird).call(comeIn).to({ x: -300 }, 20000).loop();
}
