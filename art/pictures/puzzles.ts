import { type Drawing, drawing, icon, tag } from "./drawing";
import { backgrounds } from "./scenes";
import { topics } from "./topics";

/** Pictures that are cut into two rows of three: the name of the pieces, and the word that they show. */
const puzzles: Record<string, string[]> = {
  animal: ["elephant", "bear", "gorilla", "crocodile", "peacock", "giraffe"],
  ocean: ["starfish", "shark", "whale", "octopus", "dolphin", "crab"],
  farm: ["pig", "sheep", "mouse", "bull", "swan", "bird"],
  traffic: ["ship", "airplane", "car", "motorcycle", "train", "scooter"],
  home: ["window", "TV", "sofa", "chair", "table"],
  park: ["Ferris wheel", "merry-go-round", "pirate ship", "roller coaster", "seesaw", "swing"],
};
const pieceNames: Record<string, string> = {
  window: "chuang",
  TV: "dsj",
  sofa: "shafa",
  chair: "yi",
  table: "zhuozi",
};
const PIECE = 210;

/** The pieces "<name>_01" to "<name>_06" of a picture that fills the whole board. */
function cut(topic: string, word: string): [string, Drawing][] {
  const shown = topics[topic]![word]!;
  const size = PIECE * 1.86;
  const [x, y] = [(PIECE * 3 - size) / 2, (PIECE * 2 - size) / 2];
  // The topic's scenery tells the corners apart.
  const whole =
    tag(
      "svg",
      { width: PIECE * 3, height: PIECE * 2, viewBox: "180 40 1400 933" },
      backgrounds[`${topic}Bg`]!.svg,
    ) +
    (typeof shown === "string"
      ? icon(shown, x, y, size)
      : tag("svg", { x, y, width: size, height: size, viewBox: "0 0 200 200" }, shown.svg));
  const name = pieceNames[word] ?? word.replaceAll(" ", "-");
  return Array.from({ length: 6 }, (_, i) => {
    const viewBox = `${(i % 3) * PIECE} ${Math.floor(i / 3) * PIECE} ${PIECE} ${PIECE}`;
    return [
      `${name}_0${i + 1}`,
      drawing(PIECE, PIECE, tag("svg", { width: PIECE, height: PIECE, viewBox }, whole)),
    ];
  });
}

/** By topic. */
export const puzzlePieces: Record<string, Record<string, Drawing>> = Object.fromEntries(
  Object.entries(puzzles).map(([topic, words]) => [
    topic,
    Object.fromEntries(words.flatMap((word) => cut(topic, word))),
  ]),
);
