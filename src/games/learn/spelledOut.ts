import { pyConfig } from "#course/pinyin";

/**
 * A syllable made of an initial and an ending, which is a final or a medial and a final: plain and in its four
 * tones, and each tone as it is put together, "b-i-ān biān".
 */
export function spelledOut(initial: string, ending: readonly string[]) {
  const start = [initial, ...ending.slice(0, -1)];
  const tones = pyConfig.getTone(ending.at(-1)!);
  return {
    forms: [[initial, ...ending].join(""), ...tones.map((tone) => [...start, tone].join(""))],
    spelled: tones.map((tone) => `${[...start, tone].join("-")} ${[...start, tone].join("")}`),
  };
}
