import type { LineItem } from "#course/records";
import type { Label } from "#platform/view/Label";
import { halfFaces, halfText } from "#skins/games/lineCell";
import { LinkCard } from "../shared/LinkCard";

/** The first or the second half of a word. */
export class LineCell extends LinkCard<Label> {
  constructor(
    readonly Data: LineItem,
    readonly IsLeft: boolean,
  ) {
    super(halfFaces(IsLeft), halfText(Data.text, IsLeft));
    this.anchor();
  }
}
