import { Button, type ButtonStyle } from "../../platform/view/Button";
import type { Choice } from "./ChoiceGame";
import type { Props } from "./Props";

const MARGIN = 22;

/** A number of things to answer with. */
export class PropButton extends Button implements Choice {
  value = 0;
  /** The picture of the thing. */
  img = "";

  constructor(
    readonly props: Props,
    colors: ButtonStyle["colors"],
  ) {
    const { width, height } = props;
    super(
      { width: width + 2 * MARGIN, height: height + 2 * MARGIN, colors, radius: 48, depth: 12 },
      props.anchor(),
    );
  }

  draw(): void {
    this.props.show(this.img, this.value);
  }
}
