import { Picture } from "../../platform/view/Picture";
import type { Choice } from "./ChoiceGame";

const SIZE = 130;

/** A coloured tile with a number on it. */
export class NumberTile extends Picture implements Choice {
  value = 0;

  /** `rightFace` ends the picture's key once the number was right. */
  constructor(readonly rightFace = "") {
    super();
  }

  draw(isRight: boolean): void {
    this.source = `number_${this.value}${isRight ? this.rightFace : "b"}_png`;
    this.fit(SIZE);
  }
}
