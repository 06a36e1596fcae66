/*
 * Draws the plane, the strips of land beneath it, and the cannon with its wheel, tower and
 * floating block. Small helpers return SVG text for single parts, and the drawings join these in
 * painting order, later parts over earlier ones. The tower is built once as the module loads,
 * before the table that refers to it.
 */
import { box, type Drawing, disc, drawing, type HueName, icon, line, polygon, solid, tag } from "../drawing";
import { type Standing, strip } from "../strip";

/** Keys come without "_png". */
export const groups = ["game_airplane", "game_artillery"];

const ellipse = (cx: number, cy: number, rx: number, ry: number, look: Record<string, string | number>) =>
  tag("ellipse", { cx, cy, rx, ry, ...look });

/** It looks to the right; the card that it carries covers its middle. */
function plane(): Drawing {
  // The lion comes before the blue rim and the yellow body, which hide its lower part, so that it
  // seems to sit inside. The wheels come last, over the red part below the body.
  return drawing(
    360,
    240,
    ellipse(346, 122, 9, 74, { fill: "#fff", opacity: 0.75 }),
    solid("red", "M22 112L8 40Q30 28 52 44L96 100Z", 8),
    icon("lion", 206, 2, 92),
    solid("blue", "M214 84Q252 104 306 84L312 100H208Z", 6),
    solid("yellow", "M14 116Q20 78 90 72H270Q334 78 334 122T270 176H130Q50 168 14 116Z", 4),
    ellipse(160, 86, 108, 6, { fill: "#fff", opacity: 0.55 }),
    solid("red", "M322 100Q352 104 352 122T322 144Z", 4),
    solid("red", "M96 176H250Q244 206 206 206H136Q106 206 96 176Z", 6),
    ...[140, 208].map((x) => disc(x, 212, 20, { fill: "#2b3a67" }) + disc(x, 212, 8, { fill: "#fff" })),
  );
}

/** Land to fly over. */
const land = (...things: Standing[]) =>
  strip(
    240,
    things,
    { colors: ["#a4e06a", "#7ccb46"], y: 110, by: 26, count: 2 },
    { colors: ["#7fd04a", "#4fa92f"], y: 176, by: 14, count: 3 },
  );

/**
 * Three bars through the middle make six spokes. Each reaches 0.78 of the radius, a little past
 * the light disc's 0.74, so that no gap shows at the rim: with a radius of 62 that is 48.4 against
 * 45.9. The hub is painted last and covers the crossing.
 */
const wheel = (x: number, y: number, r: number) =>
  solid("brown", polygon(x, y, 40, r)) +
  disc(x, y, r * 0.74, { fill: "#ffd59a" }) +
  [0, 60, 120]
    .map((angle) =>
      box(x - r * 0.78, y - 5, r * 1.56, 10, 5, { fill: "#8a5230", transform: `rotate(${angle} ${x} ${y})` }),
    )
    .join("") +
  solid("yellow", polygon(x, y, 30, r * 0.24));

/**
 * Here x and y are the upper left corner. The tower's top stones run from y 8 to 44 and its body
 * starts at 40, so the body covers their lower edges and no gap is left.
 */
const stone = (x: number, y: number, width: number, hue: HueName) =>
  solid(hue, `M${x} ${y}h${width}v36h${-width}Z`, 8);

/** What the cannon stands on. */
const tower = drawing(
  300,
  170,
  ...[0, 110, 220].map((x) => stone(x + 10, 8, 60, "cream")),
  solid("cream", "M10 40H290V170H10Z", 8),
  ...[
    [40, 64, 70],
    [180, 64, 80],
    [100, 116, 84],
    [230, 116, 40],
  ].map(([x, y, width]) => box(x!, y!, width!, 30, 10, { fill: "#e3c384", opacity: 0.7 })),
);

/**
 * The wheel's radius of 62 around 65 leaves 3 on each side of its 130. In the floating block the
 * strings end at 78 while the plank starts at 76 and is painted later, which hides their ends.
 */
export const flyingThings: Record<string, Drawing> = {
  feiji: plane(),
  feiji_land0: land(
    ["house-with-garden", 250, 130, 150],
    ["deciduous-tree", 430, 130, 120],
    ["ewe", 900, 140, 80],
  ),
  feiji_land1: land(
    ["evergreen-tree", 160, 130, 130],
    ["evergreen-tree", 270, 140, 100],
    ["castle", 880, 146, 146],
  ),
  feiji_land2: land(
    ["tractor", 240, 140, 110],
    ["sunflower", 720, 140, 90],
    ["deciduous-tree", 1010, 130, 140],
  ),
  /** The cannon points to the right, for it is turned to where it aims. */
  paotong: drawing(
    200,
    100,
    solid("blue", "M30 14Q100 2 168 16V84Q100 98 30 86Q4 76 4 50T30 14Z", 6),
    solid("blue", "M164 6H192V94H164Z", 8),
    ellipse(90, 26, 54, 7, { fill: "#fff", opacity: 0.45 }),
  ),
  paolun: drawing(130, 130, wheel(65, 65, 62)),
  paotai: tower,
  /** Two balloons hold it up. */
  dangban: drawing(
    110,
    110,
    ...[30, 80].flatMap((x, i) => [
      line(`M${x} 54V78`, "#fff", 4),
      solid(i ? "yellow" : "pink", `M${x} 2a22 26 0 1 1 0 52a22 26 0 1 1 0 -52Z`),
      ellipse(x - 8, 18, 5, 8, { fill: "#fff", opacity: 0.6 }),
    ]),
    solid("brown", "M8 76H102V104H8Z", 10),
    line("M24 84H70M50 96H92", "#e2ad7c", 4, { opacity: 0.7 }),
  ),
};
