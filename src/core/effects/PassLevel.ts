import { res } from "#platform/resources/Resources";
import { type Channel, speaker } from "#platform/sound/sound";
import { Box } from "#platform/view/build";
import { View } from "#platform/view/View";
import { single } from "../single";
import { StarFigure } from "./StarFigure";

/** Praise for one star to three. */
const VOICES = ["zhengeili", "bucuo", "taibangle"];

/** The stars of a level, above a scene game: the page puts it on top of itself, and takes it off again. */
export class PassLevel extends View {
  static get Ins(): PassLevel {
    return single(PassLevel);
  }

  readonly #stars = new StarFigure();
  #voice?: Channel;

  constructor() {
    super();
    const veil = new Box({ alpha: 0.4 });
    veil.pin = { fill: true };
    const middle = new View();
    middle.pin = { centerX: 0, centerY: 80 };
    middle.width = 0;
    middle.height = 0;
    middle.addChild(this.#stars);
    this.addChild(veil, middle);
    this.pin = { fill: true };
    this.touchable = true;
    this.on("removed", () => this.#voice?.stop());
  }

  /** There is only the one: it leaves its page, and waits for the next. */
  override destroy(): void {
    this.removeFromParent();
  }

  /** `comfort` is the word for no stars. */
  play(stars = 0, comfort?: string): void {
    this.#stars.show(stars, comfort);
    this.#voice?.stop();
    const voice = VOICES[stars - 1];
    // Not an effect, so that silencing those leaves the praise alone.
    this.#voice = voice ? speaker.play(res.soundFile(voice)) : undefined;
  }
}
