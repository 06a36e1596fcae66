import { RATE } from "../audio";

/** Pitch of the speaker's tones in Hz; 5 is the light one. */
const range: Record<string, [number, number]> = {
  "1": [320, 470],
  "2": [280, 430],
  "3": [150, 330],
  "4": [170, 420],
  "5": [220, 460],
};

/** One recorded syllable with a mark at every pitch period of its voiced part. */
export class Recording {
  /** Where sound begins. */
  readonly start: number;
  readonly marks: number[] = [];
  private readonly features: (number[] | undefined)[] = [];

  constructor(
    readonly samples: Float32Array,
    readonly tone: string,
  ) {
    const peak = this.samples.reduce((top, value) => Math.max(top, Math.abs(value)), 0);
    this.start = Math.max(
      0,
      this.samples.findIndex((value) => Math.abs(value) > peak * 0.008) - Math.round(RATE * 0.004),
    );
    this.markPeriods();
  }

  /** Length of the period that begins at a mark. */
  period(index: number): number {
    const i = Math.min(Math.max(index, 0), this.marks.length - 2);
    return this.marks[i + 1]! - this.marks[i]!;
  }

  loudness(index: number): number {
    const half = this.period(index);
    const middle = this.marks[index]!;
    let sum = 0;
    for (let i = middle - half; i < middle + half; i++) sum += (this.samples[i] ?? 0) ** 2;
    return Math.sqrt(sum / (2 * half));
  }

  /** The colour of the sound at a mark: levels in bands, in dB about their mean, whatever the pitch. */
  feature(index: number): number[] {
    this.features[index] ??= this.measure(index);
    return this.features[index];
  }

  private measure(index: number): number[] {
    const half = Math.round(this.period(index) * 1.5);
    const middle = this.marks[index]!;
    const f0 = RATE / this.period(index);
    const harmonics: [number, number][] = [];
    for (let n = 1; n * f0 < 5000; n++) {
      let re = 0;
      let im = 0;
      for (let i = -half; i < half; i++) {
        const sample = (this.samples[middle + i] ?? 0) * (1 + Math.cos((Math.PI * i) / half));
        re += sample * Math.cos((2 * Math.PI * n * f0 * i) / RATE);
        im += sample * Math.sin((2 * Math.PI * n * f0 * i) / RATE);
      }
      harmonics.push([n * f0, 10 * Math.log10((re * re + im * im) / half ** 2 + 1e-9)]);
    }
    const bands = [250, 450, 650, 850, 1100, 1400, 1700, 2000, 2400, 2800, 3300, 4000].map((f) => {
      const above = harmonics.findIndex(([hz]) => hz >= f);
      if (above <= 0) return harmonics[0]![1];
      const [[f1, l1], [f2, l2]] = [harmonics[above - 1]!, harmonics[above]!];
      return l1 + ((l2 - l1) * (f - f1)) / (f2 - f1);
    });
    const mean = bands.reduce((a, b) => a + b) / bands.length;
    return bands.map((level) => level - mean);
  }

  private markPeriods(): void {
    const [low, high] = range[this.tone]!;
    const shortest = Math.floor(RATE / high);
    const longest = Math.ceil(RATE / low);
    const step = Math.round(RATE * 0.005);
    const frames: { at: number; lag: number; likeness: number; level: number }[] = [];
    for (let at = this.start; at + 3 * longest < this.samples.length; at += step) {
      // The whistle of a q or an x repeats itself too, and may be louder than the voice, but lies far above it.
      const hiss = this.likeness(at, at + 2, longest * 1.5, 1) < 0.6;
      let best = { at, lag: longest, likeness: 0, level: hiss ? 0 : this.energy(at, 2 * longest) };
      for (let lag = shortest; lag <= longest; lag++) {
        const likeness = this.likeness(at, at + lag, longest * 1.5, 4) - (lag / longest) * 0.04;
        if (likeness > best.likeness) best = { ...best, lag, likeness };
      }
      frames.push(best);
    }
    const top = Math.max(...frames.map((frame) => frame.level));
    // A consonant's release disturbs the periods for a moment without ending the voice.
    const voiced = frames.map((frame) => frame.likeness > 0.6 && frame.level > top * 0.002);
    const loudest = frames.findIndex((frame) => frame.level === top);
    let first = loudest;
    for (let i = loudest; i >= 0 && i > first - 6; i--) if (voiced[i]) first = i;
    let last = loudest;
    while (last + 1 < frames.length && voiced[last + 1]) last++;
    for (let i = first + 1; i <= last; i++) if (!voiced[i]) frames[i]!.lag = frames[i - 1]!.lag;
    const lagAt = (at: number) =>
      frames[Math.min(last, Math.max(first, Math.round((at - frames[0]!.at) / step)))]!.lag;
    const begin = frames[first]!.at;
    const anchor = this.peak(frames[loudest]!.at, lagAt(frames[loudest]!.at));
    this.marks.push(anchor);
    for (let at = anchor; ; ) {
      at = this.next(at, -lagAt(at));
      if (at < begin) break;
      this.marks.unshift(at);
    }
    for (let at = anchor; ; ) {
      at = this.next(at, lagAt(at));
      if (at + longest > this.samples.length) break;
      this.marks.push(at);
    }
  }

  private energy(at: number, length: number): number {
    let sum = 0;
    for (let i = at; i < at + length; i++) sum += (this.samples[i] ?? 0) ** 2;
    return sum;
  }

  private likeness(a: number, b: number, length: number, step = 2): number {
    let both = 0;
    let one = 1e-9;
    let other = 1e-9;
    for (let i = 0; i < length; i += step) {
      const x = this.samples[a + i] ?? 0;
      const y = this.samples[b + i] ?? 0;
      both += x * y;
      one += x * x;
      other += y * y;
    }
    return both / Math.sqrt(one * other);
  }

  private peak(from: number, length: number): number {
    let best = from;
    for (let i = from; i < from + length; i++) if (this.samples[i]! > this.samples[best]!) best = i;
    return best;
  }

  /** The mark one period on (or back): where the wave looks most as it does here. */
  private next(at: number, lag: number): number {
    let best = at + lag;
    let most = -1;
    const slack = Math.round(Math.abs(lag) * 0.12);
    for (let to = at + lag - slack; to <= at + lag + slack; to++) {
      const half = Math.abs(lag);
      const likeness = this.likeness(at - half, to - half, 2 * half);
      if (likeness > most) {
        most = likeness;
        best = to;
      }
    }
    return best;
  }
}
