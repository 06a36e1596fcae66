import type { PointData } from "pixi.js";
import type { LineItem } from "#course/records";
import { Links } from "../shared/Links";
import { joinedWord } from "./halves";
import type { LineCell } from "./LineCell";

/** Joins the cards of two columns into words. */
export class LineCore extends Links<LineCell> {
  constructor(
    readonly words: readonly LineItem[],
    ...links: ConstructorParameters<typeof Links<LineCell>>
  ) {
    super(...links);
  }

  protected override fits(one: LineCell, other: LineCell): boolean {
    return joinedWord(this.words, one.Data, other.Data) !== undefined;
  }

  /** From the inner edge of one card to that of the other. */
  protected override ends(one: LineCell, other: LineCell): [PointData, PointData] {
    const [from, to] = [one, other].map((card) => {
      const { x, y, right, height } = card.boxIn(this.lines);
      return { x: card.IsLeft ? right : x, y: y + height / 2 };
    });
    return [from!, to!];
  }
}
