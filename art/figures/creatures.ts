/*
 * Turns words' pictures into figures that stand and breathe, at sizes set by table. Each entry
 * ends in `thing` or `standing`, which supply the one part and its motion. The tables are spread
 * into one record, so a later entry replaces an earlier one of the same name.
 */
import type { Drawing } from "../pictures/drawing";
import { topics } from "../pictures/topics";
import { characters } from "./characters";
import { counted } from "./counted";
import { type Design, standing, thing } from "./design";
import { hop } from "./motions";
import { pinyinFigures } from "./pinyin";

/**
 * Topics merged into one lookup; where two share a word, the later topic's picture stays.
 */
const words = Object.assign({}, ...Object.values(topics)) as (typeof topics)[string];

/** A word's own picture, alive. */
function alive(picture: string | Drawing, size: number): Design {
  if (typeof picture === "string") return thing(picture, size);
  // The new width on the part scales the drawing itself; changing only the figure's size would
  // leave the picture as large as it was drawn.
  const { parts, ...design } = standing(picture);
  return { ...design, width: size, height: size, parts: parts.map((part) => ({ ...part, width: size })) };
}

const each = <T>(items: Record<string, T>, make: (item: T, name: string) => Design) =>
  Object.fromEntries(Object.entries(items).map(([name, item]) => [name, make(item, name)]));

const farm = "chicken dog duck horse mouse pig sheep deer squirrel ostrich peacock".split(" ");
const ocean = "fish shark whale crab starfish turtle jellyfish octopus dolphin".split(" ");

const animals = (names: string[], size: number) =>
  Object.fromEntries(names.map((name) => [name, alive(words[name]!, size)]));

/** The animals that the memory game hides. */
export const memorised = [...farm, ...ocean];

const rabbit = characters.rabbit!;

/** Figures that only wait and breathe. Games show some smaller than others; their sizes make up for it. */
export const creatures: Record<string, Design> = {
  ...each(counted, ({ icon }) => thing(icon, 200)),
  ...each(pinyinFigures, (picture, name) => alive(picture, name === "e" ? 330 : 220)),
  ...animals(farm, 220),
  ...animals(ocean, 300),
  tuzi1: { ...rabbit, motions: { idle: hop(1600, 40) } },
  tuzi2: { ...rabbit, motions: { idle: rabbit.motions.speak! } },
};
