/** Points of a line, or keys of a motion: x and y, or time and value, in turn. */
export const pairs = (...numbers: number[]): [number, number][] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => [numbers[2 * i]!, numbers[2 * i + 1]!]);
