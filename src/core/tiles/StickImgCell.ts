import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

/** A piece of a picture puzzle. x and y are its middle. */
export class StickImgCell extends View {
  static readonly SIZE = 100;

  readonly img: Picture;
  /** Its place in the tray. */
  originX = 0;
  originY = 0;
  /** The frame it lies in, if any. */
  inPos = -1;

  /** `imgNumber` is the frame where the piece belongs. */
  constructor(
    name: string,
    readonly imgNumber: number,
  ) {
    super();
    this.img = new Picture(`${name}_png`);
    this.img.width = StickImgCell.SIZE;
    this.img.height = StickImgCell.SIZE;
    this.addChild(this.img);
    this.anchor();
  }

  /** Whether it lies in its own frame. */
  get status(): boolean {
    return this.inPos === this.imgNumber;
  }
}
