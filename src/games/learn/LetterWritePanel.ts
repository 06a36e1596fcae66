/*
 * Lets one letter be traced, with an optional time limit. initUI sets up the background and the
 * two models, then begin starts the clock, has the letter named after a short wait, and gives the
 * card a callback that leads to the win.
 */
import { GameBase } from "#core/GameBase";
import { Skinned } from "#platform/view/Component";
import { LetterWriteSkin } from "#skins/games/tracing";

const VOICE_MS = 500;
const WIN_MS = 1500;
/** The model that isn't being written is pale. */
const OTHER_ALPHA = 0.2;

/** Write a letter of the English alphabet. Each letter gets a screen of its own. */
export class LetterWritePanel extends Skinned(LetterWriteSkin, GameBase) {
  static get Ins(): LetterWritePanel {
    // Each read makes a new panel, so a caller that needs the same one twice must keep it.
    return new LetterWritePanel();
  }

  protected override initUI(): void {
    this.Img_bg.source = this.take("bg", "dsbg02_png");
    this.L_Timer.visible = this.take("time", 0) > 0;
    const letter = this.take("letter", "");
    this.capital.letter.text = letter.toUpperCase();
    this.small.letter.text = letter.toLowerCase();
    // For "a" the small model is opaque and the capital has an alpha of 0.2. A character without
    // case would leave both opaque.
    for (const { letter: model } of [this.capital, this.small])
      model.alpha = model.text === letter ? 1 : OTHER_ALPHA;
  }

  protected override begin(): void {
    const letter = this.take("letter", "");
    const seconds = this.take("time", 0);
    if (seconds > 0) this.L_Timer.start(seconds, () => this.lose());
    this.play.after(VOICE_MS, () => this.say(`${letter.toLowerCase()}_mp3`));
    this.card.setData(letter, this.play, () => this.winAfter(WIN_MS));
  }
}
