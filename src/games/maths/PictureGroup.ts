import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

const SIZE = 250;

/** By the number of pictures: the side of the square that each one has, and where it begins. */
const layouts: [side: number, ...places: [x: number, y: number][]][] = [
  [0],
  [200, [25, 25]],
  [110, [10, 70], [130, 70]],
  [110, [70, 10], [10, 130], [130, 130]],
  [110, [10, 10], [130, 10], [10, 130], [130, 130]],
  [80, [85, 0], [30, 80], [140, 80], [30, 160], [140, 160]],
];

/** Up to five pictures, set like the dots on a die, so that their number is seen at a glance. */
export class PictureGroup extends View {
  constructor() {
    super();
    this.sized(SIZE);
  }

  show(keys: readonly string[]): void {
    this.destroyChildren();
    const [side, ...places] = layouts[keys.length] ?? [0];
    places.forEach(([x, y], i) => {
      const picture = new Picture(keys[i]).fit(side).anchor();
      picture.position.set(x + side / 2, y + side / 2);
      this.addChild(picture);
    });
  }
}
