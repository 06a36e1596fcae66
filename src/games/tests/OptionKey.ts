/*
 * Builds the touchable key for one choice of a question: a coloured button that carries a hidden
 * frame, a letter and the answer's text. Choosing only switches the frame and the text colour, so
 * it can be undone, while marking adds a picture on top.
 */
import { Button } from "#platform/view/Button";
import { type Box, box, image, label } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
import { choiceColors } from "#skins/games/choice";
import { fonts, ink } from "#skins/kit";

const WIDTH = 250;
const HEIGHT = 150;
const CHOSEN = "#d1307c";

/** One of a question's choices, with its letter. */
export class OptionKey extends Button {
  readonly #text: Label;
  readonly #glow: Box;

  constructor(
    readonly value: string | number,
    place: number,
    text: Label,
  ) {
    const glow = box(WIDTH, HEIGHT, {
      center: true,
      color: "#ffe3ef",
      radius: 44,
      border: { color: CHOSEN, width: 10 },
      visible: false,
    });
    // Children are placed from the key's centre, so half the size is taken off: x is 24 - 125 =
    // -101. The letters cover places 0 to 3.
    const letter = label(`${"ABCD"[place]}: `, {
      x: 24 - WIDTH / 2,
      y: 14 - HEIGHT / 2,
      size: 30,
      font: fonts.round,
      color: ink,
    });
    super(
      { width: WIDTH, height: HEIGHT, colors: choiceColors(place), radius: 44, depth: 10 },
      glow,
      letter,
      text.atMost(WIDTH - 60).anchor(),
    );
    // Below the letter.
    text.y += 8;
    // Fields can't be set before `super` returns, and `super` already needs these views as
    // children.
    this.#text = text;
    this.#glow = glow;
  }

  set isChosen(chosen: boolean) {
    this.#glow.visible = chosen;
    this.#text.color = chosen ? CHOSEN : ink;
  }

  /** Tells whether this was the right answer, or a wrong one that the child gave. */
  mark(isRight: boolean): void {
    this.addChild(image(isRight ? "true1_png" : "false2_png", { x: WIDTH - 14, y: 10, center: true }));
  }
}
