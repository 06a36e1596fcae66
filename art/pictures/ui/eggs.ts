import { type Drawing, disc, drawing, line, solid, tag } from "../drawing";

/** A golden egg in two halves, which lie upon each other as they are. Keys come without "_png". */
export const groups = ["game_egg"];

const WIDTH = 240;
const HEIGHT = 310;
const TEETH = 8;

const shape = "M120 5C196 5 235 112 235 186S186 305 120 305 5 260 5 186 44 5 120 5Z";

const crack = Array.from(
  { length: TEETH + 1 },
  (_, i) => `L${(i * WIDTH) / TEETH} ${i % 2 ? 182 : 210}`,
).join("");

const spots = [
  [176, 92, 13],
  [62, 158, 11],
  [146, 148, 9],
  [190, 176, 8],
  [72, 248, 13],
  [172, 250, 10],
].map(([x, y, r]) => disc(x!, y!, r!, { fill: "#fff3b0", opacity: 0.75 }));

/** What the crack leaves of the egg on the side of this edge. */
function half(edge: number): Drawing {
  const kept = `M0 ${edge}${crack}V${edge}Z`;
  const shine = tag("ellipse", {
    cx: 76,
    cy: 82,
    rx: 15,
    ry: 32,
    fill: "#fff",
    opacity: 0.7,
    transform: "rotate(24 76 82)",
  });
  return drawing(
    WIDTH,
    HEIGHT,
    tag("clipPath", { id: "egg" }, tag("path", { d: shape })),
    tag("clipPath", { id: "kept", "clip-path": "url(#egg)" }, tag("path", { d: kept })),
    tag(
      "g",
      { "clip-path": "url(#kept)" },
      solid("yellow", shape),
      ...spots,
      shine,
      line(`M0 210${crack}`, "#fff8d0", 9),
    ),
  );
}

export const eggThings: Record<string, Drawing> = {
  jindanShang: half(0),
  jindanXia: half(HEIGHT),
};
