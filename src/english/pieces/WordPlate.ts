import { label } from "#platform/view/build";
import { View } from "#platform/view/View";
import { card, fonts, ink, type Tone } from "#skins/kit";

const HEIGHT = 94;
const MARGIN = 44;

/** A word or a sentence on a plate that grows with it. x and y are its middle; without a text it isn't there. */
export class WordPlate extends View {
  readonly word;
  readonly #wordBottom = new View();

  constructor(readonly look: { least?: number; most?: number; size?: number; tone?: Tone } = {}) {
    super();
    const { most = 900, size = 60 } = look;
    this.word = label("", { size, font: fonts.round, color: ink, center: true, atMost: most - 2 * MARGIN });
    this.addChild(this.#wordBottom, this.word);
    this.visible = false;
  }

  get text(): string {
    return this.word.text;
  }

  set text(text: string) {
    const { least = 260, tone = "blue" } = this.look;
    this.word.text = text;
    this.visible = text !== "";
    const width = Math.max(least, this.word.width + 2 * MARGIN);
    this.#wordBottom.destroyChildren().addChild(card(width, HEIGHT, { tone, center: true }));
  }
}
