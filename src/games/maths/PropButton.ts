import type { ButtonStyle } from "#platform/view/Button";
import { Picture } from "#platform/view/Picture";
import { tones } from "#skins/kit";
import { AnswerKey } from "./AnswerKey";
import type { Props } from "./Props";

const MARGIN = 22;

/** A number of things to answer with. */
export class PropButton extends AnswerKey {
  /** The picture of the thing. */
  img = "";
  /** No things at all would look like no answer. */
  readonly #zero: Picture;

  constructor(
    readonly props: Props,
    colors: ButtonStyle["colors"],
  ) {
    const { width, height } = props;
    const zero = new Picture().anchor();
    super(
      { width: width + 2 * MARGIN, height: height + 2 * MARGIN, colors, radius: 48, depth: 12 },
      ["#ffffff", tones.green[0], tones.green[2]],
      props.anchor(),
      zero,
    );
    this.#zero = zero;
  }

  override draw(isRight: boolean): void {
    super.draw(isRight);
    this.props.show(this.img, Number(this.value));
    this.#zero.source = Number(this.value) === 0 ? "number_0_2_png" : "";
  }
}
