import { lazy } from "../lazy";
import type { Question } from "../records";
import { isRude } from "../rude";
import { type Letter, units } from "../tables/alphabet";

/** The word with its first letter missing; the child hears it whole. */
function gap(word: string, letters: Letter[]): Question {
  const rest = word.slice(1);
  const small = letters.map((letter) => letter.small).filter((first) => !isRude(first + rest));
  const at = small.indexOf(word.charAt(0));
  return {
    question: `_${rest}`,
    questionSound: `${word}_mp3`,
    choose: Array.from({ length: 4 }, (_, i) => small[(at + i) % small.length]!),
    answer: word.charAt(0),
  };
}

/** Which word does the picture show? The choices begin with the same letter while there are enough. */
function picture(word: string, letter: Letter, letters: Letter[]): Question {
  const words = [letter, ...letters.filter((other) => other !== letter)].flatMap((other) => other.words);
  return { question: word, choose: words.slice(0, 3).map((choice) => choice.word), answer: word, type: 1 };
}

const questionsOf = (letters: Letter[]): Question[] =>
  letters.flatMap((letter) =>
    letter.words.flatMap(({ word }) => [gap(word, letters), picture(word, letter, letters)]),
  );

/** The letters course's unit tests, by unit. */
export const letterTests: Record<number, Question[]> = lazy(
  Object.fromEntries(units.map((letters, i) => [i + 1, () => questionsOf(letters)])),
);
