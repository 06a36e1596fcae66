import { LFilter } from "../../core/widgets/LFilter";
import { Button, type ButtonStyle } from "../../platform/view/Button";
import { Picture } from "../../platform/view/Picture";

const SIZE = 130;

/** A white key with a number on it. */
export class NumberKey extends Button {
  readonly picture: Picture;

  constructor(colors: ButtonStyle["colors"]) {
    const picture = new Picture().anchor();
    super({ width: 180, height: 168, colors, radius: 48, depth: 12 }, picture);
    this.picture = picture;
  }

  show(value: number, grey = false): void {
    this.picture.source = `number_${value}_2_png`;
    this.picture.fit(SIZE);
    this.picture.filters = grey ? [LFilter.GreyFilter] : [];
  }
}
