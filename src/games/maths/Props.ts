import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { type PropLayout, propPlaces } from "./propPlaces";

/** A number shown as so many pictures of one thing. However few, they stand in the middle of their place. */
export class Props extends View {
  /** On the `ground`, the first row stays where it is. */
  constructor(
    readonly style: PropLayout,
    readonly ground = false,
  ) {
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
    if (count && !this.ground) this.#centre();
  }

  #centre(): void {
    const xs = this.children.map(({ x }) => x);
    const ys = this.children.map(({ y }) => y);
    this.pivot.set((Math.min(...xs) + Math.max(...xs)) / 2, (Math.min(...ys) + Math.max(...ys)) / 2);
  }
}
