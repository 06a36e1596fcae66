import { box, type Drawing, disc, drawing, icon, line, shade, solid, turned } from "./drawing";

/** What the games of left and right, above and below are shown with. Keys come without "_png". */
export const groups = ["math"];

const round = (cx: number, cy: number, rx: number, ry = rx) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0Z`;

/** A mane's edge: so many tufts around a middle. */
const tufts = (cx: number, cy: number, radius: number, size: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    return round(cx + radius * Math.cos(angle), cy + radius * Math.sin(angle), size);
  }).join("");

/** The lion from behind, so that its left is the child's left. Ears, arms and legs are apart, to be touched. */
const lionFromBehind = () => {
  const bag = shade("bag", "#63c8ff", "#2b90f0");
  return drawing(
    440,
    480,
    line("M300 400q90 40 96 -40", "#e07a1e", 20),
    solid("brown", round(396, 340, 26, 32)),
    solid("orange", "M142 250q68 -40 136 0q36 90 18 180q-86 44 -172 0q-18 -90 18 -180Z", 20),
    solid("brown", tufts(210, 140, 92, 38, 12) + round(210, 140, 100)),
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
  lion_ear: drawing(120, 120, solid("orange", round(60, 60, 50))),
  lion_arm: drawing(
    190,
    150,
    solid("orange", "M176 92L60 34L40 74L160 136Z", 24) + solid("orange", round(50, 54, 46)),
  ),
  lion_leg: drawing(
    140,
    160,
    solid("orange", "M50 20H110V120H50Z", 24) + solid("orange", round(66, 116, 60, 40)),
  ),

  // A ball above a box, below it, in front of a car and behind it.
  place_above: drawing(140, 140, ball(70, 42), block(70, 100)),
  place_below: drawing(140, 140, block(70, 40), ball(70, 102)),
  place_front: drawing(140, 140, car(2), ball(118, 86)),
  place_behind: drawing(140, 140, ball(22, 86), car(50)),
};

function ball(x: number, y: number): string {
  return solid("yellow", round(x, y, 24)) + disc(x - 8, y - 9, 5, { fill: "#fff", opacity: 0.8 });
}

function block(x: number, y: number): string {
  return solid("white", `M${x - 36} ${y - 20}h72v40h-72Z`, 12);
}

function car(x: number): string {
  return turned(icon("automobile", x, 26, 88), 0, x + 44, 70, true);
}
