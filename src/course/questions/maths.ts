import { lazy } from "../lazy";
import type { Question } from "../records";
import { around, type Expression, lastOf, range, work } from "../tables/maths/arithmetic";

type Bounds = readonly [number, number];

/** Which expressions a unit asks, and how many of them. */
interface Rule {
  signs: string[];
  first: Bounds;
  /** Of the numbers after the first. */
  rest: Bounds;
  result: Bounds;
  count: number;
}

interface Unit {
  /** No number, step or result lies outside. */
  bounds: Bounds;
  rules: Rule[];
  /** So many also offer the first step's result, for the child who stops half-way. */
  halfWay?: number;
}

const units: Record<number, Unit> = {
  2: {
    bounds: [0, 5],
    rules: [
      { signs: ["+"], first: [0, 4], rest: [0, 4], result: [0, 5], count: 19 },
      { signs: ["-"], first: [1, 5], rest: [0, 5], result: [0, 5], count: 20 },
    ],
  },
  3: {
    bounds: [0, 10],
    rules: [
      { signs: ["+"], first: [1, 10], rest: [0, 9], result: [6, 10], count: 40 },
      { signs: ["-"], first: [6, 10], rest: [0, 10], result: [0, 10], count: 45 },
    ],
  },
  4: {
    bounds: [0, 10],
    rules: [
      { signs: ["+", "+"], first: [1, 10], rest: [1, 10], result: [0, 10], count: 28 },
      { signs: ["+", "-"], first: [1, 10], rest: [1, 10], result: [0, 10], count: 23 },
      { signs: ["-", "+"], first: [1, 10], rest: [1, 10], result: [0, 10], count: 31 },
      { signs: ["-", "-"], first: [1, 10], rest: [1, 10], result: [0, 10], count: 64 },
    ],
    halfWay: 20,
  },
  5: {
    bounds: [0, 20],
    rules: [
      { signs: ["+"], first: [1, 20], rest: [1, 20], result: [11, 20], count: 80 },
      { signs: ["-"], first: [10, 20], rest: [1, 20], result: [0, 20], count: 134 },
    ],
  },
};

/** Which sign stands between two numbers. */
export const comparison = (left: number, right: number): Question => ({
  question: `${left} ? ${right}`,
  choose: [">", "<", "="],
  answer: left > right ? ">" : left < right ? "<" : "=",
});

/** The maths questions of the unit tests, by unit. */
export const mathsTests: Record<number, Question[]> = lazy({
  1: () => range(0, 5).flatMap((left) => range(0, 5).map((right) => comparison(left, right))),
  ...Object.fromEntries(Object.entries(units).map(([unit, rules]) => [unit, () => calculations(rules)])),
});

function calculations({ bounds, rules, halfWay = 0 }: Unit): Question[] {
  const asked = rules.flatMap((rule) => evenly(rule.count, all(rule, bounds)));
  const tempting = new Set(evenly(halfWay, asked.filter(endsFarAway)));
  return asked.map((expression, i) => {
    const answer = lastOf(expression.results);
    const choose = tempting.has(expression)
      ? [expression.results[0]!, ...around(answer, i, bounds)]
      : around(answer, i, bounds, 4);
    return { question: `${written(expression)} = ?`, choose: choose.map(String), answer: String(answer) };
  });
}

function all({ signs, first, rest, result }: Rule, bounds: Bounds): Expression[] {
  let numbers = range(...first).map((number) => [number]);
  for (const _ of signs)
    numbers = numbers.flatMap((some) => range(...rest).map((number) => [...some, number]));
  return numbers
    .map((some) => work(some, signs))
    .filter(
      ({ results }) => results.every((step) => within(step, bounds)) && within(lastOf(results), result),
    );
}

function within(number: number, [low, high]: Bounds): boolean {
  return low <= number && number <= high;
}

/** The first step's result can't stand among the neighbours of the last one. */
function endsFarAway({ results }: Expression): boolean {
  return Math.abs(results[0]! - lastOf(results)) > 3;
}

/** So many of a list, from its whole length. */
function evenly<T>(count: number, list: T[]): T[] {
  const place = (i: number) => Math.floor((i * count) / list.length);
  return list.filter((_, i) => place(i) < place(i + 1));
}

export function written({ numbers, signs }: Expression): string {
  return numbers.map((number, i) => (i ? `${signs[i - 1]} ${number}` : number)).join(" ");
}
