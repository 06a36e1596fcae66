/** An expression such as 3 + 4 - 2, worked from left to right. */
export interface Expression {
  numbers: number[];
  signs: string[];
  /** What each step comes to: 7 and 5. */
  results: number[];
}

/** Reads "3+4-2 5-1", one expression after the other. */
export function expressions(text: string): Expression[] {
  return text.split(" ").map((one) => work(one.split(/[+-]/).map(Number), one.match(/[+-]/g) ?? []));
}

export function work(numbers: number[], signs: string[]): Expression {
  let result = numbers[0]!;
  const results = signs.map((sign, i) => {
    const number = numbers[i + 1]!;
    result += sign === "+" ? number : -number;
    return result;
  });
  return { numbers, signs, results };
}

export const lastOf = <T>(list: T[]): T => list[list.length - 1]!;

export function range(from: number, to: number): number[] {
  return Array.from({ length: to - from + 1 }, (_, i) => from + i);
}

/** Neighbouring numbers to choose from. The answer stands in the place `turn`, as far as the bounds allow. */
export function around(
  answer: number,
  turn: number,
  [low, high]: readonly [number, number],
  count = 3,
): number[] {
  const first = Math.max(low, Math.min(answer - (turn % count), high - count + 1));
  return range(first, first + count - 1);
}

const digits = "零一二三四五六七八九";

/** A number up to 100 as it is spoken. */
export function inWords(number: number): string {
  if (number === 100) return "一百";
  const tens = Math.floor(number / 10);
  const ones = number % 10;
  if (tens === 0) return digits[ones]!;
  return `${tens > 1 ? digits[tens] : ""}十${ones ? digits[ones] : ""}`;
}
