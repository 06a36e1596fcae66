import { RATE } from "../audio";
import type { Recording } from "./Recording";

/**
 * Many recordings begin with the vowel, or nearly. They borrow the consonant from one with the lips in the same place,
 * for so many seconds. No h before u was recorded: it is the breath of a k, after the burst.
 */
const lenders: [syllable: RegExp, lender: string, seconds: number, skipped?: number][] = [
  [/^ㄆㄧ/, "ㄆㄧ", 0.08],
  [/^ㄆ[ㄨㄛㄡ]/, "ㄆㄥ", 0.08],
  [/^ㄆ/, "ㄆㄢ", 0.08],
  [/^ㄊㄧ/, "ㄊㄧㄢ", 0.08],
  [/^ㄊㄨ/, "ㄊㄨㄛ", 0.08],
  [/^ㄊ/, "ㄊㄠ", 0.08],
  [/^ㄎ[ㄨㄡ]/, "ㄎㄨ", 0.08],
  [/^ㄎ/, "ㄎㄥ", 0.08],
  [/^ㄏㄨ/, "ㄎㄨㄤ", 0.09, 0.03],
  [/^ㄏ/, "ㄏㄚ", 0.09],
  [/^ㄈ/, "ㄈㄤ", 0.1],
  [/^ㄗ/, "ㄗㄨㄣ", 0.05],
  [/^ㄓ/, "ㄓㄨㄟ", 0.05],
  [/^ㄐ/, "ㄐㄧㄚ", 0.05],
];

/** A consonant of its own serves from these shares of a borrowed one's length and level. */
const LONG_ENOUGH = 0.6;
const LOUD_ENOUGH = 0.3;

/** Level of a borrowed consonant, where the vowel's is 1. */
const LEVEL = 0.1;

const level = (noise: Float32Array) => Math.hypot(...noise) / Math.sqrt(noise.length);

/** The consonant of a syllable: its own, or another recording's where that is too slight to be told. */
export function consonant(
  name: string,
  own: Float32Array,
  recording: (name: string) => Recording,
): Float32Array {
  const [, lender, seconds = 0, skipped = 0] = lenders.find(([pattern]) => pattern.test(name)) ?? [];
  const serves = own.length >= LONG_ENOUGH * seconds * RATE && level(own) >= LOUD_ENOUGH * LEVEL;
  if (!lender || serves) return own;
  const { samples, start, marks } = recording(lender);
  // The last moments before the vowel already carry the lender's pitch.
  const noise = samples.subarray(start + Math.round(skipped * RATE), marks[0]! - Math.round(0.006 * RATE));
  const length = Math.round(seconds * RATE);
  // Breath sounds the same backwards, so a short one goes on that way.
  const lent = Float32Array.from({ length }, (_, i) => noise[Math.min(i, 2 * noise.length - 1 - i)]!);
  const gain = LEVEL / level(lent);
  return lent.map((value, i) => value * gain * Math.min(1, (length - i) / (0.003 * RATE)));
}
