import { speak } from "#core/speak";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { eCutCell } from "./eCutCell";

export const FIRST_TURN_MS = 1000;
export const TURN_MS = 4000;
/** How long right or wrong is shown. */
export const MARK_MS = 500;
/** From one picture's swish to the next. */
const SWISH_MS = 200;

export interface Thrown {
  /** The word whose picture takes every touch in its box, whichever neighbour drifts over it. */
  asked: string;
  /** A finger came down on it. */
  touched(cell: eCutCell): void;
  /** Nobody touched it. */
  fallen?(cell: eCutCell): void;
}

/** Throws the words' pictures up side by side. They fly while `level` lasts, and take touches while `round` does. */
export function throwUp(words: string[], air: View, level: Scope, round: Scope, turn: Thrown): void {
  const flying = new Set<eCutCell>();
  words.forEach((word, i) => {
    const cell = air.addChild(new eCutCell(word));
    flying.add(cell);
    level.after(i * SWISH_MS, () => speak(level, "throw_mp3"));
    round.touch(cell, {
      begin: (at) => {
        // Not by lying on top, which would give the asked one away.
        const hit =
          [...flying].find((one) => one.cutString === turn.asked && one.holds(at, stage.root)) ?? cell;
        flying.delete(hit);
        hit.cutFruit(level);
        turn.touched(hit);
      },
    });
    cell.throw((air.width / (words.length + 1)) * (i + 1), level, () => {
      flying.delete(cell);
      if (!round.ended) turn.fallen?.(cell);
    });
  });
}
