import { missing } from "#platform/resources/missing";
import { res } from "#platform/resources/Resources";

/** The key of a word's picture; an apple stands in for one that isn't there. */
export function pictureOf(word: string): string {
  const key = `${word}_png`;
  if (res.has(key)) return key;
  missing.report("picture", key);
  return "apple_png";
}
