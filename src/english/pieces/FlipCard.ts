import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { group, image } from "#platform/view/build";
import { View } from "#platform/view/View";

/** A card with a word's picture on its face. It lies face down at first; x and y are its middle. */
export class FlipCard extends View {
  static readonly SIZE = 200;
  /** From a turn until the card is judged. */
  static readonly TURN_MS = 800;

  readonly turnTime: number = FlipCard.TURN_MS;
  readonly frontImg: View;
  readonly backImg: View;

  constructor(
    readonly word: string,
    back: string,
  ) {
    super();
    const { SIZE } = FlipCard;
    const middle = { x: SIZE / 2, y: SIZE / 2, center: true };
    this.frontImg = group(
      { visible: false },
      image("dizimu_png", { ...middle, fit: SIZE }),
      image(`${word}_png`, { ...middle, fit: 0.76 * SIZE }),
    );
    this.backImg = image(back, { ...middle, fit: SIZE });
    this.addChild(this.frontImg, this.backImg);
    this.sized(SIZE).anchor();
  }

  get isFaceUp(): boolean {
    return this.frontImg.visible;
  }

  showDraw2(scope: Scope): void {
    this.#turn(scope, true);
  }

  showDraw2Back(scope: Scope): void {
    this.#turn(scope, false);
  }

  /** Only the side that goes spins: the other lies still for the last quarter, to be looked at. */
  #turn(scope: Scope, isUp: boolean): void {
    const spin = this.turnTime / 4;
    Motion.stopAll(this);
    scope
      .move<View>(this)
      .to({ scaleX: 0 }, spin, ease.sineOut)
      .to({ scaleX: 1 }, spin, ease.sineIn)
      .to({ scaleX: 0 }, spin, ease.sineOut)
      .call(() => {
        this.frontImg.visible = isUp;
        this.backImg.visible = !isUp;
        this.scaleX = 1;
      });
  }
}
