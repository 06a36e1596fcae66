import { captions } from "#english/captions";
import { allLines } from "#english/sentences";

/** The words of the English topics, and what they mean. */
const names = Object.entries(captions).flat();

export const spoken: Record<string, string> = {
  ...Object.fromEntries(names.map((word) => [word, word])),
  big: "big.",
  small: "small.",
  // The sign at its end makes a line's melody.
  ...Object.fromEntries(allLines().map(({ voice, text, mark }) => [voice.replace(/_mp3$/, ""), text + mark])),
};
