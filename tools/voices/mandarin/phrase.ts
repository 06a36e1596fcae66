import type { Take } from "#art/voices/takes";
import { type Delivery, FRAMES, utter } from "../model/utter";
import type { Sound } from "./reading";
import { spell } from "./spelling";
import { along, contour, laid } from "./tones";

const VOICE = "zf_xiaoyi";

/** Hz of her high level tone: as she has it, and as it is given to her. The lower voice is the clearer. */
const OWN_HIGH = 330;
export const HIGH = 280;

/** Up to so many syllables are a word. */
export const WORD = 4;

/** Her own third tone starts high, so a word is given the school's tones, and a sentence this much of them. */
const IN_SENTENCE = 0.7;

const LIGHT = 5;

/** The signs of the tones. Without one, a light syllable at the end may be swallowed. */
const signOf = (tone: number, isLast: boolean) => "→↗↓↘"[tone - 1] ?? (isLast ? "↘" : "");

/** The frames of a syllable. */
interface Span {
  tone: number;
  start: number;
  vowel: number;
  end: number;
}

/** Slows the syllables to about so many seconds each. */
function pace({ slow }: Delivery, spans: Span[], seconds: number): void {
  const full = spans.filter(({ tone }) => tone !== LIGHT);
  const usual = full.reduce((sum, { start, end }) => sum + end - start, 0) / full.length;
  for (const { tone, start, vowel, end } of spans) {
    const length = end - start;
    // Short syllables gain more than long ones, but a light one stays short.
    const share = Math.min((length / (usual || length)) ** 0.6, tone === LIGHT ? 0.66 : 1.35);
    const stretch = (seconds * FRAMES * share) / length;
    // Vowels give way more than consonants do.
    const consonant = Math.max(1, 1 + (stretch - 1) * 0.45);
    const rest = (stretch * length - consonant * (vowel - start)) / (end - vowel);
    slow.fill(consonant, start, vowel).fill(Math.max(0.7, rest), vowel, end);
  }
}

/** Lays the tones over her own melody. They sink a little until the next breath. */
function intone({ pitch, end: voiceEnd }: Delivery, spans: Span[], high: number): void {
  const school = spans.length <= WORD ? 1 : IN_SENTENCE;
  const melody = spans.flatMap(({ tone, vowel, end }, i) => {
    const heights = contour(tone, i === spans.length - 1, spans[i - 1]?.tone);
    const sunk = heights.map((height) => height - Math.min(3, i * 0.4));
    return laid(sunk, vowel + (i > 0 ? (end - vowel) / 10 : 0), end - 1);
  });
  for (const [at, own] of pitch.entries()) {
    const isVoiced = own > 60 || (at >= spans[0]!.vowel && at <= voiceEnd);
    const given = 2 ** (along(melody, at) / 12);
    const height = own > 150 ? given ** school * (own / OWN_HIGH) ** (1 - school) : given;
    if (isVoiced) pitch[at] = high * height;
  }
}

/** Speaks Chinese from one breath to the next, with so many seconds for a syllable. */
export function phrase(sounds: Sound[], seconds: number, take: Take = {}): Promise<Float32Array> {
  const { swap = ["", ""], voice = VOICE, high = HIGH } = take;
  let phonemes = "";
  const places = sounds.map(({ spelling, tone, endsWord }, i) => {
    const isLast = i === sounds.length - 1;
    const [initial = "", final = ""] = spell(spelling)!.phonemes.map((part) => part.replace(...swap));
    const start = phonemes.length;
    phonemes += initial + final.replace("0", signOf(take.level ? 1 : tone, isLast));
    if (!isLast && (take.apart || endsWord)) phonemes += " ";
    return { tone, start, vowel: start + initial.length };
  });
  phonemes += take.sign ?? (sounds.at(-1)!.pause || ".");

  function direct(delivery: Delivery): void {
    const { starts, end } = delivery;
    const spans = places.map(({ tone, start, vowel }, i) => ({
      tone,
      start: starts[start]!,
      vowel: starts[vowel]! + (vowel > start ? 1 : 0),
      end: places[i + 1] ? starts[places[i + 1]!.start]! : Math.max(end, starts[vowel]! + 6),
    }));
    pace(delivery, spans, seconds);
    intone(delivery, spans, high);
  }
  return utter(phonemes, voice, direct, take.care);
}
