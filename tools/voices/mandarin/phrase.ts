import { RATE } from "../audio.ts";
import { render } from "./render.ts";
import { syllable } from "./syllable.ts";
import { zhuyin } from "./zhuyin.ts";

/** A syllable to speak: its spelling without tone mark, the tone as it sounds (5 is neutral), what follows it. */
export interface Sound {
  spelling: string;
  tone: number;
  pause: "" | "," | "." | "?" | "!";
}

/** Hz of the high level tone: a little below the recordings, a woman speaking to a child. */
const HIGH = 335;

/** Semitones below HIGH along a syllable. */
function target(tone: number, before: number, last: boolean, part: number): number {
  switch (tone) {
    case 1:
      return 0;
    case 2:
      return -4.5 + 5 * part ** 1.4;
    case 3:
      return last && part > 0.55 ? -11 + 11 * (part - 0.55) : -11;
    case 4:
      return 1 - (last ? 11 : 8) * part;
    default:
      return [-4, -4, -4, -3, -8][before]! - 2 * part;
  }
}

/** Seconds of silence for each sign. */
const pauses: Record<Sound["pause"], number> = { "": 0, ",": 0.28, ".": 0.45, "?": 0.45, "!": 0.45 };

const stops = /^[bpdtgkjqzc]/;

export function phrase(sounds: Sound[], slow = 1): Float32Array {
  const parts: { samples: Float32Array; at: number }[] = [];
  let end = 0;
  let reached = -3;
  let sinceBreath = 0;
  for (const [i, sound] of sounds.entries()) {
    const before = sounds[i - 1];
    const last = sound.pause !== "" || i === sounds.length - 1;
    const sentenceEnd = sounds.findIndex((other, k) => k >= i && /[.?!]/.test(other.pause));
    const mood = sounds[sentenceEnd]?.pause ?? ".";
    const near = sentenceEnd - i <= 1;
    const drift = mood === "?" ? (near ? 2.5 : 0) : (mood === "!" ? 1 : 0) - Math.min(4, sinceBreath * 0.4);
    const seconds =
      0.25 * slow * [1, 1, 1.05, 1.1, 0.9, 0.62][sound.tone]! * (last ? (sound.tone === 5 ? 1.25 : 1.45) : 1);
    const voiceless = /^[bpfdtgkhjqxzcs]/.test(sound.spelling);
    const from = reached;
    const pitch = (part: number) => {
      const goal = target(sound.tone, before?.pause === "" ? before.tone : 1, last, part) + drift;
      const t = (part * seconds) / 0.022;
      reached = goal + (voiceless ? 0.3 : 1) * (from - goal) * (1 + t) * Math.exp(-t);
      return HIGH * 2 ** (reached / 12);
    };
    const split = zhuyin(sound.spelling);
    if (!split) throw new Error(`no such syllable: ${sound.spelling}`);
    const spoken = syllable(split, sound.tone);
    spoken.onset = spoken.onset.slice(-Math.round(RATE * (last || i === 0 ? 0.13 : 0.1) * slow));
    const samples = render(spoken, seconds, pitch);
    edges(samples, spoken.onset.length, last);
    if (sound.tone === 5) samples.forEach((value, k) => (samples[k] = value * 0.6));
    const gap = before?.pause ? pauses[before.pause] : stops.test(sound.spelling) ? 0.02 : -0.025;
    const at = i === 0 ? 0 : Math.max(0, end + Math.round(gap * RATE));
    parts.push({ samples, at });
    end = at + samples.length;
    sinceBreath = sound.pause ? 0 : sinceBreath + 1;
    if (sound.pause) reached = -3;
  }
  const out = new Float32Array(end);
  for (const { samples, at } of parts) samples.forEach((value, k) => (out[at + k]! += value));
  return out;
}

/** Soft beginning and end; the last syllable of a phrase dies away slowly. */
function edges(samples: Float32Array, onset: number, last: boolean): void {
  const rise = Math.round(RATE * (onset > RATE * 0.02 ? 0.015 : 0.025));
  for (let i = 0; i < rise; i++) samples[i]! *= i / rise;
  const fall = Math.round(RATE * (last ? 0.09 : 0.03));
  for (let i = 0; i < fall; i++) samples[samples.length - 1 - i]! *= i / fall;
}
