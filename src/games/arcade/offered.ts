import type { WordBuildItem } from "#course/items";

/** The characters to build a word from: the record's own, and what the word needs besides, each as often as it does. */
export function offered({ ci, zi }: Pick<WordBuildItem, "ci" | "zi">): string[] {
  const left = [...zi];
  const missing = [...ci].filter((character) => {
    const i = left.indexOf(character);
    if (i >= 0) left.splice(i, 1);
    return i < 0;
  });
  return [...zi, ...missing];
}
