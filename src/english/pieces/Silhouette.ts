import { LFilter } from "#core/widgets/LFilter";
import { group, image } from "#platform/view/build";
import { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";

/** Faint dark copies, shifted so far, set the shape off from a pale ground. */
const RIM = [
  { x: -2, y: -2 },
  { x: 2, y: -2 },
  { x: -2, y: 4 },
  { x: 3, y: 4 },
];

/** A word's picture as a white shape, until it is revealed. x and y are its middle. */
export class Silhouette extends Picture {
  readonly #rim: View;

  constructor(
    readonly word: string,
    size: number,
  ) {
    super(`${word}_png`);
    this.fit(size).anchor();
    this.sprite.filters = [LFilter.WhiteFilter];
    const copies = RIM.map((at) => image(this.source, { ...at, fit: size }));
    this.#rim = this.addChildAt(group({ alpha: 0.2 }, ...copies), 0);
    this.#rim.tint = 0;
    this.#rim.eventMode = "none";
  }

  get isRevealed(): boolean {
    return !this.#rim.visible;
  }

  reveal(): void {
    this.sprite.filters = [];
    this.#rim.visible = false;
  }
}
