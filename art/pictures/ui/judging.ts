import { oval, soft, tube } from "#art/figures/soft";
import { box, type Drawing, drawing, line, shade, solid, turned } from "../drawing";

/** What the game of left and right is shown with. Keys come without "_png". */
export const groups = ["math"];

const FUR = "#ffb63d";
const CREASE = "#c9701a";

/** A ring of round locks about the middle of the head. */
const locks = (count: number, radius: number, size: number, colour: string) =>
  Array.from({ length: count }, (_, i) =>
    turned(soft(oval(210, 150 - radius, size, size * 1.15), colour), ((i + 0.5) * 360) / count, 210, 150),
  ).join("");

/** The lion from behind, so that its left is the child's left. Ears, arms and legs are apart, to be touched. */
const lionFromBehind = () => {
  const bag = shade("bag", "#63c8ff", "#2b90f0");
  return drawing(
    440,
    480,
    tube("M300 400q90 40 96 -40", "#f7a23b", 20),
    soft(oval(396, 340, 26, 32), "#a85a24"),
    solid("skin", "M142 250q68 -40 136 0q36 90 18 180q-86 44 -172 0q-18 -90 18 -180Z", 20),
    line("M150 262q-14 34 -8 74M270 262q14 34 8 74", "#1766ba", 16),
    bag.defs,
    box(142, 290, 136, 122, 34, { fill: bag.fill, stroke: "#1766ba", "stroke-width": 6 }),
    box(160, 346, 100, 52, 20, { fill: "#ffe66b", stroke: "#e09600", "stroke-width": 5 }),
    locks(14, 96, 30, "#a85a24"),
    soft(oval(210, 150, 98), "#b9682a"),
    locks(10, 58, 26, "#c4742f"),
    soft(oval(210, 150, 60), "#cf8036"),
    line("M210 150q14 -4 10 -18q-10 -16 -30 -2q-14 22 8 38q26 10 42 -10", "#a85a24", 6),
  );
};

export const judgingThings: Record<string, Drawing> = {
  lion_behind: lionFromBehind(),
  // The left ones; the right ones are these mirrored.
  lion_ear: drawing(
    120,
    120,
    turned(
      soft("M24 108C0 62 22 8 60 8C98 8 120 62 96 108Q60 92 24 108Z", FUR) +
        soft("M42 96C28 66 40 34 60 34C80 34 92 66 78 96Q60 92 42 96Z", "#e5822a"),
      -34,
      60,
      60,
    ),
  ),
  lion_arm: drawing(190, 150, tube("M166 116L74 72", FUR, 52), turned(paw(58, 62), -58, 58, 62)),
  lion_leg: drawing(140, 160, tube("M84 30V110", FUR, 64), turned(paw(60, 112), -82, 60, 112)),
};

/** Four toes that point up. */
function paw(x: number, y: number): string {
  const toes = [-54, -18, 18, 54].map((angle) => turned(soft(oval(x, y - 33, 14, 18), FUR), angle, x, y));
  const creases = [-36, 0, 36].map((angle) => turned(line(`M${x} ${y - 40}v16`, CREASE, 4), angle, x, y));
  return [...toes, soft(oval(x, y, 38, 36), FUR), ...creases].join("");
}
