/*
 * Builds a picture of 140 by 140 for each letter, with the letter pair in the upper half and its
 * first word's picture in the lower, and gives the chapters their icon names.
 */
import { alphabet } from "#course/tables/alphabet";
import { type Drawing, drawing, type HueName, hues, icon, tag, write } from "../drawing";
import { topics } from "../topics";
import { words } from "../words/letters";

/** The lessons and chapters of the letters' Vireo edition. Keys come without "_png". */
export const groups = ["zimu"];

const all: Record<string, string | Drawing> = Object.assign({}, ...Object.values(topics), words);
const colours: HueName[] = ["red", "blue", "green", "orange", "violet"];

/** A word's picture, smaller than elsewhere. */
function small(word: string, x: number, y: number, size: number): string {
  // A word must be in a topic or in the letters' words, or building the table throws as the module
  // loads. The scale takes drawings to be 200 wide: size 70 gives 0.35.
  const picture = all[word]!;
  if (typeof picture === "string") return icon(picture, x, y, size);
  return tag("g", { transform: `translate(${x} ${y}) scale(${size / 200})` }, picture.svg);
}

/**
 * The picture starts at 35 and is 70 wide, which leaves 35 on either side.
 */
export const letterLessons: Record<string, Drawing> = Object.fromEntries(
  alphabet.map(({ capital, small: letter, words: [first], index }) => [
    capital,
    drawing(
      140,
      140,
      write(capital + letter, "letter", 70, 70, 56, { fill: hues[colours[index % colours.length]!][1] }),
      small(first!.word, 35, 70, 70),
    ),
  ]),
);

export const letterChapters: Record<string, string> = {
  letter_write: "pencil",
  letter_drill: "joystick",
  letter_spell: "puzzle-piece",
  letter_drill2: "video-game",
  letter_1: "memo",
};
