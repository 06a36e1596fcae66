import { RATE } from "../audio";
import { render } from "./render";
import { syllable } from "./syllable";
import { zhuyin } from "./zhuyin";

/** A syllable to speak: its spelling without tone mark, the tone as it sounds (5 is light), what follows it. */
export interface Sound {
  spelling: string;
  tone: number;
  pause: "" | "," | "." | "?" | "!";
}

/** Hz of the high level tone: a little below the recordings, a woman speaking to a child. */
const HIGH = 335;

/** Seconds that a vowel lasts, by tone, and what the end of a phrase does to it. */
const lengths = [0, 0.25, 0.26, 0.275, 0.225, 0.155];
const END = 1.45;

/** Seconds of silence for each sign. */
const pauses = { "": 0, ",": 0.28, ".": 0.45, "?": 0.45, "!": 0.45 };

/** Semitones from HIGH along a syllable; a light one hangs on the tone before it. */
function melody(tone: number, before: number, last: boolean, part: number): number {
  switch (tone) {
    case 1:
      return 0;
    case 2:
      return -4.5 + 5 * part ** 1.4;
    case 3:
      return -11 + (last ? 14 * Math.max(0, part - 0.55) : 0);
    case 4:
      return 1 - (last ? 11 : 8) * part;
    default:
      return (before === 3 ? -3 : before === 4 ? -8 : -4) - 2 * part;
  }
}

/** What the sentence adds: it sinks until the next breath, and a question ends high. */
function drift(sounds: Sound[], index: number): number {
  const toEnd = sounds.slice(index).findIndex(({ pause }) => /[.?!]/.test(pause));
  const end = sounds[index + toEnd]?.pause;
  if (end === "?") return toEnd <= 1 ? 2 : 0;
  const sinceBreath = index - 1 - sounds.slice(0, index).findLastIndex(({ pause }) => pause !== "");
  return (end === "!" ? 1 : 0) - Math.min(4, sinceBreath * 0.4);
}

/** Joins syllables to speech. "slow" stretches the vowels; an "open" phrase goes on in another language. */
export function phrase(sounds: Sound[], slow = 1, open = false): Float32Array {
  const spoken: { samples: Float32Array; at: number }[] = [];
  let end = 0;
  let height = -3;
  for (const [i, { spelling, tone, pause }] of sounds.entries()) {
    const before = sounds[i - 1]?.pause === "" ? sounds[i - 1]! : undefined;
    const last = pause !== "" || (i === sounds.length - 1 && !open);
    const seconds = lengths[tone]! * slow * (last ? END : 1);
    const voiceless = /^[bpfdtgkhjqxzcs]/.test(spelling);

    // The voice glides from where the last syllable left it; during a voiceless consonant it has got most of the way.
    const from = before ? height : -3;
    const pitch = (part: number) => {
      const goal = melody(tone, before?.tone ?? 1, last, part) + drift(sounds, i);
      const t = (part * seconds) / 0.022;
      height = goal + (voiceless ? 0.3 : 1) * (from - goal) * (1 + t) * Math.exp(-t);
      return HIGH * 2 ** (height / 12);
    };

    const sound = syllable(zhuyin(spelling)!, tone);
    const longest = Math.round(RATE * (before ? 0.1 : 0.13) * slow);
    const samples = render({ ...sound, onset: sound.onset.slice(-longest) }, seconds, pitch);
    const closed = /^[bpdtgkjqzc]/.test(spelling);
    soften(samples, closed ? 0.003 : voiceless ? 0.015 : 0.025, last ? 0.09 : 0.03, tone === 5 ? 0.6 : 1);
    const gap = i === 0 ? 0 : before ? (closed ? 0.02 : -0.025) : pauses[sounds[i - 1]!.pause];
    const at = end + Math.round(gap * RATE);
    spoken.push({ samples, at });
    end = at + samples.length;
  }
  const out = new Float32Array(end);
  for (const { samples, at } of spoken) for (const [k, value] of samples.entries()) out[at + k]! += value;
  return out;
}

/** Fades both ends, in seconds. */
function soften(samples: Float32Array, rise: number, fall: number, gain: number): void {
  for (let i = 0; i < samples.length; i++) {
    const edge = Math.min(i / (rise * RATE), (samples.length - 1 - i) / (fall * RATE), 1);
    samples[i]! *= gain * edge;
  }
}
