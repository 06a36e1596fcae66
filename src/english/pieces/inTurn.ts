import { speak } from "#core/speak";
import { clock } from "#platform/clock";
import type { Scope } from "#platform/Scope";

interface Cue {
  /** Milliseconds from the start, or later: the voice before it is heard to its end. */
  at: number;
  voice?: string;
  begun?: () => void;
}

/** Runs the cues one after another, for as long as the scope lasts. What it returns tells whether one is heard. */
export function inTurn(scope: Scope, cues: readonly Cue[]): () => boolean {
  const start = clock.now;
  let isSpeaking = false;
  const next = ([cue, ...others]: readonly Cue[]): void => {
    if (!cue) return;
    scope.after(start + cue.at - clock.now, () => {
      cue.begun?.();
      const ended = () => {
        isSpeaking = false;
        next(others);
      };
      speak(scope, cue.voice ?? "", ended, () => {
        isSpeaking = true;
      });
    });
  };
  next(cues);
  return () => isSpeaking && !scope.ended;
}
