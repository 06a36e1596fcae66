import type { Take } from "#art/voices/takes";
import { hurried, level, RATE } from "../audio";
import type { Sound } from "./reading";
import { syllable } from "./syllable";

/** Seconds of a syllable within a word, and at its end. */
const INNER = 0.33;
const LAST = 0.42;

/** Within a word a third tone stays low: its rise is cut off. After a hiss that comes later. */
const lowPart = (spelling: string) => (/^[sx]/.test(spelling) ? 0.78 : 0.62);

/** Samples for which two syllables lie over each other. */
const OVERLAP = RATE / 40;

/** The second sets in while the first dies away. */
function blended(first: Float32Array, second: Float32Array): Float32Array {
  const start = first.length - OVERLAP;
  const out = new Float32Array(start + second.length);
  out.set(first);
  for (const [i, sample] of second.entries()) {
    const share = Math.min(1, i / OVERLAP);
    out[start + i] = (out[start + i] ?? 0) * (1 - share) + sample * share;
  }
  return out;
}

/** A word of the man's, from his whole syllables. */
export function joined(sounds: Sound[], { joined: takes = {}, goesOn }: Take): Float32Array {
  const last = sounds.length - 1;
  return sounds
    .map((sound, i) => {
      const whole = level(syllable(sound, 1, takes[sound.spelling + sound.tone]));
      const isLow = sound.tone === 3 && (i < last || goesOn);
      const heard = isLow ? whole.slice(0, whole.length * lowPart(sound.spelling)) : whole;
      const seconds = i < last ? INNER : LAST;
      return level(hurried(heard, heard.length / RATE / seconds));
    })
    .reduce(blended);
}
