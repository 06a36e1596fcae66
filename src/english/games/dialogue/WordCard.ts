import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";
import { card, type Tone } from "#skins/kit";

/** A picture on a card, which isn't there until it has one. x and y are its middle. */
export class WordCard extends View {
  /** What it stands for. */
  word = "";
  readonly #face = new View();

  constructor(
    readonly size: number,
    tone: Tone = "orange",
  ) {
    super();
    this.addChild(card(size, size, { tone }), this.#face);
    this.sized(size).anchor().visible = false;
  }

  show(word: string, picture = word): void {
    const middle = this.size / 2;
    this.word = word;
    this.visible = true;
    this.#face
      .destroyChildren()
      .addChild(image(`${picture}_png`, { x: middle, y: middle, center: true, fit: 0.8 * this.size }));
  }

  pop(word: string, scope: Scope): void {
    this.show(word);
    this.zoom = 0;
    scope.move<View>(this).to({ zoom: 1 }, 800, ease.elasticInOut);
  }
}
