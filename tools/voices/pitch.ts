import { RATE } from "./audio";

/** Samples from one estimate of the pitch to the next. */
export const STEP = RATE / 200;

/** How alike a wave is at two places, from -1 to 1. */
export function likeness(samples: Float32Array, a: number, b: number, length: number): number {
  let both = 0;
  let one = 1e-9;
  let other = 1e-9;
  for (let i = -length >> 1; i < length >> 1; i += 2) {
    const x = samples[a + i] ?? 0;
    const y = samples[b + i] ?? 0;
    both += x * y;
    one += x * x;
    other += y * y;
  }
  return both / Math.sqrt(one * other);
}

/** A wave without what lies above about 1 kHz, where a hiss may repeat itself too. */
export function muffled(samples: Float32Array): Float32Array {
  const smooth = (wave: Float32Array) =>
    wave.map((_, i) => wave.subarray(Math.max(0, i - 5), i + 6).reduce((a, b) => a + b) / 11);
  return smooth(smooth(samples));
}

/** The pitch in Hz at every step, 0 where there is no voice: the likeliest way that doesn't jump about. */
export function pitchOf(samples: Float32Array, lowest: number, highest: number): number[] {
  const wave = muffled(samples);
  const [shortest, longest] = [Math.floor(RATE / highest), Math.ceil(RATE / lowest)];
  const places = Array.from({ length: Math.ceil(wave.length / STEP) }, (_, i) => i * STEP);
  const levels = places.map((at) => Math.hypot(...wave.subarray(Math.max(0, at - STEP), at + STEP)));
  const faint = Math.max(...levels) / 25;

  type Way = { lag: number; worth: number; before?: Way };
  let ways: Way[] = [{ lag: 0, worth: 0 }];
  for (const [i, at] of places.entries()) {
    const guesses = [{ lag: 0, worth: 0.5 }];
    const alike: number[] = [];
    for (let lag = shortest; lag <= longest && levels[i]! > faint; lag++) {
      alike[lag] = likeness(wave, at - (lag >> 1), at - (lag >> 1) + lag, longest);
      const top = alike[lag - 1]!;
      // Two periods are as alike as one, so the shorter is preferred.
      if (top > alike[lag - 2]! && top >= alike[lag]!)
        guesses.push({ lag: lag - 1, worth: top - 0.08 * Math.log2(lag / shortest) });
    }
    ways = guesses.map(({ lag, worth }) => {
      const leap = (from: number) =>
        from && lag ? 2 * Math.abs(Math.log2(lag / from)) : from === lag ? 0 : 1;
      const value = (way: Way) => way.worth - leap(way.lag);
      const before = ways.reduce((a, b) => (value(b) > value(a) ? b : a));
      return { lag, worth: worth + value(before), before };
    });
  }
  const pitch: number[] = [];
  for (let way = ways.reduce((a, b) => (b.worth > a.worth ? b : a)); way.before; way = way.before)
    pitch.push(way.lag && RATE / way.lag);
  return pitch.reverse();
}
