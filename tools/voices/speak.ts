import { takes } from "#art/voices/takes";
import { join, level, silence } from "./audio";
import { english } from "./english";
import { joined } from "./mandarin/joined";
import { phrase, WORD } from "./mandarin/phrase";
import type { Sound } from "./mandarin/reading";
import { syllable } from "./mandarin/syllable";
import { endsPhrase, type Part, parts, sounding, type Text } from "./speech";

/** Seconds for a syllable: a word is said more slowly than a sentence. */
const secondsFor = (syllables: number) => (syllables <= WORD ? 0.38 : 0.26);

/** Seconds of silence: after a sentence, at any other sign, and between languages or repetitions. */
const STOP = 0.42;
const BREATH = 0.26;
const LINK = 0.04;

/** A syllable in a rhyme is this much shorter than alone. */
const IN_RHYME = 0.62;

/** The model doesn't stop at a sign, so it is given one phrase at a time. */
function phrasesOf(part: Part): Part[] {
  if ("english" in part) return part.english.split(/(?<=[.?!]) /).map((english) => ({ english }));
  const phrases: Sound[][] = [[]];
  for (const sound of part.chinese) {
    phrases.at(-1)!.push(sound);
    if (sound.pause) phrases.push([]);
  }
  return phrases.flatMap((chinese) => (chinese.length > 0 ? { chinese } : []));
}

function pauseAfter(part: Part): number {
  if (!endsPhrase(part)) return LINK;
  return /[.?!]$/.test(sounding([part])) ? STOP : BREATH;
}

/** What a rhyme says over and over: "xī guā" of "xī guā xī guā". */
function refrainOf(sounds: Sound[]): Sound[] {
  const length = sounds.findIndex((_, i) =>
    sounds.every(({ spelling }, k) => spelling === sounds[k % (i + 1)]!.spelling),
  );
  const refrain = sounds.slice(-length - 1);
  return sounds.length % refrain.length === 0 && refrain[0]!.tone !== 5 ? refrain : sounds;
}

/** One voice, whole. Its take is that of its name, else of how it sounds. */
export async function speak(name: string, text: Text): Promise<Float32Array> {
  const all = parts(text);
  const sounds = sounding(all);
  const syllables = sounds.replaceAll(" |", "").split(" ").length;
  const take = takes[name] ?? takes[sounds] ?? {};
  const pace = take.pace ?? 1;

  async function chinese(sounds: Sound[]): Promise<Float32Array> {
    if (take.joined) return joined(sounds, take);
    const refrain = typeof text === "string" ? sounds : refrainOf(sounds);
    const times = sounds.length / refrain.length;
    const isAlone = refrain.length === 1 && (times > 1 || syllables === 1);
    const once = isAlone
      ? syllable(refrain[0]!, times > 1 ? pace * IN_RHYME : 1)
      : await phrase(refrain, pace * secondsFor(syllables), take);
    return join(Array.from({ length: times }, () => [level(once), silence(LINK)]).flat());
  }

  const said: Float32Array[] = [];
  for (const part of all.flatMap(phrasesOf)) {
    const samples = "english" in part ? await english(part.english, take) : await chinese(part.chinese);
    said.push(level(samples), silence(pauseAfter(part)));
  }
  return join([level(join(said)), silence(take.rest ?? 0)]);
}
