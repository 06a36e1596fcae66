import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

/** A word's picture in a frame, so that it stands out from any scene. x and y are its middle. */
export class WordTile extends View {
  constructor(
    readonly word: string,
    size: number,
  ) {
    super();
    const middle = { x: size / 2, y: size / 2, center: true };
    this.addChild(
      image("kuang04_png", { ...middle, fit: size }),
      image(`${word}_png`, { ...middle, fit: size * 0.8 }),
    );
    this.width = size;
    this.height = size;
    this.anchor();
  }
}
