/** How the pictures of single letters, digits and signs are named. The style is their colour, 1 to 5. */

const signs: Record<string, string> = { "+": "a", "-": "b", "=": "c", ">": "d", "<": "e", "?": "f" };

/** A digit or a sign of a sum. */
export const digitName = (char: string, style: number): string => `number_${style}_${signs[char] ?? char}`;

/** A letter, less "_png". In pinyin, "v" is written "ü". */
export const letterName = (char: string, style: number, course?: string): string =>
  `${course === "py" && char === "v" ? "py_v" : char}_${style}`;
