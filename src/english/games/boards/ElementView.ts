import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

const SIZE = 106;
/** Above the highest screen. */
const SKY = -640;

/** A tile of the link-up board. x and y are its middle. */
export class ElementView extends View {
  readonly #surface = image("link_bg_png", { fit: SIZE });

  constructor(word: string) {
    super();
    const picture = image(`${word}_png`, { x: SIZE / 2, y: SIZE / 2, center: true, fit: 0.92 * SIZE });
    this.addChild(this.#surface, picture);
    this.sized(SIZE).anchor();
  }

  set isPicked(isPicked: boolean) {
    this.#surface.source = isPicked ? "kuang03_png" : "link_bg_png";
    this.#surface.fit(SIZE);
    this.zoom = isPicked ? 1.12 : 1;
  }

  /** Waits, and falls to where it has been put. */
  show(scope: Scope, ms: number): void {
    const { y } = this;
    this.y = SKY;
    scope.move<View>(this).wait(ms).to({ y }, 1000, ease.bounceOut);
  }

  removAnimate(scope: Scope): void {
    this.isPicked = false;
    this.eventMode = "none";
    scope
      .move<View>(this)
      .to({ zoom: 1.4 }, 300, ease.cubicInOut)
      .to({ zoom: 0.1 }, 300, ease.cubicInOut)
      .call(() => this.destroy({ children: true }));
  }
}
