import type { Spot } from "#skins/english/stickSpots";
import { box, type Drawing, disc, type HueName, hues, icon, line, shade, solid, tag } from "../drawing";
import { type Pair, type Place, scene } from "../scenes";
import { each, moved, oval, slab, tube } from "../shapes";
import { clouds, flat, patch } from "../topicPlaces";

// Everything here is measured on the stage, as the spots are. Out of doors the sun, the clouds and the bird pass above
// y = 170, so props stay below it; and whatever stands behind a spot is dark enough for a white shape.

const LEFT = 213;
const TOP = 125;

export const stage = (place: Place, ...props: string[]): Drawing =>
  scene({ ...place, props: moved(LEFT, TOP, 1, ...props) });

/** A piece of a topic's place, shifted from where it stands there. */
export const borrowed = (part: string, right = 0, down = 0) => moved(right - LEFT, down - TOP, 1, part);

export const times = (count: number, one: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => one(i)).join("");

export const put = (name: string, x: number, foot: number, size: number) =>
  icon(name, x - size / 2, foot - size * 0.94, size);

/** From edge to edge of the widest screen. */
export function band(y: number, height: number, colors: Pair): string {
  const { defs, fill } = shade(`band${y}`, ...colors);
  return defs + box(-LEFT, y, 1760, height, 0, { fill });
}

export const stripe = (y: number, color: string, width: number, dashes?: string) =>
  line(`M${-LEFT} ${y}h1760`, color, width, { "stroke-dasharray": dashes });

// Land and water
const GRASS: Pair = ["#86cf50", "#4a9c2f"];
const WATER: Pair = ["#3fb0ee", "#2384d6"];

export const land = (y: number, near = GRASS, far: Pair = ["#7fc78a", "#62b070"]): Place => ({
  sky: ["#3fa5f0", "#8fd0fa"],
  far: clouds,
  hills: [
    [far, 925 - y, 26],
    [near, 875 - y, 8],
  ],
});

const ripples = (...places: number[]) =>
  each(places, (x, y) => line(`M${x} ${y}q12 -10 24 0t24 0`, "#bfe8ff", 4, { opacity: 0.6 }));

export const pond = (x: number, y: number, rx: number, ry: number, color = "#38a5e8") =>
  patch(x, y + 3, rx + 16, ry + 12, "#e2c98a") +
  patch(x, y, rx, ry, color) +
  ripples(x - rx * 0.85, y, x + rx * 0.6, y + ry * 0.3);

export const shore = (y: number, height: number) =>
  band(y, height, WATER) + ripples(60, y + 50, 250, y + 80, 880, y + 70, 1100, y + 40, 1240, y + 76);

export const road = (y: number, height: number) =>
  band(y, height, ["#737d9c", "#5f6886"]) +
  stripe(y, "#d9d2c0", 8) +
  stripe(y + height, "#d9d2c0", 8) +
  stripe(y + height / 2, "#ffd95c", 5, "50 44");

/** Bare ground under a spot. */
export const pad = ([x, foot, size]: Spot, color: string) =>
  patch(x, foot - 4, size * 0.66, size * 0.14, color);

/** A flat-topped rock to stand on. */
export const rock = ([x, foot, size]: Spot, height: number, hue: HueName = "gray") =>
  solid(
    hue,
    `M${x - size * 0.45} ${foot + 6}h${size * 0.9}l${size * 0.14} ${height * 0.45}l${size * 0.1} ${height * 0.55}h${-size * 1.4}l${size * 0.12} ${-height * 0.6}Z`,
    22,
  );

// Plants
export const bush = (x: number, foot: number, r: number, hue: HueName = "green") =>
  oval(hue, x - r, foot - r * 0.6, r * 0.75, r * 0.6) +
  oval(hue, x + r, foot - r * 0.6, r * 0.75, r * 0.6) +
  oval(hue, x, foot - r * 0.85, r, r * 0.85);

const crown = (x: number, y: number, r: number, leaves: HueName = "green") =>
  each([-0.5, 0.3, 0.5, 0.3, -0.42, -0.36, 0.42, -0.36, 0, -0.5], (dx, dy) =>
    oval(leaves, x + dx * r, y + dy * r, r * 0.52),
  ) + oval(leaves, x, y + r * 0.08, r * 0.66);

