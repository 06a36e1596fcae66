import { speak } from "#core/speak";
import { clock } from "#platform/clock";
import type { Scope } from "#platform/Scope";

interface Cue {
  /** Milliseconds from the start, or later: the voice before it is heard to its end. */
  at: number;
  voice?: string;
  begun?: () => void;
}

/** Runs the cues one after another, for as long as the scope lasts. */
export function inTurn(scope: Scope, cues: readonly Cue[]): void {
  const start = clock.now;
  const next = ([cue, ...others]: readonly Cue[]): void => {
    if (!cue) return;
    scope.after(start + cue.at - clock.now, () => {
      cue.begun?.();
      speak(scope, cue.voice ?? "", () => next(others));
    });
  };
  next(cues);
}
