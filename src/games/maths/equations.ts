import type { ChainItem } from "#course/items";

const voices: Record<string, string> = {
  "+": "jia",
  "=": "dengyu",
  ">": "dayu",
  "<": "xiaoyu",
  "?": "sound_ji",
};

const isNumber = (symbol: string | number) => !Number.isNaN(Number(symbol));

/** The voices that read "8 + ? = 10". What is asked for at the end is left open. */
export const readOut = (equation: string): string[] =>
  equation
    .replace(/ \?$/, "")
    .split(" ")
    .map((symbol) => `${isNumber(symbol) ? `sound_${symbol}` : (voices[symbol] ?? "jian")}_mp3`);

/** The picture of a number, or of "+" or "-". */
export const symbolPicture = (symbol: string | number): string =>
  isNumber(symbol) ? `number_${symbol}_2_png` : symbol === "+" ? "jiahao_2_png" : "jianhao_2_png";

/** Three numbers and the two signs between them, from left to right. */
export const chainOf = (item: Omit<ChainItem, "answer" | "choose">): (number | string)[] => [
  item.number1,
  item.yunsuanfu1,
  item.number2,
  item.yunsuanfu2,
  item.number3,
];
