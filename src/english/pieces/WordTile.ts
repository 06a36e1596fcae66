import { image } from "#platform/view/build";
import { View } from "#platform/view/View";
import { card } from "#skins/kit";

/** A word's picture in a frame, so that it stands out from any scene. x and y are its middle. */
export class WordTile extends View {
  readonly #picture;

  constructor(
    public word: string,
    size: number,
    frame: View = image("kuang04_png", { fit: size }),
  ) {
    super();
    this.#picture = image("", { x: size / 2, y: size / 2, center: true });
    this.addChild(frame, this.#picture);
    this.sized(size).anchor();
    if (word) this.show(word);
  }

  /** One whose word comes later, with a frame that stays sharp however large it is shown. */
  static blank(size: number): WordTile {
    return new WordTile("", size, card(size, size, { radius: size / 5 }));
  }

  show(word: string, picture = word): void {
    this.word = word;
    this.visible = true;
    this.#picture.source = `${picture}_png`;
    this.#picture.fit(0.8 * this.width);
  }
}
