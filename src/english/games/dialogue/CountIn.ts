import { wordsOf } from "#english/words";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import { View } from "#platform/view/View";
import { card } from "#skins/kit";

const SIZE = 150;
const PITCH = 160;
const STEP_MS = 500;
const GROW_MS = 1000;

/** Things that come one after another, to be counted. x and y are the middle of their row. */
export class CountIn extends View {
  #counting?: Scope;

  /** `each` hears every thing begin to grow, `done` that the last one has grown. */
  count(
    number: string,
    thing: string,
    round: Scope,
    on: { each(counting: Scope): void; done(): void },
  ): void {
    this.clear();
    const counting = round.child();
    this.#counting = counting;
    const count = wordsOf("numbers").indexOf(number) + 1;
    this.addChild(card(count * PITCH + 50, SIZE + 50, { tone: "green", center: true }));
    for (let i = 0; i < count; i++) {
      const x = (i - (count - 1) / 2) * PITCH;
      const picture = this.addChild(image(`${thing}_png`, { x, fit: SIZE, center: true, zoom: 0 }));
      counting.after(i * STEP_MS, () => {
        counting.move(picture).to({ zoom: 1 }, GROW_MS, ease.elasticInOut);
        on.each(counting);
      });
    }
    counting.after((count - 1) * STEP_MS + GROW_MS, on.done);
  }

  clear(): void {
    this.#counting?.end();
    this.destroyChildren();
  }
}
