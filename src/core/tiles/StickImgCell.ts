import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

const SIZE = 100;

/** A piece of a picture puzzle. */
export class StickImgCell extends View {
  readonly img: Picture;
  /** Its place in the tray. */
  originX = 0;
  originY = 0;
  /** Whether it lies in its own frame, and the frame it lies in, if any. */
  status = false;
  inPos = -1;

  /** `imgNumber` is the frame where the piece belongs. */
  constructor(
    name: string,
    readonly imgNumber: number,
  ) {
    super();
    this.img = new Picture(`${name}_png`);
    this.img.width = SIZE;
    this.img.height = SIZE;
    this.addChild(this.img);
  }
}
