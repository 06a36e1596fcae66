/** The pieces of these pictures aren't named after their word. */
const pieceNames: Record<string, string> = {
  window: "chuang",
  TV: "dsj",
  sofa: "shafa",
  chair: "yi",
  table: "zhuozi",
};

/** The names of the six pieces that a word's puzzle is cut into, in reading order. */
export const piecesOf = (word: string): string[] =>
  [1, 2, 3, 4, 5, 6].map((i) => `${pieceNames[word] ?? word.replaceAll(" ", "-")}_0${i}`);
