import { readFileSync, statSync } from "node:fs";
import { fileOf } from "#art/voices/files";
import { decode, loudness, RATE } from "./audio";
import { Recording } from "./mandarin/Recording";

// Measures the recorded voices, all or every n-th, and names those that fall outside the limits.

const every = Number(process.argv[2] ?? 1);
const recorded: Record<string, string> = JSON.parse(readFileSync("art/voices/recorded.json", "utf8"));
const names = Object.keys(recorded).filter((_, i) => i % every === 0);

const decibels = (value: number) => 20 * Math.log10(value);

/** The share of the energy that lies below 110 Hz, where she has no voice. */
function rumble(samples: Float32Array): number {
  const step = 20;
  const coarse = Array.from(
    { length: Math.floor(samples.length / step) },
    (_, i) => samples.subarray(i * step, (i + 1) * step).reduce((a, b) => a + b) / step,
  );
  let low = 0;
  for (let n = 1; n < (110 * samples.length) / RATE; n++) {
    const along = (wave: (angle: number) => number) =>
      coarse.reduce((sum, value, i) => sum + value * wave((2 * Math.PI * n * i) / coarse.length), 0);
    low += (2 * (along(Math.cos) ** 2 + along(Math.sin) ** 2)) / coarse.length ** 2;
  }
  return low / (samples.reduce((sum, value) => sum + value * value, 0) / samples.length);
}

/** A syllable alone: its rise in semitones, its mean pitch in Hz, and the seconds of sound before the voice sets in. */
function syllable(text: string, samples: Float32Array) {
  const sound = new Recording(samples, "4");
  const pitch = sound.marks.slice(2, -2).map((_, i) => RATE / sound.period(i + 2));
  const mean = (from: number, to: number) => {
    const part = pitch.slice(Math.floor(from * pitch.length), Math.ceil(to * pitch.length));
    return part.reduce((a, b) => a + b) / part.length;
  };
  return {
    text,
    rise: 12 * Math.log2(mean(0.8, 0.95) / mean(0.15, 0.35)),
    hertz: mean(0, 1),
    consonant: (sound.marks[0]! - sound.start) / RATE,
    rumble: rumble(samples),
  };
}

const voices = names.map((name) => {
  const file = `resource/assets/allSound/${fileOf(name)}.mp3`;
  const samples = decode(file);
  const seconds = samples.length / RATE;
  return {
    name,
    seconds,
    kilobytes: statSync(file).size / 1024 / Math.max(1, seconds),
    loudness: decibels(loudness(samples)),
    peak: decibels(samples.reduce((top, value) => Math.max(top, Math.abs(value)), 0)),
    syllable: /^[a-z]+[1-4]$/.test(recorded[name]!) ? syllable(recorded[name]!, samples) : undefined,
  };
});

type Voice = (typeof voices)[number];
type Syllable = ReturnType<typeof syllable>;

const right: Record<string, (syllable: Syllable) => boolean> = {
  "1": ({ rise, hertz }) => Math.abs(rise) < 1.5 && hertz > 280,
  "2": ({ rise }) => rise > 1.5,
  "3": ({ hertz }) => hertz < 240,
  "4": ({ rise }) => rise < -3,
};

/** The least seconds of breath or hiss by which an initial is told from b, d, g or none. */
const shortest = (text: string) =>
  /^[ptkhfqcsx]/.test(text) ? 0.03 : /^[zj]/.test(text) ? 0.015 : -Infinity;

const alone = (broken: (syllable: Syllable) => boolean) => (voice: Voice) =>
  voice.syllable !== undefined && broken(voice.syllable);

const limits: [string, (voice: Voice) => boolean][] = [
  ["over 12 KB a second", ({ kilobytes }) => kilobytes > 12],
  ["peak over -1 dB", ({ peak }) => peak > -1],
  ["loudness off by 2 dB", (voice) => Math.abs(voice.loudness + 18.4) > 2],
  ["shorter than 0.25 s", ({ seconds }) => seconds < 0.25],
  ["tone unclear", alone((one) => !right[one.text.at(-1)!]!(one))],
  ["no consonant", alone(({ text, consonant }) => consonant < shortest(text))],
  ["vowel late", alone(({ consonant }) => consonant > 0.25)],
  ["rumble", alone(({ rumble }) => rumble > 0.02)],
];

const middle = (list: number[]) => list.sort((a, b) => a - b)[list.length >> 1]!.toFixed(1);
console.log(
  `${voices.length} voices: ${middle(voices.map((v) => v.seconds))} s, ${middle(voices.map((v) => v.loudness))} dB in the middle`,
);
for (const [fault, broken] of limits) {
  const found = voices.filter(broken).map(({ name }) => name);
  console.log(`${fault}: ${found.length}${found.length ? ` (${found.slice(0, 40).join(", ")})` : ""}`);
}
