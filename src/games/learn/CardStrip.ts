import { SoundManager } from "#core/SoundManager";
import type { Scope } from "#platform/Scope";
import { Row } from "#platform/view/build";
import type { View } from "#platform/view/View";
import { CardGrid } from "./CardGrid";

/** Cards side by side, to choose what the screen shows. */
export class CardStrip extends Row {
  /** `room` is left empty after the last card. */
  constructor(readonly room = 0) {
    super(16);
  }

  /** Hears taps as long as the scope lasts. */
  show(contents: readonly string[], scope: Scope, choose: (place: number) => void): void {
    const cards = contents.map((content, place) => new CardGrid(content, place));
    cards.forEach((card, place) => {
      scope.tap(card, () => {
        SoundManager.playEffect("touch_mp3");
        choose(place);
      });
    });
    this.fill(...cards);
    const last = cards.at(-1);
    if (last) this.width = last.x + last.width + this.room;
    (this.parent as View | null)?.layout();
  }
}
