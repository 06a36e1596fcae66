/*
 * Puts together the maths ability test from written calculations, comparisons, pictures and spoken
 * stories. Small makers turn a few values into questions, and those with a number as answer share
 * one helper for their choices. The texts of questions and sounds also serve as names, so
 * rewording one changes which sound or picture is asked for.
 */
import type { Question } from "../records";
import { around, expressions, inWords, lastOf } from "../tables/maths/arithmetic";
import { placeOf, type Queue, queueQuestion } from "../tables/maths/counting";
import { shapes, type Thing } from "../tables/maths/things";
import { comparison, written } from "./maths";

/**
 * Choices and answer both become strings, so that the answer can be found among the choices by
 * plain comparison.
 */
const numbers = (answer: number, turn: number, bounds: [number, number] = [0, 20]) => ({
  choose: around(answer, turn, bounds, 4).map(String),
  answer: String(answer),
});

/** "9+4" is shown as it is written, and asked aloud. */
const calculations = (rows: string): Question[] =>
  expressions(rows).map((expression, i) => {
    // Without a start value, reduce begins at n = 1 with the first number already as text, so
    // signs[n - 1] is the sign before the current number: 6+4-5 adds 加 with the 4, then 减 with the
    // 5.
    const spoken = expression.numbers.map(inWords).reduce((text, number, n) => {
      return `${text}${expression.signs[n - 1] === "+" ? "加" : "减"}${number}`;
    });
    return {
      question: `${written(expression)} = ?`,
      questionSound: `${spoken}等于几_mp3`,
      ...numbers(lastOf(expression.results), i),
    };
  });

/** The answer comes first. */
const pictured = (question: string, asked: string, ...choose: string[]): Question => ({
  question,
  questionSound: `${asked}_mp3`,
  choose,
  answer: choose[0]!,
  type: 1,
});

/** Pictures of so many things, named "strawberry7" and so on. */
export const crowds = { strawberry: 7, duck: 9, balloon: 6 } satisfies Partial<Record<Thing, number>>;

/**
 * The count is both part of the picture's name and the answer, so it must agree with what
 * "strawberry7" shows.
 */
const counted = Object.entries(crowds).map(
  ([thing, count], i): Question => ({
    question: `${thing}${count}`,
    questionSound: "数一数图上有几个_mp3",
    ...numbers(count, i),
    type: 1,
  }),
);

/**
 * The queue's number names the picture and also serves as the turn. The bounds 1 to 5 replace the
 * usual 0 to 20, as 0 is no place in a queue.
 */
const queued = (from: "left" | "right", queue: Queue, thing: Thing): Question => ({
  question: `queue${queue}`,
  questionSound: `${queueQuestion(from, thing)}_mp3`,
  ...numbers(placeOf(from, queue, thing), queue, [1, 5]),
  type: 1,
});

/**
 * The answer is given by hand and not worked out from the text, so a change to the numbers in a
 * story needs a new answer, too.
 */
const story = (question: string, answer: number, turn: number): Question => ({
  question,
  questionSound: `${question}_mp3`,
  ...numbers(answer, turn),
});

/** The questions of the maths ability test, and of the daily challenge. */
export const classMaths: Question[] = [
  ...calculations("4+3 9-5 10+6 17-4 8+5 9+7 13-6 15-8 20-10 2+3+4 10-3-2 6+4-5"),
  ...[comparison(12, 9), comparison(8, 11), comparison(15, 15)].map((question) => ({
    ...question,
    questionSound: "中间应该选哪个符号_mp3",
  })),
  ...counted,
  queued("left", 1, "monkey"),
  queued("right", 2, "panda"),
  pictured("threeClock", "现在是几点", "三点", "七点", "九点半"),
  pictured("sevenClock", "现在是几点", "七点", "六点", "七点半"),
  pictured("halfPastNineClock", "现在是几点", "九点半", "九点", "六点半"),
  pictured("triangle", "这是什么形状", shapes.triangle, shapes.square, shapes.circle),
  pictured("rectangle", "这是什么形状", shapes.rectangle, shapes.oval, shapes.triangle),
  story("树上有三只小鸟，又飞来两只，现在有几只？", 5, 1),
  story("盘子里有八个苹果，吃了三个，还剩几个？", 5, 2),
  story("小明有九颗糖，妈妈又给他四颗，现在有几颗？", 13, 3),
  story("停车场有十二辆车，开走了五辆，还剩几辆？", 7, 0),
];
