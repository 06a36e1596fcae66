import { existsSync } from "node:fs";
import { decode, RATE } from "../audio";
import { consonant } from "./consonant";
import { Recording } from "./Recording";
import type { Zhuyin } from "./zhuyin";

/** One pitch period of the speaker's voice, perhaps on the way from one recording to another. */
export interface Grain {
  from: Recording;
  index: number;
  gain: number;
  /** Samples by which it comes late. */
  delay: number;
  next?: Grain & { share: number };
}

export interface Syllable {
  /** The unvoiced beginning. */
  onset: Float32Array;
  grains: Grain[];
}

const folder = "/usr/share/gcin-voice/ogg";

/**
 * The recordings break off in the middle of the vowel. What is missing comes from others of the same speaker: read on
 * from where the sound is most alike, "<" read backwards (yà backwards ends as ài does), "$" the hum at the end alone.
 */
const endings: [final: RegExp, recordings: string][] = [
  [/ㄞ$/, "<ㄧㄚ"],
  [/ㄟ$/, "<ㄧㄝ"],
  [/ㄠ$/, "<ㄨㄚ"],
  [/ㄡ$/, "<ㄨㄛ"],
  [/[ㄧㄩ]ㄢ$/, "<ㄋㄟ"],
  [/ㄢ$/, "<ㄋㄚ"],
  [/ㄧㄣ$/, "ㄧㄣ <ㄋㄧ"],
  [/ㄩㄣ$/, "ㄩ <ㄋㄧ"],
  [/ㄣ$/, "<ㄋㄜ"],
  [/ㄧㄥ$/, "ㄆㄧㄥ"],
  [/ㄨㄥ$/, "ㄨㄥ ㄆㄧㄥ$"],
  [/ㄥ$/, "ㄅㄥ ㄆㄧㄥ$"],
  [/ㄤ$/, "ㄤ ㄆㄧㄥ$"],
  [/ㄦ$/, "<ㄖㄜ"],
  [/ㄚ$/, "ㄚ"],
  [/ㄨㄛ$/, "ㄨㄛ"],
  [/ㄛ$/, "ㄛ"],
  [/ㄜ$/, "ㄜ"],
  [/ㄝ$/, "ㄧㄝ"],
  [/ㄧ$/, "ㄧ"],
  [/ㄨ$/, "ㄨ"],
  [/ㄩ$/, "ㄩ"],
];

/** Consonants are lifted a little, for the small speaker of a phone. */
const CLEAR = 1.8;

/** Tones whose recordings serve best for another tone: the nearer in pitch the better. */
const instead: Record<number, number[]> = {
  1: [1, 2, 4, 3],
  2: [2, 1, 4, 3],
  3: [3, 4, 2, 1],
  4: [4, 3, 2, 1],
  5: [5, 4, 1, 2, 3],
};

/** Breath on the microphone rumbles below her voice, and would be taken for it. */
const withoutRumble = "gain -3 sinc -a 60 -t 50 125".split(" ");

/** These recordings end before the vowel is under way. Another gives it, and the consonant is borrowed. */
const standIns: Record<string, string> = { ㄏㄡ: "ㄡ", ㄈㄟ: "ㄅㄟ", ㄈㄢ: "ㄅㄢ" };

/** Seconds of a consonant's burst, which is played as it is: taken for voice, it would be repeated. */
const BURST = 0.01;

/** Seconds in which a vowel still tells of the consonant before it. */
const GLIDE = 0.03;

const recordings = new Map<string, Recording | undefined>();

function recording(name: string, tone: number): Recording | undefined {
  const file = `${folder}/${standIns[name] ?? name}${["", "", "2", "3", "4", "1"][tone]}/5.ogg`;
  if (!recordings.has(file)) {
    recordings.set(
      file,
      existsSync(file) ? new Recording(decode(file, withoutRumble), String(tone)) : undefined,
    );
  }
  return recordings.get(file);
}

function nearest(name: string, tone: number): Recording | undefined {
  for (const other of instead[tone]!) {
    const found = recording(name, other);
    if (found) return found;
  }
  return undefined;
}

/** The periods of a recording without its cut end. */
function grains(from: Recording): Grain[] {
  const end = from.samples.length - RATE * (from.tone === "3" ? 0.045 : 0.03);
  return from.marks.flatMap((mark, index) =>
    mark < end || index < 8 ? [{ from, index, gain: 1, delay: 0 }] : [],
  );
}

function unlike(a: Grain, b: Grain): number {
  const other = b.from.feature(b.index);
  const sum = a.from.feature(a.index).reduce((total, level, band) => total + (level - other[band]!) ** 2, 0);
  return Math.sqrt(sum / other.length);
}

/** The delay that brings a period in step with another; out of step, they would silence each other. */
function inStep(a: Grain, b: Grain): number {
  const half = Math.min(a.from.period(a.index), b.from.period(b.index)) >> 1;
  const sample = ({ from, index }: Grain, i: number) => from.samples[from.marks[index]! + i] ?? 0;
  const around = Array.from({ length: 2 * half }, (_, i) => i - half);
  const fits = around.map((delay) => around.reduce((sum, i) => sum + sample(a, i) * sample(b, i - delay), 0));
  return a.delay + around[fits.indexOf(Math.max(...fits))]!;
}

