import { type Drawing, drawing, type HueName, hues, icon, write } from "../drawing";

/** What stands in the doors of the hubs, and on the levels of brain training. Keys come without "_png". */

const square = (...parts: string[]) => drawing(100, 100, ...parts);

/** A board of fruit, of which there are always two alike. */
const board = ["red-apple", "lemon", "grapes", "banana", "grapes", "banana", "red-apple", "lemon"];

/** Some letters of a board, as a child meets them there. */
const letters = (text: string, hue: HueName): Drawing =>
  drawing(200, 100, write(text, "letter", 72, 100, 66, { fill: hues[hue][1] }));

export const hubThings: Record<string, Drawing> = {
  sign_characters: square(
    icon("open-book", 13, 28, 74),
    write("字", "hanzi", 56, 50, 46, { fill: "#d9610a" }),
  ),
  sign_english: square(
    icon("speech-balloon", 0, 0, 100),
    write("Hi!", "number", 40, 50, 56, { fill: "#5a2fb4" }),
  ),
  sign_initials: letters("b p m", "blue"),
  sign_vowels: letters("a o e", "orange"),
  sign_syllables: letters("zhi", "pink"),
  sign_write: square(icon("pencil", 0, 0, 100)),
  sign_point: square(icon("backhand-index-pointing-up", 0, 0, 100)),
  sign_blocks: drawing(
    190,
    100,
    ...board.map((fruit, i) => icon(fruit, (i % 4) * 48, Math.floor(i / 4) * 52, 46)),
  ),
  sign_jigsaw: square(icon("puzzle-piece", 0, 0, 100)),
  sign_pairs: drawing(190, 100, icon("cat-face", 0, 5, 90), icon("cat-face", 100, 5, 90)),
  sign_steps: square(icon("footprints", 0, 0, 100)),
};
