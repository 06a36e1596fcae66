/*
 * Puts together the pinyin ability test from short rows of entries, the first of each row being
 * the right answer. Local makers turn the rows into questions to hear, to match with a picture or
 * to sort by kind, while tone and gap questions come from the makers of the unit tests.
 */
import { pinyinVoice } from "../pinyin";
import type { Question } from "../records";
import { exampleOf } from "../tables/pinyinRows";
import { gapQuestion, toneQuestions } from "./pinyin";

/** In every row the first is right. */
function heard(kind: string, rows: string[]): Question[] {
  return rows.map((row) => {
    const choose = row.split(" ");
    const answer = choose[0]!;
    // The voice is asked for without a tone, so the row "b d p q" plays "sound_b_mp3".
    return { question: `听到的是哪个${kind}`, questionSound: pinyinVoice(answer), choose, answer, type: 4 };
  });
}

/** A picture of the first entry's word; the child reads the words of all. */
function pictured(row: string): Question {
  // Entries are exchanged for their example words here, so neither the question nor its choices
  // show the entry itself.
  const examples = row.split(" ").map(exampleOf);
  const { qp, text } = examples[0]!;
  const choose = examples.map((example) => example.qp);
  return { question: text, questionSound: "图上是什么_mp3", choose, answer: qp, type: 1 };
}

function sorted(kind: string, row: string): Question {
  const question = `哪个是${kind}`;
  const choose = row.split(" ");
  return { question, questionSound: `${question}_mp3`, choose, answer: choose[0]!, type: 5 };
}

/**
 * Each row brackets one part, an initial, a final or a whole syllable, with any tone mark inside
 * the brackets. The word in characters follows the last space, since the pinyin may hold spaces
 * itself.
 */
export const gaps = [
  "[g]ǒu 狗",
  "[zh]ú zi 竹子",
  "[x]īn 心",
  "hu[ā] 花",
  "x[ié] zi 鞋子",
  "q[ún] zi 裙子",
  "[yuè] liang 月亮",
  "y[á] chǐ 牙齿",
];

/** The questions of the pinyin ability test, from which the daily challenge draws too. */
export const classPinyin: Question[] = [
  ...heard("声母", ["b d p q", "f t l j", "n m h r", "g k h j", "zh ch sh r", "s c x h"]),
  ...heard("韵母", ["ui iu ao ie", "ou ai ao ui", "ve ie ei er", "eng an ang ong"]),
  ...heard("整体认读音节", ["shi chi wu ri", "yuan yun yue yin", "ye yi yu wu"]),
  toneQuestions("ai")[1]!,
  toneQuestions("ong")[0]!,
  toneQuestions("yuan")[2]!,
  ...[
    "x j sh",
    "q j ch",
    "wu w ui",
    "m h ao",
    "k g f",
    "d ao n",
    "yue ve yin",
    "yun ve eng",
    "an ang r",
    "ing yin q",
  ].map(pictured),
  ...gaps.map(gapQuestion),
  sorted("声母", "b a o e"),
  sorted("韵母", "ang zh p m"),
  sorted("整体认读音节", "yi ao sh in"),
];