/** Leads from the end of one run of periods into the other where they are most alike. */
function join(path: Grain[], run: Grain[], hum: boolean): Grain[] {
  const overlap = Math.min(hum ? 12 : 8, path.length - 1);
  const last = path[path.length - Math.ceil(overlap / 2)]!;
  const candidates = hum ? [0] : run.slice(0, Math.ceil(run.length * 0.85)).map((_, i) => i);
  const start = candidates.reduce(
    (best, i) => (unlike(last, run[i]!) < unlike(last, run[best]!) ? i : best),
    0,
  );
  const rest = run.slice(start);
  const level = hum ? 0.6 : 1;
  const gain = (level * last.gain * last.from.loudness(last.index)) / rest[0]!.from.loudness(rest[0]!.index);
  const delay = inStep(last, rest[overlap >> 1] ?? rest[0]!);
  const joined = path.map((grain, i) => {
    const step = i - (path.length - overlap);
    const next = rest[step];
    return step < 0 || !next
      ? grain
      : { ...grain, next: { ...next, gain, delay, share: (step + 1) / (overlap + 1) } };
  });
  return [...joined, ...rest.slice(overlap).map((grain) => ({ ...grain, gain, delay }))];
}

/** Where m, n, l or r gives way to the vowel: where the sound changes most. */
function release(path: Grain[]): number {
  const changes = path.slice(0, -8).map((grain, i) => unlike(grain, path[i + 8]!));
  return changes.indexOf(Math.max(...changes)) + 4;
}

/** The beginning of a syllable; one that nobody recorded has the consonant of another, up to the vowel. */
function beginning(
  initial: string,
  final: string,
  tone: number,
): { head: Recording; onset: Float32Array; path: Grain[]; own: boolean } {
  const recorded = nearest(initial + final, tone);
  const vowels = [/^ㄩ/.test(final) ? "ㄧ" : final[0]!, "ㄜ", "ㄚ", "ㄞ", ""];
  const head = recorded ?? vowels.flatMap((vowel) => nearest(initial + vowel, tone) ?? [])[0]!;
  const sung = /[ㄇㄋㄌㄖ]/.test(initial);
  const voice = initial && !sung ? head.start + BURST * RATE : 0;
  const path = grains(head).filter(({ index }) => head.marks[index]! >= voice);
  const vowel = sung ? release(path) : 0;
  // The speaker lingers on these consonants.
  const from = Math.max(0, vowel - Math.round((0.05 * RATE) / head.period(0)));
  const to = recorded ? path.length : vowel + Math.round(((sung ? 0.01 : GLIDE) * RATE) / head.period(0));
  const onset = head.samples.slice(head.start, head.marks[path[0]!.index]! + 1);
  return { head, onset, path: path.slice(from, to), own: recorded !== undefined };
}

/** Finals that nobody recorded alone. */
const composed: Record<string, string> = { ㄟ: "<ㄧㄝ", ㄥ: "ㄅㄥ", ㄩㄣ: "ㄩ", ㄧㄛ: "ㄧ ㄛ" };

/** The sound of a syllable at an even loudness of about 1. */
export function syllable({ initial, final, bare }: Zhuyin, tone: number): Syllable {
  const parts = (endings.find(([pattern]) => pattern.test(final))?.[1] ?? "").split(" ").filter(Boolean);
  let { head, onset, path, own } = beginning(initial, final, tone);
  if (bare) path = path.slice(Math.round((GLIDE * RATE) / head.period(0)));
  if (!own) parts.unshift(...(composed[final] ?? final).split(" "));
  for (const part of parts) {
    const hum = part.endsWith("$");
    const from = nearest(part.replace(/[<$]/g, ""), tone === 4 && part !== final ? 3 : tone)!;
    let run = grains(from);
    if (part.startsWith("<")) run = run.reverse().slice(0, Math.round(run.length * 0.8));
    if (hum) {
      run = run.slice(-Math.round((0.06 * RATE) / from.period(run.length - 1)));
      run.push(...run.toReversed());
    }
    path = join(path, run, hum);
  }
  const loudest = (list: Grain[]) =>
    Math.max(...list.map(({ from, index, gain }) => gain * from.loudness(index)));
  const [top, first] = [loudest(path), loudest(path.filter(({ from }) => from === head))];
  const even = ({ from, index, gain, delay }: Grain): Grain => {
    const loudness = Math.max((gain * from.loudness(index)) / top, 0.05);
    return { from, index, delay, gain: gain / top / Math.sqrt(loudness) };
  };
  onset = onset.map((value) => (CLEAR * value) / Math.sqrt(first * top));
  return {
    onset: bare ? new Float32Array() : consonant(initial + final, onset, (name) => nearest(name, 1)!),
    grains: path.map((grain) => ({
      ...even(grain),
      next: grain.next && { ...even(grain.next), share: grain.next.share },
    })),
  };
}
