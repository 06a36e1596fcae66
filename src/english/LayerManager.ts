import { UIManager } from "#core/UIManager";
import { Motion } from "#platform/Motion";
import { stage } from "#platform/stage";
import { box, group, label } from "#platform/view/build";
import type { View } from "#platform/view/View";

const HEIGHT = 50;

/** What the scene course's pages share. */
export class LayerManager {
  static readonly STAGE = stage;
  static readonly #bars = new Set<View>();

  /** Shows a message along the upper edge for two seconds; at once and for good if it is instant. */
  static popMsg(text: string, instant = false): void {
    const { width } = stage;
    const bar = group(
      { y: instant ? 0 : -HEIGHT, alpha: instant ? 1 : 0 },
      box(width, HEIGHT, { color: 0, alpha: 0.8 }),
      label(text, { x: width / 2, y: HEIGHT / 2, center: true, size: 28, color: "#dddddd" }),
    );
    LayerManager.#bars.add(bar);
    UIManager.addAnim(bar);
    if (instant) return;
    new Motion(bar)
      .to({ y: 0, alpha: 1 }, 200)
      .wait(2000)
      .to({ y: -HEIGHT, alpha: 0 }, 400)
      .call(() => LayerManager.#take(bar));
  }

  static removePopMsg(): void {
    for (const bar of LayerManager.#bars) LayerManager.#take(bar);
  }

  static #take(bar: View): void {
    LayerManager.#bars.delete(bar);
    Motion.stopAll(bar);
    bar.destroy({ children: true });
  }
}
