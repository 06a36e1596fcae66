import { SoundManager } from "#core/SoundManager";
import type { Scope } from "#platform/Scope";
import { Row } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";
import { CardGrid } from "./CardGrid";

/** So much of the neighbours shows beside the chosen card. */
const NEIGHBOUR = 90;

/** Cards side by side, to choose what the screen shows. */
export class CardStrip extends Row {
  /** `room` is left empty after the last card. */
  constructor(readonly room = 0) {
    super(16);
  }

  /** The first is chosen. Hears taps as long as the scope lasts. */
  show(contents: readonly string[], scope: Scope, choose: (place: number) => void): void {
    const cards = contents.map((content, place) => new CardGrid(content, place));
    cards.forEach((card, place) => {
      scope.tap(card, () => {
        SoundManager.playEffect("touch_mp3");
        this.mark(place);
        choose(place);
      });
    });
    this.fill(...cards);
    const last = cards.at(-1);
    if (last) this.width = last.x + last.width + this.room;
    (this.parent as View | null)?.layout();
    this.mark(0);
  }

  /** Shows which card is chosen, and brings it into view. */
  mark(place: number): void {
    const cards = this.children as CardGrid[];
    for (const [i, card] of cards.entries()) card.chosen = i === place;
    const [card, frame] = [cards[place], this.parent];
    if (!card || !(frame instanceof Scroller)) return;
    const least = card.x + card.width + NEIGHBOUR + this.room - frame.width;
    frame.stopMotion();
    frame.scrollX = Math.min(Math.max(frame.scrollX, least), card.x - NEIGHBOUR);
  }
}
