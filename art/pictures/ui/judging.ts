import { oval, soft, tube } from "#art/figures/soft";
import { box, type Drawing, disc, drawing, icon, line, shade, solid, turned } from "../drawing";

/** What the games of left and right, above and below are shown with. Keys come without "_png". */
export const groups = ["math"];

/** The back of the lion's head, cut as its mane is in front. */
const mane =
  "M112 26Q160 4 204 32Q210 36 216 32Q260 4 308 26Q312 44 326 48Q344 54 344 76V104Q344 112 330 114Q322 117 330 120Q344 122 344 130V186Q344 216 318 228Q262 252 210 262Q158 252 102 228Q76 216 76 186V130Q76 122 90 120Q98 117 90 114Q76 112 76 104V76Q76 54 94 48Q108 44 112 26Z";

/** The lion from behind, so that its left is the child's left. Ears, arms and legs are apart, to be touched. */
const lionFromBehind = () => {
  const bag = shade("bag", "#63c8ff", "#2b90f0");
  return drawing(
    440,
    480,
    tube("M300 400q90 40 96 -40", "#f7a23b", 20),
    soft(oval(396, 340, 26, 32), "#8f5350"),
    solid("skin", "M142 250q68 -40 136 0q36 90 18 180q-86 44 -172 0q-18 -90 18 -180Z", 20),
    soft(mane, "#8f5350"),
    line("M150 262q-14 34 -8 74M270 262q14 34 8 74", "#1766ba", 16),
    bag.defs,
    box(142, 262, 136, 142, 34, { fill: bag.fill, stroke: "#1766ba", "stroke-width": 6 }),
    box(160, 330, 100, 60, 20, { fill: "#ffe66b", stroke: "#e09600", "stroke-width": 5 }),
    line("M186 262q24 -34 48 0", "#1766ba", 10),
  );
};

export const judgingThings: Record<string, Drawing> = {
  lion_behind: lionFromBehind(),
  // The left ones; the right ones are these mirrored.
  lion_ear: drawing(120, 120, solid("skin", oval(60, 60, 50))),
  lion_arm: drawing(
    190,
    150,
    solid("skin", "M176 92L60 34L40 74L160 136Z", 24) + solid("skin", oval(50, 54, 46)),
  ),
  lion_leg: drawing(140, 160, solid("skin", "M50 20H110V120H50Z", 24) + solid("skin", oval(66, 116, 60, 40))),

  // A ball above a box, below it, in front of a car and behind it.
  place_above: drawing(140, 140, ball(70, 42), block(70, 100)),
  place_below: drawing(140, 140, block(70, 40), ball(70, 102)),
  place_front: drawing(140, 140, car(2), ball(118, 86)),
  place_behind: drawing(140, 140, ball(22, 86), car(50)),
};

function ball(x: number, y: number): string {
  return solid("yellow", oval(x, y, 24)) + disc(x - 8, y - 9, 5, { fill: "#fff", opacity: 0.8 });
}

function block(x: number, y: number): string {
  return solid("white", `M${x - 36} ${y - 20}h72v40h-72Z`, 12);
}

function car(x: number): string {
  return turned(icon("automobile", x, 26, 88), 0, x + 44, 70, true);
}
