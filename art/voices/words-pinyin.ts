import { inTones, pyConfig, soundOf } from "#course/pinyin";
import { gaps as classGaps, classPinyin } from "#course/questions/classPinyin";
import { gaps, pinyinTests } from "#course/questions/pinyin";
import { entries, exampleOf } from "#course/tables/pinyinRows";

type Spoken = Record<string, string | { pinyin: string }>;

/** Lines for the two letters whose word is only a sound. */
const lines: Record<string, string> = {
  a: "zhāng dà zuǐ ba",
  o: "gōng jī dǎ míng",
};

/** The letters and syllables of the course, their tones, and a line that ties each to its word. */
function letters(): Spoken {
  const spoken: Spoken = {};
  for (const entry of entries) {
    const { qp } = exampleOf(entry);
    const tones = inTones(soundOf(entry));
    const letter = tones[0]!;
    spoken[`sound_${entry}`] = { pinyin: letter };
    pyConfig.getTone(entry).forEach((_, i) => {
      if (i > 0) spoken[`sound_${entry}${i + 1}`] = { pinyin: tones[i]! };
    });
    spoken[`sound_${entry}_desc`] = {
      pinyin: `${lines[entry] ?? `${qp} ${qp}`}, ${letter} ${letter} ${letter}`,
    };
  }
  return spoken;
}

/** The point-and-read chart; whole syllables have their voices above. */
function chart(): Spoken {
  const syllables = Object.entries(pyConfig.pinduConfig).flatMap(([initial, endings]) =>
    endings.map((parts) => initial + parts.join("")),
  );
  return Object.fromEntries(
    syllables
      .filter((syllable) => !pyConfig.WholeSyllable.includes(syllable))
      .flatMap((syllable) =>
        inTones(syllable).map((pinyin, i) => [`${syllable === "ba" ? "baa" : syllable}${i + 1}`, { pinyin }]),
      ),
  );
}

/** Options of the tests that are written in pinyin. A form like "ī" is said as a syllable, "yī". */
function options(): Spoken {
  const sounds = new Map(
    [...pyConfig.Vowel, ...pyConfig.WholeSyllable].flatMap((key) =>
      pyConfig.getTone(key).map((form, i) => [form, inTones(soundOf(key))[i]!] as const),
    ),
  );
  const written = [...Object.values(pinyinTests).flat(), ...classPinyin]
    .filter(({ type }) => type === 1 || type === 2)
    .flatMap(({ choose }) => choose.map(String));
  return Object.fromEntries(written.map((option) => [option, { pinyin: sounds.get(option) ?? option }]));
}

const questions = Object.fromEntries(
  classPinyin.filter(({ type }) => type === 5).map(({ question }) => [question!, `${question}？`]),
);

export const spoken: Spoken = { ...letters(), ...chart(), ...options(), ...questions };

/** The words of the course and its tests, read as the child reads them. */
export const readings: Record<string, string> = Object.fromEntries(
  [
    ...entries.map((entry) => Object.values(exampleOf(entry)).join(" ")),
    ...Object.values(gaps).flat(),
    ...classGaps,
  ].map((row) => {
    const at = row.lastIndexOf(" ");
    return [row.slice(at + 1), row.slice(0, at).replace(/[[\]]/g, "")];
  }),
);
