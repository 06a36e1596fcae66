import { type Drawing, disc, drawing, type HueName, hues, line, solid } from "../drawing";
import { oval, shine } from "../shapes";

/** What the cannon of the English scenes shoots at. Keys come without "_png". */
export const groups = [];

/** Light in its middle, where the picture stands. */
const balloon = (hue: HueName) =>
  drawing(
    230,
    290,
    line("M115 236Q100 252 115 264T112 286", hues[hue][2], 4),
    solid(hue, "M115 222L126 240H104Z", 5),
    oval(hue, 115, 115, 113),
    disc(115, 115, 98, { fill: "#fffdf6" }),
    shine(46, 36, 18, 5, -42),
  );

export const cannonThings: Record<string, Drawing> = {
  // One colour for all, and none that has a word: the colour lesson asks for what is inside.
  targetBalloon: balloon("teal"),
  cannonBlock: drawing(
    100,
    36,
    solid("brown", "M5 5H95V31H5Z", 10),
    line("M18 13H62M42 24H84", "#e2ad7c", 4, { opacity: 0.7 }),
  ),
};
