import { Row } from "#platform/view/build";
import { characterBox } from "#skins/games/characterBox";

const GAP = 10;

/** A word in Chinese, each character in a box of its own. */
export class CharacterBoxes extends Row {
  /** What is longer than `most` is cut off. */
  constructor(
    readonly size: number,
    readonly most: number,
  ) {
    super(GAP);
    this.height = size;
  }

  show(text: string): void {
    const boxes = Array.from(text, (character) => characterBox(character, this.size)).slice(0, this.most);
    this.fill(...boxes);
    this.width = boxes.length * (this.size + GAP) - GAP;
  }
}
