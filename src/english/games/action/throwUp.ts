import { speak } from "#core/speak";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { eCutCell } from "./eCutCell";

export const FIRST_TURN_MS = 1000;
export const TURN_MS = 4000;
/** How long right or wrong is shown. */
export const MARK_MS = 500;
/** From one picture's swish to the next. */
const SWISH_MS = 200;

export interface Thrown {
  /** A finger came down on it. */
  touched(cell: eCutCell): void;
  /** Nobody touched it. */
  fallen?(cell: eCutCell): void;
}

/** Throws the words' pictures up side by side. They fly while `level` lasts, and take touches while `round` does. */
export function throwUp(words: string[], air: View, level: Scope, round: Scope, on: Thrown): void {
  words.forEach((word, i) => {
    const cell = air.addChild(new eCutCell(word));
    level.after(i * SWISH_MS, () => speak(level, "throw_mp3"));
    const touches = round.touch(cell, {
      begin: () => {
        touches.stop();
        cell.cutFruit(level);
        on.touched(cell);
      },
    });
    cell.throw((air.width / (words.length + 1)) * (i + 1), level, () => {
      touches.stop();
      if (!round.ended) on.fallen?.(cell);
    });
  });
}
