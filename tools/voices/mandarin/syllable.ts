import { existsSync } from "node:fs";
import { borrowed, type SyllableTake, syllableTakes } from "#art/voices/takes";
import { RATE } from "../audio";
import { SYLLABLES } from "../needs";
import { Recording, rms } from "./Recording";
import type { Sound } from "./reading";
import { spell } from "./spelling";
import { along, contour, laid } from "./tones";

/** Hz of his high level tone. */
export const HIGH = 170;

/** Seconds that the voice lasts, by tone. */
const lengths = [0, 0.42, 0.44, 0.52, 0.36, 0.26];

/** His first two tones have a clear voice to the end, so they serve for the others too. */
const sources = [[], [1, 2, 4, 3], [2, 1, 4, 3], [2, 1, 3, 4], [1, 2, 4, 3], [5, 1, 2, 4, 3]];

/** The least seconds and level, where the vowel's is 1, by which a consonant is told from its neighbours. */
const plain: [initials: RegExp, seconds: number, level: number][] = [
  [/^[ptk]$/, 0.09, 0.14],
  [/^[fh]$/, 0.1, 0.12],
  [/^(ch?|q)$/, 0.11, 0.2],
  [/^(sh?|x)$/, 0.14, 0.2],
  [/^(zh?|j)$/, 0.04, 0.2],
];

/** He hardly curls his tongue: his zh, ch and sh are played so much lower, where a northerner has them. */
const CURLED = 0.85;

/** The level, where the vowel's is 1, at which his voice has ended. */
const FAINT = 0.12;

function fileOf(spelling: string, tone: number): string | undefined {
  const file = `${SYLLABLES}/${spell(spelling)!.zhuyin}${["", "", "2", "3", "4", "1"][tone]}/3.ogg`;
  return existsSync(file) ? file : undefined;
}

/** The recording named "ma3", or of "ma" the one that serves a tone best. */
function recording(name: string, tone: number): Recording {
  const [, spelling = "", own] = /^(\D+)(\d)?$/.exec(name)!;
  const file = (own ? [Number(own)] : sources[tone]!).map((one) => fileOf(spelling, one)).find(Boolean);
  if (!file) throw new Error(`Nobody recorded "${name}": say in art/voices/takes.ts what it borrows from.`);
  return new Recording(file);
}

const resampled = (samples: Float32Array, speed: number) =>
  Float32Array.from({ length: (samples.length - 1) / speed }, (_, i) => {
    const [at, part] = [Math.floor(i * speed), (i * speed) % 1];
    return samples[at]! * (1 - part) + samples[at + 1]! * part;
  });

/** What comes before the voice, as long and as loud as it must be. */
function consonant(initial: string, from: Recording): Float32Array {
  const [, seconds = 0, level = 0] = plain.find(([initials]) => initials.test(initial)) ?? [];
  const own = /^[zcs]h$/.test(initial) ? resampled(from.consonant, CURLED) : from.consonant;
  if (!level) return own;
  // Breath sounds the same backwards, so a short one goes back and forth in its middle.
  const [head, body] = [own.subarray(0, own.length * 0.7), own.slice(own.length * 0.3, own.length * 0.7)];
  const turns = Math.min(2, Math.round((seconds * RATE - own.length) / (2 * body.length)));
  const more = Array.from({ length: turns }, () => [...body.toReversed(), ...body]).flat();
  const whole = Float32Array.from([...head, ...more, ...own.subarray(head.length)]);
  const gain = Math.min(3, Math.max(1, level / rms(whole)));
  return whole.map((value, i) => value * (1 + (gain - 1) * Math.min(1, (whole.length - i) / (0.01 * RATE))));
}

interface Period {
  from: Recording;
  index: number;
}

const periods = (from: Recording, start: number, end = from.marks.length): Period[] =>
  from.marks.map((_, index) => ({ from, index })).slice(start, end);

const loudness = ({ from, index }: Period) => rms(from.period(index)) / from.top;

/** Where each period ends. The way into the vowel keeps its speed, and a faint end gets less time than the vowel. */
function timing(voice: Period[]): number[] {
  let sum = 0;
  return voice.map((period, i) => {
    sum += period.from.period(period.index).length * (i < 5 ? 0.6 : 0.5 + 0.6 * loudness(period));
    return sum;
  });
}

/** Lays the periods at new distances behind the consonant, so that the voice has this length and this tone. */
function render(
  onset: Float32Array,
  voice: Period[],
  length: number,
  tone: number,
  hum: number,
): Float32Array {
  const ends = timing(voice);
  const melody = laid(contour(tone, true), hum, 0.92);
  const out = new Float32Array(Math.ceil(onset.length + length + RATE / 50));
  out.set(onset);
  for (let at = 0; at < length; ) {
    const part = at / length;
    const step = RATE / (HIGH * 2 ** (along(melody, part) / 12));
    const period = voice[ends.findIndex((end) => end > part * ends.at(-1)!)]!;
    const { from, index } = period;
    const half = Math.round(Math.min(from.period(index).length, 1.25 * step));
    // Evened out, so that the end of the tone is heard; then it dies away.
    const fade = Math.min(1, (1 - part) / (tone === 4 ? 0.45 : 0.15));
    const gain = fade / from.top / Math.max(FAINT, loudness(period)) ** Math.min(0.5, part * 1.5);
    const middle = Math.round(onset.length + at);
    for (let i = at === 0 ? 0 : Math.max(-half, -middle); i < half; i++) {
      const sample = from.samples[from.marks[index]! + i] ?? 0;
      out[middle + i]! += (sample * gain * (1 + Math.cos((Math.PI * i) / half))) / 2;
    }
    at += step;
  }
  return out;
}

/** A syllable by itself, from the man's recordings. */
export function syllable(
  { spelling, tone }: Sound,
  pace = 1,
  take: SyllableTake | undefined = syllableTakes[spelling + tone],
): Float32Array {
  const { initial } = spell(spelling)!;
  const hums = /[mnlr]/.test(initial);
  const { rhyme = spelling, start = rhyme } = { ...borrowed[spelling], ...take };
  const tail = recording(rhyme, tone);
  const head = start === rhyme ? tail : start ? recording(start, tone) : undefined;
  const onset = head ? consonant(initial, head) : new Float32Array();
  const hum = hums && head && head !== tail ? periods(head, 0, head.release + 2) : [];
  // The first periods still tell of the consonant, so where there is none they go too.
  const voice = [...hum, ...periods(tail, head ? 0 : 3)];
  const heard = voice.slice(0, voice.findLastIndex((period) => loudness(period) > FAINT) + 1);
  return render(onset, heard, lengths[tone]! * pace * RATE, tone, hums ? 0.08 : 0);
}
