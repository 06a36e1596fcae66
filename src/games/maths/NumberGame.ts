import type { Picture } from "../../platform/view/Picture";
import { ChoiceGame } from "./ChoiceGame";

const SIZE = 130;

/** A question that is answered with one of three numbers. */
export abstract class NumberGame<Item extends object> extends ChoiceGame<Item, Picture> {
  /** The end of the picture's key once the number was right. */
  protected readonly rightFace: string = "";

  protected override face(picture: Picture, value: number, isRight: boolean): void {
    picture.source = `number_${value}${isRight ? this.rightFace : "b"}_png`;
    picture.fit(SIZE);
  }
}
