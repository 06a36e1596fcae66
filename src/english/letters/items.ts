import { levels } from "../words";

/** The words that each letter begins. */
const words: Record<string, string> = {
  a: "apple, ant",
  b: "banana, bear",
  c: "cat, cake",
  d: "dog, duck",
  e: "elephant, egg",
  f: "fish, frog",
  g: "grape, goat",
  h: "horse, hand",
  i: "ice cream",
  j: "juice, jellyfish",
  k: "",
  l: "lion, lemon",
  m: "monkey, moon",
  n: "nose, nest",
  o: "owl, octopus",
  p: "pig, pear",
  q: "",
  r: "rabbit, roller coaster",
  s: "sun, snail",
  t: "tiger, train",
  u: "umbrella",
  v: "",
  w: "whale, watch",
  x: "",
  y: "yo-yo",
  z: "zebra",
};

/** Where a game's words differ. */
const pairWords = { j: "jellyfish, juice" };
const jumpWords = { e: "elephant", n: "", u: "" };

export const letters = Object.keys(words);

const formsOf = (letter?: string) => (letter ? [`big ${letter.toUpperCase()}`, `small ${letter}`] : []);

/** A letter's two forms, its words, and the forms of the letter before it. Each names a picture. */
export function itemsOf(letter: string, own: Record<string, string> = {}): string[] {
  const begun = levels(own[letter] ?? words[letter]!).flat();
  return [...formsOf(letter), ...begun.filter(Boolean), ...formsOf(letters[letters.indexOf(letter) - 1])];
}

/** The same for the games in which r comes round a second time. */
export const drillOf = (letter: string, own?: Record<string, string>): string[] => [
  ...itemsOf(letter, own),
  ...(letter === "r" ? formsOf(letter) : []),
];

export const pairItemsOf = (letter: string) => itemsOf(letter, pairWords);
export const jumpItemsOf = (letter: string) => drillOf(letter, jumpWords);

/** What is said for an item: "big A" is "big" and then "a"; a word is itself. */
export function spokenAs(item: string): [first: string, ...letter: string[]] {
  const [, size, letter] = /^(big|small) (.)$/.exec(item) ?? [];
  return size ? [size, letter!.toLowerCase()] : [item];
}
