import { decode, RATE } from "../audio";
import { likeness, muffled, pitchOf, STEP } from "../pitch";

/** He spoke close to the microphone: the boom goes, and what tells sounds apart is lifted. */
const CLEARER = "gain -9 highpass 90 highpass 90 bass -4 250 treble 2 2000".split(" ");

/** Samples between two beats of a creak. */
const FASTEST = RATE / 200;
const SLOWEST = RATE / 50;

export const rms = (samples: Float32Array) => Math.hypot(...samples) / Math.sqrt(samples.length || 1);

/** One recorded syllable, with a mark at every period of its voice. */
export class Recording {
  readonly samples: Float32Array;
  readonly marks: number[];
  /** The level of its loudest period. */
  readonly top: number;

  constructor(file: string) {
    this.samples = decode(file, CLEARER);
    this.marks = markPeriods(this.samples);
    this.top = Math.max(...this.marks.map((_, i) => rms(this.period(i))));
  }

  /** The period that begins at a mark. */
  period(index: number): Float32Array {
    const i = Math.min(index, this.marks.length - 2);
    return this.samples.subarray(this.marks[i], this.marks[i + 1]);
  }

  /** What is heard before the voice, where the vowel's level is 1. */
  get consonant(): Float32Array {
    return this.samples.slice(0, this.marks[0]).map((value) => value / this.top);
  }

  /** The mark at which m, n, l or r gives way to the vowel: where the sound brightens most. */
  get release(): number {
    const bright = this.marks.map((_, i) =>
      Math.log(rms(this.period(i).map((x, k, all) => x - (all[k - 1] ?? x)))),
    );
    const rises = bright.slice(3, bright.length / 2).map((level, i) => level - bright[i]!);
    return rises.indexOf(Math.max(...rises)) + 2;
  }
}

/** Walks from the loudest moment to both ends of the voice, a period at a time. */
function markPeriods(samples: Float32Array): number[] {
  const wave = muffled(samples);
  const pitch = pitchOf(samples, 75, 260);
  const level = (at: number) =>
    rms(wave.subarray(Math.max(0, at - SLOWEST / 2), Math.max(0, at + SLOWEST / 2)));
  const loudest = wave.indexOf(Math.max(...wave));

  function next(at: number, way: 1 | -1): number | undefined {
    const hertz = pitch[Math.round(at / STEP) + way];
    // His low tones end in a creak, whose beats come as they please.
    const creaks = !hertz && level(at + (way * SLOWEST) / 2) > level(loudest) * (way > 0 ? 0.1 : 0.4);
    if (!hertz && !creaks) return undefined;
    const [least, most] = hertz ? [(0.88 * RATE) / hertz, (1.12 * RATE) / hertz] : [FASTEST, SLOWEST];
    const tried = Array.from({ length: most - least }, (_, i) => at + way * Math.round(least + i));
    const fits = tried.map((to) =>
      hertz
        ? likeness(wave, at, to, 2 * least)
        : (likeness(wave, at, to, FASTEST) * (wave[to] ?? 0)) / Math.abs(to - at) ** 0.5,
    );
    const best = tried[fits.indexOf(Math.max(...fits))]!;
    return best >= 0 && best < wave.length ? best : undefined;
  }

  const walk = (at: number | undefined, way: 1 | -1): number[] =>
    at === undefined ? [] : [at, ...walk(next(at, way), way)];
  return [...walk(loudest, -1).reverse(), ...walk(loudest, 1).slice(1)];
}