const trunk = (x: number, top: number, foot: number) =>
  patch(x, foot, 70, 12, "#12324a", 0.15) +
  solid(
    "brown",
    `M${x - 28} ${foot}Q${x - 12} ${foot - 60} ${x - 18} ${top}h36Q${x + 12} ${foot - 60} ${x + 28} ${foot}Z`,
    6,
  );

/** The spot hangs in its crown, among small fruit of its kind. */
export const fruitTree = ([x, foot]: Spot, fruit: HueName, ground: number, r: number, leaves?: HueName) =>
  trunk(x, foot, ground) +
  crown(x, foot - 58, r, leaves) +
  each([-0.78, 0.34, -0.66, -0.42, 0.1, -0.8, 0.7, -0.36, 0.76, 0.4], (dx, dy) =>
    oval(fruit, x + dx * r, foot - 58 + dy * r, 11),
  );

/** A tree at `x` holds out a branch for the spot. */
export const perch = ([at, foot, size]: Spot, x: number, ground: number) =>
  trunk(x, 260, ground) +
  tube(
    "brown",
    `M${x} ${foot + 34}Q${(x + at) / 2} ${foot + 4} ${at + Math.sign(at - x) * size * 0.5} ${foot + 6}`,
    18,
  ) +
  crown(x + Math.sign(x - at) * 20, 268, 105);

export const flowers = (...places: number[]) =>
  each(places, (x, y) => put(x % 20 ? "tulip" : "sunflower", x, y, 54));

export const hay = ([x, foot]: Spot) =>
  slab("tan", x - 66, foot + 6, 132, 66, 18) +
  line(`M${x - 34} ${foot}v78M${x + 34} ${foot}v78`, "#a8703a", 5);

// Things that are built
export const awning = (x: number, y: number, count: number, hue: HueName, width = 60) =>
  times(count, (i) =>
    solid(i % 2 ? "cream" : hue, `M${x + i * width} ${y}h${width}v44a${width / 2} 22 0 0 1 ${-width} 0Z`),
  );

export const plank = (x: number, y: number, width: number) => slab("tan", x, y + 4, width, 10, 10);

export const wheel = (x: number, y: number, r: number) =>
  oval("black", x, y, r) + oval("yellow", x, y, r * 0.42);

/** So many dots, in rows of five, to count. */
export const dots = (count: number, x: number, y: number, pitch: number) =>
  times(count, (i) => {
    const inRow = Math.min(5, count - 5 * Math.floor(i / 5));
    return disc(x + ((i % 5) - (inRow - 1) / 2) * pitch, y + Math.floor(i / 5) * pitch, pitch * 0.38, {
      fill: "#fff4d6",
    });
  });

/** A house front with its trade's sign on the gable. */
export const front = (x: number, width: number, hue: HueName, sign: string) =>
  box(x - width / 2, 270, width, 210, 6, { fill: hues[hue][1] }) +
  box(x - width / 2 + 18, 306, width - 36, 174, 16, { fill: hues[hue][2], opacity: 0.55 }) +
  solid("rust", `M${x - width / 2 - 6} 272l34 -56h${width - 56}l34 56Z`, 10) +
  oval("cream", x, 232, 48) +
  icon(sign, x - 34, 198, 68);

/** A playing field, seen from its end. */
export const court = (x: number, y: number, width: number, height: number, color: string) =>
  tag("path", {
    d: `M${x - width * 0.4} ${y}h${width * 0.8}l${width * 0.1} ${height}h${-width}Z`,
    fill: color,
    stroke: "#fff4d6",
    "stroke-opacity": 0.7,
    "stroke-width": 4,
    "stroke-linejoin": "round",
  });

export const net = (x: number, y: number, width: number, height: number, foot: number) =>
  flat(`M${x - width / 2} ${y}h${width}v${height}h${-width}Z`, "#2b3a67", 0.3) +
  times(Math.floor(width / 14), (i) => line(`M${x - width / 2 + i * 14} ${y}v${height}`, "#2b3a67", 1.5)) +
  tube("navy", `M${x - width / 2} ${foot}V${y}h${width}V${foot}`, 7);

/** A round board behind the spot. */
export const roundel = ([x, foot, size]: Spot, hue: HueName) =>
  oval("yellow", x, foot - 0.44 * size, size * 0.66 + 10) +
  disc(x, foot - 0.44 * size, size * 0.66, { fill: hues[hue][1] });
