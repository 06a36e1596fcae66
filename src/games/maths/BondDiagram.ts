/*
 * Lays out three cells as a whole and its two parts, joins them with lines, and leaves the writing
 * of the numbers to a function from the caller. Each call of show sets the places and lines anew,
 * so one diagram can serve split and joined bonds in turn.
 */
import { Shape } from "#platform/view/Shape";
import { View } from "#platform/view/View";
import type { Bond } from "../shared/bonds";

const WIDTH = 490;
const HEIGHT = 320;
const CELL = 130;

/** A whole above its parts when it is split, below them when they are put together. */
export class BondDiagram<Cell extends View> extends View {
  readonly #lines = new Shape();

  constructor(
    readonly cells: Record<"total" | "left" | "right", Cell>,
    readonly write: (cell: Cell, value: number) => void,
    readonly color: string,
  ) {
    super();
    this.sized(WIDTH, HEIGHT);
    this.addChild(this.#lines, ...Object.values(cells));
  }

  show(bond: Bond): void {
    const { total, left, right } = this.cells;
    // The middles of the upper and the lower row: 65 and 320 - 65 = 255.
    const [one, other] = [CELL / 2, HEIGHT - CELL / 2];
    total.position.set(WIDTH / 2, bond.splits ? one : other);
    left.position.set(CELL / 2, bond.splits ? other : one);
    right.position.set(WIDTH - CELL / 2, left.y);
    this.#lines.draw.clear();
    for (const part of [left, right]) {
      // A point some way from the whole to a part. Drawing from 0.34 to 0.66 keeps the line clear
      // of the cells: for a split bond the left one runs from about (184, 130), level with the
      // whole's lower edge, to (126, 190).
      const at = (way: number) =>
        [total.x + (part.x - total.x) * way, total.y + (part.y - total.y) * way] as const;
      this.#lines.draw.moveTo(...at(0.34)).lineTo(...at(0.66));
    }
    this.#lines.draw.stroke({ color: this.color, width: 12, cap: "round" });
    this.write(total, bond.total);
    this.write(left, bond.left);
    this.write(right, bond.right);
  }
}
