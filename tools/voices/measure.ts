import { readFileSync, statSync } from "node:fs";
import { fileOf } from "#art/voices/files";
import { takes } from "#art/voices/takes";
import { BLOCK, decode, levels, loudness, RATE } from "./audio";
import { hasTones } from "./mandarin/hasTones";
import { HIGH as HERS, WORD } from "./mandarin/phrase";
import { HIGH as HIS } from "./mandarin/syllable";
import { pitchOf, STEP } from "./pitch";

// Measures the recorded voices, all or every n-th, and names those that fall outside the limits.

const every = Number(process.argv[2] ?? 1);
const recorded: Record<string, string> = JSON.parse(readFileSync("art/voices/recorded.json", "utf8"));
const names = Object.keys(recorded).filter((_, i) => i % every === 0);

const decibels = (value: number) => 20 * Math.log10(value);

/** A Chinese syllable or word: whether its tones are right, and the seconds of sound before the voice sets in. */
function word(name: string, samples: Float32Array) {
  const said = recorded[name]!;
  if (!new RegExp(`^([a-z]+\\d ?){1,${WORD}}[.?!]?$`).test(said)) return undefined;
  const tones = said.match(/\d/g)!.map(Number);
  const isAlone = tones.length === 1;
  const take = takes[name];
  const high = isAlone || take?.joined ? HIS : HERS;
  const pitch = pitchOf(samples, high * 0.47, high * 1.35);
  const consonant = (pitch.findIndex(Boolean) * STEP) / RATE;
  return { said, isAlone, inTune: hasTones(pitch, high, tones, isAlone && !take?.goesOn), consonant };
}

/** The seconds of each stretch of sound between silences of a fifth of a second. */
function stretches(samples: Float32Array): number[] {
  const all = levels(samples);
  const heard = all.map((level) => (level > Math.max(...all) / 60 ? "#" : " ")).join("");
  return heard
    .trim()
    .split(/ {10,}/)
    .map(({ length }) => (length * BLOCK) / RATE);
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
    stretches: stretches(samples),
    word: word(name, samples),
  };
});

type Voice = (typeof voices)[number];

/** The least seconds of breath or hiss by which an initial is told from b, d, g or none. */
const shortest = (said: string) => (/^[ptkhfqcsx]/.test(said) ? 0.04 : /^[zj]/.test(said) ? 0.02 : 0);

const limits: [string, (voice: Voice) => boolean | undefined][] = [
  ["over 12 KB a second", ({ kilobytes }) => kilobytes > 12],
  ["peak over -1 dB", ({ peak }) => peak > -1],
  ["loudness off by 2 dB", (voice) => Math.abs(voice.loudness + 18.4) > 2],
  ["shorter than 0.25 s", ({ seconds }) => seconds < 0.25],
  ["stray sound", ({ stretches, word }) => Math.min(...stretches) < 0.12 || (word && stretches.length > 1)],
  ["tone unclear", ({ word }) => word && !word.inTune],
  ["no consonant", ({ word }) => word?.isAlone && word.consonant < shortest(word.said)],
  ["vowel late", ({ word }) => word && word.consonant > 0.32],
];

const middle = (list: number[]) => list.sort((a, b) => a - b)[list.length >> 1]!.toFixed(1);
console.log(
  `${voices.length} voices: ${middle(voices.map((v) => v.seconds))} s, ${middle(voices.map((v) => v.loudness))} dB in the middle`,
);
console.log(`tones measured in ${voices.filter(({ word }) => word).length} syllables and words`);
for (const [fault, broken] of limits) {
  const found = voices.filter(broken).map(({ name }) => name);
  console.log(`${fault}: ${found.length}${found.length ? ` (${found.slice(0, 40).join(", ")})` : ""}`);
  if (found.length > 0) process.exitCode = 1;
}
