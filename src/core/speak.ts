import { clock, type Timer } from "#platform/clock";
import type { Scope } from "#platform/Scope";
import { SoundManager } from "./SoundManager";

/**
 * Plays these one after another, then goes on. Stopped, or with its scope ended, it is silent and nothing follows.
 * `begun` hears each of them begin, which takes as long as its file does.
 */
export function speak(
  scope: Scope,
  keys: string | readonly string[],
  then?: () => void,
  begun?: () => void,
): Timer {
  const voice = scope.child();
  const next = ([key, ...others]: string[]): void => {
    if (voice.ended) return;
    if (key === undefined) {
      voice.end();
      then?.();
      return;
    }
    SoundManager.makeWay();
    const effect = SoundManager.playEffect(key, () => next(others), { onStart: begun });
    voice.own(() => SoundManager.stopEffect(effect));
  };
  next([keys].flat().filter(Boolean));
  return { stop: () => voice.end() };
}

/** Goes on as soon as nobody is speaking, but doesn't wait long: a voice that is still on its way may never come. */
export function whenSaid(scope: Scope, isSpeaking: () => boolean, then: () => void, patience = 2500): void {
  if (!isSpeaking()) {
    then();
    return;
  }
  const latest = clock.now + patience;
  const waiting = scope.frame(() => {
    if (isSpeaking() && clock.now < latest) return;
    waiting.stop();
    then();
  });
}

/** Plays a sound over and over, until it is stopped or its scope ends. */
export function drone(scope: Scope, key: string): Timer {
  const effect = SoundManager.playEffect(key, undefined, { loops: 0 });
  return scope.own(() => SoundManager.stopEffect(effect));
}
