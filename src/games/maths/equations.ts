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
