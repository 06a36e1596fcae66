import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { type PropLayout, propPlaces } from "./propPlaces";

/** A number shown as so many pictures of one thing. */
export class Props extends View {
  constructor(readonly style: PropLayout) {
    super();
    this.sized(style.width, style.height);
  }

  /** In the order in which they were laid out. */
  get pictures(): Picture[] {
    return this.children as Picture[];
  }

  /** With a negative scale they look the other way. */
  show(source: string, count: number, scaleX = 1): void {
    this.destroyChildren();
    const { size } = this.style;
    for (const { x, y } of propPlaces(count, this.style)) {
      const picture = new Picture(source).anchor();
      picture.width = size;
      picture.height = size;
      picture.position.set(x + size / 2, y + size / 2);
      picture.scaleX = scaleX;
      this.addChild(picture);
    }
  }
}
