import { readFileSync, statSync } from "node:fs";
import { fileOf } from "#art/voices/files";
import { decode, loudness, RATE } from "./audio";
import { Recording } from "./mandarin/Recording";

// Measures the recorded voices, all or every n-th, and names those that fall outside the limits.

const every = Number(process.argv[2] ?? 1);
const recorded: Record<string, string> = JSON.parse(readFileSync("art/voices/recorded.json", "utf8"));
const names = Object.keys(recorded).filter((_, i) => i % every === 0);

const decibels = (value: number) => 20 * Math.log10(value);

const voices = names.map((name) => {
  const file = `resource/assets/allSound/${fileOf(name)}.mp3`;
  const samples = decode(file);
  const seconds = samples.length / RATE;
  return {
    name,
    file,
    seconds,
    kilobytes: statSync(file).size / 1024 / Math.max(1, seconds),
    loudness: decibels(loudness(samples)),
    peak: decibels(samples.reduce((top, value) => Math.max(top, Math.abs(value)), 0)),
  };
});

/** How a voice moves, in semitones: its middle and its end against its beginning, and its mean pitch in Hz. */
function melody(file: string): { rise: number; hertz: number } {
  const sound = new Recording(file, "4");
  const pitch = sound.marks.slice(2, -2).map((_, i) => RATE / sound.period(i + 2));
  const mean = (from: number, to: number) => {
    const part = pitch.slice(Math.floor(from * pitch.length), Math.ceil(to * pitch.length));
    return part.reduce((a, b) => a + b) / part.length;
  };
  return { rise: 12 * Math.log2(mean(0.8, 0.95) / mean(0.15, 0.35)), hertz: mean(0, 1) };
}

const right: Record<string, (voice: { rise: number; hertz: number }) => boolean> = {
  "1": ({ rise, hertz }) => Math.abs(rise) < 1.5 && hertz > 280,
  "2": ({ rise }) => rise > 1.5,
  "3": ({ hertz }) => hertz < 240,
  "4": ({ rise }) => rise < -3,
};

const limits: [string, (voice: (typeof voices)[number]) => boolean][] = [
  ["over 12 KB a second", ({ kilobytes }) => kilobytes > 12],
  ["peak over -1 dB", ({ peak }) => peak > -1],
  ["loudness off by 2 dB", (voice) => Math.abs(voice.loudness + 18.4) > 2],
  ["shorter than 0.25 s", ({ seconds }) => seconds < 0.25],
  [
    "tone unclear",
    ({ name, file }) =>
      /^[a-z]+[1-4]$/.test(recorded[name]!) && !right[recorded[name]!.at(-1)!]!(melody(file)),
  ],
];

const middle = (list: number[]) => list.sort((a, b) => a - b)[list.length >> 1]!.toFixed(1);
console.log(
  `${voices.length} voices: ${middle(voices.map((v) => v.seconds))} s, ${middle(voices.map((v) => v.loudness))} dB in the middle`,
);
for (const [fault, broken] of limits) {
  const found = voices.filter(broken).map(({ name }) => name);
  console.log(`${fault}: ${found.length}${found.length ? ` (${found.slice(0, 40).join(", ")})` : ""}`);
}
