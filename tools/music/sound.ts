export const SAMPLE_RATE = 48000;

/** Bits a second of a recorded tune, in thousands. */
export const MUSIC_KBPS = 48;

export type Samples = Float32Array;

export const seconds = (time: number) => Math.round(time * SAMPLE_RATE);
const decibels = (level: number) => 10 ** (level / 20);

/** Loudness in LUFS as EBU R128 has it; what is shorter than a block counts as a whole one. */
export function loudness(samples: Samples): number {
  const block = seconds(0.4);
  const heard = weigh(samples);
  const powers: number[] = [];
  for (let from = 0; from === 0 || from + block <= heard.length; from += block / 4) {
    let sum = 0;
    for (const sample of heard.subarray(from, from + block)) sum += sample * sample;
    powers.push(sum / block);
  }
  const gated = powers.filter((power) => level(power) > -70);
  const threshold = level(mean(gated)) - 10;
  return level(mean(gated.filter((power) => level(power) > threshold)));
}

const level = (power: number) => -0.691 + 10 * Math.log10(power);
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The ear's weighting: two filters of ITU-R BS.1770 for 48 kHz, as b0 b1 b2 a1 a2. */
const WEIGHTING = [
  [1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585],
  [1, -2, 1, -1.99004745483398, 0.99007225036621],
] as const;

function weigh(samples: Samples): Samples {
  return WEIGHTING.reduce((signal, [b0, b1, b2, a1, a2]) => {
    const out = new Float32Array(signal.length);
    for (let i = 0; i < signal.length; i++) {
      const before = b1 * (signal[i - 1] ?? 0) + b2 * (signal[i - 2] ?? 0);
      out[i] = b0 * signal[i]! + before - a1 * (out[i - 1] ?? 0) - a2 * (out[i - 2] ?? 0);
    }
    return out;
  }, samples);
}

export function peak(samples: Samples): number {
  return samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
}

/** Brings a sound to a loudness, but never above the peak that an encoder can still hold without clipping. */
export function setLoudness(samples: Samples, target: number, ceiling = decibels(-2)): Samples {
  const gain = Math.min(decibels(target - loudness(samples)), ceiling / peak(samples));
  return samples.map((sample) => sample * gain);
}

export function mix(parts: Samples[]): Samples {
  const sum = new Float32Array(Math.max(...parts.map((part) => part.length)));
  for (const part of parts) {
    for (let i = 0; i < part.length; i++) sum[i]! += part[i]!;
  }
  return sum;
}

export function delay(samples: Samples, time: number): Samples {
  const later = new Float32Array(seconds(time) + samples.length);
  later.set(samples, seconds(time));
  return later;
}

/** Cuts the silence before a short sound and what rings on too softly to be heard. */
export function trim(samples: Samples): Samples {
  const quiet = peak(samples) * decibels(-36);
  const loud = (sample: number) => Math.abs(sample) > quiet;
  const start = Math.max(0, samples.findIndex(loud) - seconds(0.001));
  return fade(samples.slice(start, samples.findLastIndex(loud) + 1), 0.0005, 0.08);
}

export function fade(samples: Samples, rise: number, fall: number): Samples {
  const [a, b] = [seconds(rise), seconds(fall)];
  return samples.map((sample, i) => sample * Math.min(1, i / a, (samples.length - i) / b));
}

/** What a looped file carries beyond its loop, in seconds. */
export const LOOP_SURPLUS = 0.5;

/**
 * A loop of so many seconds: what rings on after its end sounds over its beginning, and the beginning follows once
 * more. So any stretch of that length joins without a seam, wherever a decoder lets the file begin.
 */
export function loop(samples: Samples, length: number): Samples {
  const period = seconds(length);
  const round = new Float32Array(period);
  for (let i = 0; i < samples.length; i++) round[i % period]! += samples[i]!;
  const whole = new Float32Array(period + seconds(LOOP_SURPLUS));
  whole.set(round);
  whole.set(round.subarray(0, whole.length - period), period);
  return fade(whole, 0.005, 0.005);
}
