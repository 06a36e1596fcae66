import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { pictureOf } from "./pictureOf";

/** A picture on the board, and the level in which it came. */
export class GameShanjiCell extends View {
  static readonly SIZE = 100;

  constructor(
    readonly number: number,
    word: string,
  ) {
    super();
    const img = new Picture(pictureOf(word)).fit(90);
    img.pin = { centerX: 0, centerY: 0 };
    this.sized(GameShanjiCell.SIZE).anchor();
    this.addChild(img);
  }
}
