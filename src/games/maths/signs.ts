/** Greater, less, equal: by the number that the lessons have for them. */
export const signs: Record<number, { text: string; word: string }> = {
  1: { text: ">", word: "dayu" },
  2: { text: "<", word: "xiaoyu" },
  3: { text: "=", word: "dengyu" },
};

/** The number of the sign that belongs between a and b. */
export const signBetween = (a: number, b: number): number => (a > b ? 1 : a < b ? 2 : 3);
