import { box } from "#platform/view/build";
import { View } from "#platform/view/View";
import type { Props } from "./Props";

/** Around the things on a mat, and between two groups. */
const MARGIN = 12;
const GAP = 36;

/** Groups of things side by side about its origin. What lies on one mat is one number of the sum. */
export class PropScene extends View {
  readonly #mats = new View();

  constructor(readonly groups: Props[]) {
    super();
    this.addChild(this.#mats, ...groups);
  }

  get mats(): View[] {
    return this.#mats.children as View[];
  }

  /** What comes has a mat of its own. What goes shares one with what stays: together they are what there was. */
  arrange(sign: string): void {
    const groups = this.groups.filter(({ pictures }) => pictures.length > 0);
    const widths = groups.map(({ pictures, style }) => Math.ceil(pictures.length / style.line) * style.size);
    const whole = widths.reduce((sum, width) => sum + GAP + width, -GAP);
    const lay = (x: number, width: number) => {
      const look = { color: "#ffffff", alpha: 0.85, radius: 28, x, center: true };
      this.#mats.addChild(box(width + 2 * MARGIN, groups[0]!.height + MARGIN, look));
    };
    this.#mats.destroyChildren();
    let left = -whole / 2;
    groups.forEach((group, i) => {
      group.position.set(left, -group.height / 2);
      if (sign === "+") lay(left + widths[i]! / 2, widths[i]!);
      left += widths[i]! + GAP;
    });
    if (sign !== "+") lay(0, whole);
  }
}
