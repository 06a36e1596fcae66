import { image } from "#platform/view/build";
import { View } from "#platform/view/View";

const SIZE = 220;

/** A balloon with a word's picture on it. Its knot and string hang below its box. */
export class Balloon extends View {
  readonly #picture = image("", { x: SIZE / 2, y: SIZE / 2, center: true });
  #word = "";

  constructor() {
    super();
    this.addChild(image("targetBalloon_png", { x: -5, y: -5 }), this.#picture);
    this.sized(SIZE).anchor();
  }

  get word(): string {
    return this.#word;
  }

  set word(word: string) {
    this.#word = word;
    this.#picture.source = word && `${word}_png`;
    this.#picture.fit(146);
  }
}
