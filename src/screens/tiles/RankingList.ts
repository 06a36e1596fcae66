/*
 * Stacks ready-made lines in a vertical scroller, or shows a word when there are none. The list
 * needs its size before `fill`, which derives the zoom and the word's place from it.
 */
import { label } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
import { Scroller } from "#platform/view/Scroller";
import { View } from "#platform/view/View";
import { fonts } from "#skins/kit";

const GAP = 6;

/** Lines one below the other, as wide as the list; or a word that there are none. */
export class RankingList extends Scroller {
  readonly #none: Label;

  constructor(none: string) {
    super(new View(), { vertical: true });
    this.#none = label(none, { size: 30, font: fonts.title, color: "#8a96b8", center: true });
    this.addChild(this.#none);
  }

  fill(lines: View[]): void {
    // Destroys the earlier lines, so callers pass new ones each time.
    this.content.destroyChildren();
    this.#none.visible = lines.length === 0;
    this.#none.position.set(this.width / 2, this.height / 2);
    this.scrollY = 0;
    lines.forEach((line, i) => {
      line.zoom = this.width / line.width;
      line.y = i * (line.height * line.zoom + GAP);
      this.content.addChild(line);
    });
  }
}
