/*
 * Makes one ability question for each letter of the alphabet by going round a list of seven
 * makers. Each maker takes a letter and returns a finished question, and most draw their choices
 * from two helpers that put the right one first. The order of the makers matters, since one of
 * them needs a letter with neighbours on both sides.
 */
import type { Question } from "../records";
import { alphabet, type Letter, unlike } from "../tables/alphabet";

/** Small letters that a child mixes up by eye. */
const lookAlike = ["bdpqg", "ijltf", "mnuhr", "vwxyzk", "aceos"];

const smallLetters = (letter: Letter) => [letter, ...unlike(letter, 3)].map(({ small }) => small);
const firstWords = (letter: Letter) => [letter, ...unlike(letter, 3)].map(({ words }) => words[0]!.word);

/**
 * The third maker reads the letters before and after. In an alphabet of 26 it gets places 2, 9, 16
 * and 23, so never the first or last; adding or moving a maker shifts these places.
 */
const kinds: ((letter: Letter) => Question)[] = [
  // Heard, and found by its shape alone.
  (letter) => ({
    question: "听一听",
    questionSound: `${letter.small}_mp3`,
    choose: smallLetters(letter),
    answer: letter.small,
    type: 5,
  }),
  ({ capital, small }) => {
    // The families cover a to z, so one is found, and each has at least five letters, so three
    // remain beside the answer: "p" is offered with b, d and q.
    const family = lookAlike.find((letters) => letters.includes(small))!;
    return {
      question: capital,
      questionSound: "它的小写字母是哪个_mp3",
      choose: [small, ...family.replace(small, "").slice(0, 3)],
      answer: small,
      type: 5,
    };
  },
  (letter) => ({
    question: `${alphabet[letter.index - 1]!.small} _ ${alphabet[letter.index + 1]!.small}`,
    questionSound: "中间缺了哪个字母_mp3",
    choose: smallLetters(letter),
    answer: letter.small,
  }),
  (letter) => ({
    question: letter.words[0]!.word,
    questionSound: "它的第一个字母是哪个_mp3",
    choose: smallLetters(letter),
    answer: letter.small,
    type: 1,
  }),
  (letter) => ({
    question: letter.words[0]!.word,
    questionSound: "图上是什么_mp3",
    choose: firstWords(letter),
    answer: letter.words[0]!.word,
    type: 1,
  }),
  (letter) => ({
    questionSound: `${letter.words[0]!.word}_mp3`,
    choose: firstWords(letter),
    answer: letter.words[0]!.word,
    type: 2,
  }),
  (letter) => ({
    question: letter.words[0]!.meaning,
    questionSound: `${letter.words[0]!.meaning}_mp3`,
    choose: firstWords(letter),
    answer: letter.words[0]!.word,
  }),
];

/** The letters course's ability test: each letter once, the kinds of question in turn. */
export const classLetters: Question[] = alphabet.map((letter, i) => kinds[i % kinds.length]!(letter));
