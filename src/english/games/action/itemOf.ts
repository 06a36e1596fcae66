import type { WordItem } from "#course/records";

/** A word with the picture and the voice of its name. */
export const itemOf = (word: string): WordItem => ({
  id: word,
  img: `${word}_png`,
  sound: `${word}_mp3`,
  type: 0,
});
