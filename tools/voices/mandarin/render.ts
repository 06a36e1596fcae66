/*
 * Copies the onset unchanged, then overlaps windowed periods of the recording, one pitch period
 * apart. The timing shares decide which grain is heard at each point, so grains repeat or are
 * skipped to fill the length, whatever the pitch. It needs at least one grain.
 */
import { RATE } from "../audio";
import type { Grain, Syllable } from "./syllable";

/** Puts the periods of a syllable at new distances, so that it lasts as long and moves in pitch as it should. */
export function render(syllable: Syllable, seconds: number, pitch: (part: number) => number): Float32Array {
  const { grains, onset } = syllable;
  const ends = timing(grains);
  const length = Math.round(seconds * RATE);
  const out = new Float32Array(onset.length + length + Math.round(RATE * 0.02));
  out.set(onset);
  let index = 0;
  for (let at = 0; at < length; at += RATE / pitch(at / length)) {
    // The index only moves forward and stops at the last grain, so rounding in the shares can't
    // run past the end.
    while (index < grains.length - 1 && ends[index]! < at / length) index++;
    const grain = grains[index]!;
    const share = grain.next?.share ?? 0;
    add(out, onset.length + at, grain, 1 - share);
    if (grain.next) add(out, onset.length + at, grain.next, share);
  }
  return out;
}

/** Where each period ends, 0 to 1: steady sounds give way, changing ones keep their time. */
function timing(grains: Grain[]): number[] {
  const lengths = grains.map((grain, i) => {
    const before = grains[Math.max(0, i - 2)]!;
    const after = grains[Math.min(grains.length - 1, i + 2)]!;
    const a = before.from.feature(before.index);
    const change = after.from
      .feature(after.index)
      .reduce((sum, level, band) => sum + Math.abs(level - a[band]!), 0);
    // A summed change of 30 between the grains two places either side doubles a period's weight.
    return (grain.from.period(grain.index) / RATE) * (1 + change / 30);
  });
  const total = lengths.reduce((a, b) => a + b);
  let sum = 0;
  return lengths.map((length) => {
    sum += length;
    return sum / total;
  });
}

function add(out: Float32Array, at: number, { from, index, gain, delay }: Grain, share: number): void {
  // The window spans two periods, 0 at its edges and 1 at the mark, so windows one period apart
  // add up to an even level.
  const half = from.period(index);
  const mark = from.marks[index]!;
  const middle = Math.round(at) + delay;
  for (let i = -half; i < half; i++) {
    const to = middle + i;
    if (to < 0 || to >= out.length) continue;
    out[to]! += (from.samples[mark + i] ?? 0) * share * gain * 0.5 * (1 + Math.cos((Math.PI * i) / half));
  }
}
