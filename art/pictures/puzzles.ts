import { piecesOf } from "#english/games/boards/puzzles";
import { type Drawing, disc, drawing, hues, icon, tag } from "./drawing";
import { backgrounds } from "./scenes";
import { topics } from "./topics";

/** Pictures that are cut into two rows of three. */
const puzzles: Record<string, string[]> = {
  animal: ["elephant", "bear", "gorilla", "crocodile", "peacock", "giraffe"],
  ocean: ["starfish", "shark", "whale", "octopus", "dolphin", "crab"],
  farm: ["pig", "sheep", "mouse", "bull", "swan", "bird"],
  traffic: ["ship", "airplane", "car", "motorcycle", "train", "scooter"],
  food: ["hamburger", "salad", "chocolate"],
  home: ["window", "TV", "sofa", "chair", "table"],
  park: ["Ferris wheel", "merry-go-round", "pirate ship", "roller coaster", "seesaw", "swing"],
};
/** What fills the upper corners, where a topic's scenery has little but sky or water. */
const corners: Record<string, [left: string, right: string]> = {
  ocean: ["tropical-fish", "bubbles"],
  traffic: ["sun", "kite"],
};
const PIECE = 210;
/** Blue animals would be lost in blue water. */
const sunlight = [200, 180, 160]
  .map((r) => disc(PIECE * 1.5, PIECE, r, { fill: "#fffbe6", opacity: 0.45 }))
  .join("");

const water = (y: number, hue: string, opacity = 1) =>
  tag("path", { d: `M0 ${y}q35 -18 70 0${"t70 0".repeat(8)}V${PIECE * 2}H0Z`, fill: hue, opacity });
/** The traffic's scenery has a road where a ship needs the sea. */
const afloat = (ship: string) =>
  water(236, hues.water[1]) +
  ship +
  water(318, hues.water[2], 0.75) +
  icon("tropical-fish", 40, 336, 76) +
  icon("octopus", 500, 330, 84);

/** The pieces "<name>_01" to "<name>_06" of a picture that fills the whole board. */
function cut(topic: string, word: string): [string, Drawing][] {
  const shown = topics[topic]![word]!;
  const size = PIECE * 1.86;
  const [x, y] = [(PIECE * 3 - size) / 2, (PIECE * 2 - size) / 2];
  const thing =
    typeof shown === "string"
      ? icon(shown, x, y, size)
      : tag("svg", { x, y, width: size, height: size, viewBox: "0 0 200 200" }, shown.svg);
  // The topic's scenery tells the corners apart.
  const whole =
    tag(
      "svg",
      { width: PIECE * 3, height: PIECE * 2, viewBox: "180 40 1400 933" },
      backgrounds[`${topic}Bg`]!.svg,
    ) +
    (corners[topic] ?? []).map((name, side) => icon(name, 14 + side * (PIECE * 3 - 128), 16, 100)).join("") +
    (topic === "ocean" ? sunlight : "") +
    (word === "ship" ? afloat(thing) : thing);
  return piecesOf(word).map((name, i) => {
    const viewBox = `${(i % 3) * PIECE} ${Math.floor(i / 3) * PIECE} ${PIECE} ${PIECE}`;
    return [name, drawing(PIECE, PIECE, tag("svg", { width: PIECE, height: PIECE, viewBox }, whole))];
  });
}

/** By topic. */
export const puzzlePieces: Record<string, Record<string, Drawing>> = Object.fromEntries(
  Object.entries(puzzles).map(([topic, words]) => [
    topic,
    Object.fromEntries(words.flatMap((word) => cut(topic, word))),
  ]),
);
