import { existsSync } from "node:fs";
import type { Take } from "#art/voices/takes";
import { decode } from "./audio";
import { runtime } from "./model/runtime";
import { utter } from "./model/utter";
import { LETTERS } from "./needs";

const VOICE = "af_heart";

/** How much more slowly than her habit she says a sentence. A word alone she draws out by herself. */
const SLOW = 1.15;

const numbers = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

/** Letters and numbers are a speaker's recordings. */
function recording(text: string): string | undefined {
  const word = text.replace(/[,.!?]$/, "");
  const number = numbers.indexOf(word);
  const file = number < 0 ? `letters/${word.toLowerCase()}` : `digits/${number}`;
  return (number >= 0 || /^[a-z]$/i.test(word)) && existsSync(`${LETTERS}/${file}.g722`)
    ? `${LETTERS}/${file}.g722`
    : undefined;
}

/** The model has learnt one sign for a double sound, and no lengths. */
const signs: [RegExp, string][] = [
  [/aɪ/g, "I"],
  [/eɪ/g, "A"],
  [/oʊ/g, "O"],
  [/aʊ/g, "W"],
  [/ɔɪ/g, "Y"],
  [/dʒ/g, "ʤ"],
  [/tʃ/g, "ʧ"],
  [/ɜːɹ?/g, "ɜɹ"],
  [/ɚɹ?/g, "əɹ"],
  [/əl(?=z?( |$))/g, "ᵊl"],
  [/ɾ/g, "T"],
  [/ʔn̩/g, "tn"],
  [/o/g, "ɔ"],
  [/r/g, "ɹ"],
  [/ː/g, ""],
  // Without a stress, the first word of "I like" may be swallowed.
  [/^I /, "ˌI "],
];

async function phonemesOf(text: string): Promise<string> {
  const clauses = [...text.matchAll(/([^,.?!]+)(.?)/g)].map(async ([, words, sign]) => {
    const usual = (await runtime("phonemizer").phonemize(words!, "en-us")).join(" ");
    return signs.reduce((all, [from, to]) => all.replace(from, to), usual) + (sign || ".");
  });
  return (await Promise.all(clauses)).join(" ");
}

/** Speaks an English word or sentence. */
export async function english(text: string, take: Take = {}): Promise<Float32Array> {
  const file = recording(text);
  if (file) return decode(file);
  const phonemes = (await phonemesOf(text)).replace(...(take.swap ?? ["", ""]));
  const { pace = 1 } = take;
  return utter(
    phonemes.replace(/.$/, take.sign ?? "$&"),
    take.voice ?? VOICE,
    ({ starts, end, slow }) =>
      slow.fill(pace, starts[0]).fill(pace * (text.includes(" ") ? SLOW : 1), starts[0], end),
    take.care,
  );
}
