/*
 * Builds one picture for each letter of the alphabet table, with the capital and small letter
 * above and the picture of the letter's first word below. Beside them stand plain tables that give
 * tests and chapters an icon name.
 */
import { alphabet } from "../../src/course/tables/alphabet";
import { type Drawing, drawing, type HueName, hues, icon, tag, write } from "./drawing";
import { topics } from "./topics";
import { words } from "./words-letters";

/** The lessons and chapters of the letters' Vireo edition. Keys come without "_png". */
export const groups = ["zimu"];

/**
 * Later sources win: a word that is in a topic and in the letters' own words takes the latter's
 * picture.
 */
const all: Record<string, string | Drawing> = Object.assign({}, ...Object.values(topics), words);
const colours: HueName[] = ["red", "blue", "green", "orange", "violet"];

/** A word's picture, half as large as elsewhere. */
function small(word: string, x: number, y: number): string {
  const picture = all[word]!;
  if (typeof picture === "string") return icon(picture, x, y, 100);
  return tag("g", { transform: `translate(${x} ${y}) scale(0.5)` }, picture.svg);
}

/**
 * A word's picture is 100 wide and starts at 50, so it is centred in the 200. Colours repeat after
 * five letters: index 5 is red again.
 */
export const letterLessons: Record<string, Drawing> = Object.fromEntries(
  alphabet.map(({ capital, small: letter, words: [first], index }) => [
    capital,
    drawing(
      200,
      200,
      write(capital + letter, "letter", 100, 100, 80, { fill: hues[colours[index % colours.length]!][1] }),
      small(first!.word, 50, 100),
    ),
  ]),
);

export const letterTests: Record<string, string> = Object.fromEntries(
  [1, 2, 3, 4, 5].map((unit) => [`test${unit}`, "star"]),
);

export const letterChapters: Record<string, string> = {
  letter_write: "pencil",
  letter_drill: "link",
  letter_spell: "puzzle-piece",
  letter_drill2: "bubbles",
  letter_1: "memo",
};
