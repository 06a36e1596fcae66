import type { LineItem } from "#course/records";

type Half = Pick<LineItem, "id" | "text">;

/** The word that two halves make, in either order, if it is the word of one of them. */
export function joinedWord<Word extends Half>(
  words: readonly Word[],
  one: Half,
  other: Half,
): Word | undefined {
  const own = [one, other].flatMap(({ id }) => words.find((word) => word.id === id) ?? []);
  const made = [one.text + other.text, other.text + one.text];
  const word = made.flatMap((text) => own.find((word) => word.text === text) ?? [])[0];
  return word ?? (one.id === other.id ? own[0] : undefined);
}
