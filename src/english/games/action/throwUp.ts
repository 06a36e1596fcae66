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

/**
 * Throws the words' pictures up side by side, over all of the screen. They fly while `level` lasts, and take touches
 * while `round` does.
 */
export function throwUp(words: string[], air: View, level: Scope, round: Scope, turn: Thrown): void {
  const cells = words.map((word) => air.addChild(new eCutCell(word)));
  let asked = cells.find(({ cutString }) => cutString === turn.asked);
  cells.forEach((cell, i) => {
    level.after(i * SWISH_MS, () => speak(level, "throw_mp3"));
    round.touch(cell, {
      begin: (at) => {
        // Going on doesn't hit what flies by next.
        stage.secondTap.ignore();
        // Not by lying on top, which would give the asked one away.
        const hit = asked?.holds(at, stage.root) ? asked : cell;
        if (hit === asked) asked = undefined;
        hit.cutFruit(level);
        turn.touched(hit);
      },
    });
    const place = (i + 1) / (cells.length + 1);
    cell.throw(air.width / 2 + stage.width * (place - 0.5), level, () => {
      if (!round.ended) turn.fallen?.(cell);
    });
  });
}
