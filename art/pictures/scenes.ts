import { box, type Drawing, disc, drawing, icon, shade, tag } from "./drawing";
import { moved } from "./shapes";
import { topicPlaces } from "./topicPlaces";

/**
 * Backgrounds. The stage shows the middle 1334 x 750 units of these 1760 x 1000; longer and squarer screens show
 * more, so nothing that matters stands at the edges.
 */
const WIDTH = 1760;
const HEIGHT = 1000;

export type Pair = [top: string, bottom: string];

export interface Place {
  sky: Pair;
  /** From far to near, each [colours, height of its edge above the lower end, how much it waves]. */
  hills?: [colors: Pair, edge: number, wave: number][];
  /** Soft dots in the sky, as on wrapping paper. */
  dots?: string;
  /** More shapes: behind the hills, and upon them. */
  far?: string;
  ground?: string;
  /** The same for what a plain background leaves out. */
  skyProps?: string;
  props?: string;
  /** What else is different on the plain background. */
  plain?: Partial<Place>;
  /** Icons standing on their lower edge: [name, middle, foot, size]. */
  things?: [name: string, x: number, y: number, size: number][];
}

/** A long smooth wave across the picture; `turn` shifts it, so that no two are alike. */
function hill([top, bottom]: Pair, edge: number, wave: number, turn: number): string {
  const step = WIDTH / 8;
  const ridge = Array.from({ length: 9 }, (_, i) => {
    const angle = i * 0.9 + turn * 2.1;
    return {
      x: i * step,
      y: HEIGHT - edge + wave * Math.sin(angle),
      rise: (wave * 0.9 * Math.cos(angle)) / 3,
    };
  });
  const curves = ridge.slice(1).map(({ x, y, rise }, i) => {
    const from = ridge[i]!;
    const points = [from.x + step / 3, from.y + from.rise, x - step / 3, y - rise, x, y];
    return `C${points.map((n) => n.toFixed(1)).join(" ")}`;
  });
  const { defs, fill } = shade(`hill${turn}`, top, bottom);
  return defs + tag("path", { d: `M0 ${ridge[0]!.y.toFixed(1)}${curves.join("")}V${HEIGHT}H0Z`, fill });
}

function spots(color: string, { least = 8, faintest = 0.25 } = {}): string {
  // Steps of these two lengths spread them evenly and never line up.
  return Array.from({ length: 110 }, (_, i) => {
    const x = ((i * 0.7548777) % 1) * WIDTH;
    const y = ((i * 0.5698403) % 1) * HEIGHT;
    const opacity = faintest + ((i * 3) % 4) * 0.08;
    const radius = least * (1 + ((i * 7) % 13) / 8);
    return disc(Math.round(x), Math.round(y), radius, { fill: color, opacity });
  }).join("");
}

/** What stands higher up floats or hangs, and throws no shadow. */
const GROUND = 640;

const shadow = (cx: number, cy: number, size: number) =>
  tag("ellipse", { cx, cy, rx: size * 0.36, ry: size * 0.07, fill: "#12324a", opacity: 0.16 });

export function scene(place: Place): Drawing {
  const { sky, hills = [], dots, far = "", ground = "", skyProps = "", props = "", things = [] } = place;
  const air = shade("sky", ...sky);
  return drawing(
    WIDTH,
    HEIGHT,
    air.defs,
    tag("rect", { width: WIDTH, height: HEIGHT, fill: air.fill }),
    dots ? spots(dots) : "",
    far,
    skyProps,
    ...hills.map(([colors, edge, wave], i) => hill(colors, edge, wave, i)),
    ground,
    props,
    ...things.map(
      ([name, x, y, size]) =>
        (y > GROUND ? shadow(x, y - size * 0.02, size) : "") +
        icon(name, x - size / 2, y - size * 0.96, size),
    ),
  );
}

const blue: Pair = ["#59bdf7", "#d3f1ff"];
const meadow: Place["hills"] = [
  [["#c4ec7a", "#8fd35a"], 520, 46],
  [["#a8e069", "#6fc046"], 380, 40],
  [["#86cf50", "#4a9c2f"], 230, 34],
];
const cloud = (x: number, y: number, size: number): Place["things"] => [["cloud", x, y, size]];

/** A room: a wall with a soft pattern, a skirting board and a floor. */
const room = (wall: Pair, floor: Pair, dots: string, things: Place["things"]): Place => {
  const ground = shade("floor", ...floor);
  return {
    sky: wall,
    dots,
    far:
      ground.defs +
      box(0, 690, WIDTH, 310, 0, { fill: ground.fill }) +
      box(0, 678, WIDTH, 18, 0, { fill: "#fff" }),
    things,
  };
};

const places = {
  /** The launch screen: a light that many things can stand before. */
  launchBg: {
    sky: blue,
    hills: meadow,
    things: [
      ["deciduous-tree", 330, 720, 250],
      ["deciduous-tree", 1480, 690, 210],
      ["evergreen-tree", 1590, 760, 240],
      ["tulip", 1500, 828, 76],
      ["mushroom", 1186, 826, 76],
      ...cloud(470, 270, 170)!,
      ...cloud(1290, 230, 130)!,
    ],
  },
  /** The sky that the plane flies in, and night. */
  skyBg: {
    sky: ["#59bdf7", "#e6f8ff"],
    things: [...cloud(380, 330, 190)!, ...cloud(1250, 250, 150)!, ...cloud(860, 480, 120)!],
  },
  nightBg: {
    sky: ["#2c3f8f", "#7d7fd6"],
    far: spots("#fff3b0", { least: 2, faintest: 0.6 }),
    hills: [
      [["#5a5fb8", "#454a9a"], 360, 40],
      [["#474c9d", "#343a80"], 210, 30],
    ],
    things: [["crescent-moon", 800, 280, 120]],
  },
} satisfies Record<string, Place>;

/** The classroom of each course, behind its instruction card. */
const classrooms: Record<string, Pair> = {
  zimu: ["#ffc9dd", "#ffeaf2"],
  pinyin: ["#bdeccb", "#ecfbef"],
  math: ["#b5ddff", "#eaf6ff"],
  shizi: ["#ffdfa3", "#fff5df"],
};

/** Quiet grounds for question games: paper with dots and one strip of land. */
const papers: [paper: Pair, land: Pair][] = [
  [
    ["#ffe9bd", "#ffd07a"],
    ["#9bdb58", "#74bf3c"],
  ],
  [
    ["#cdeeff", "#94d8fb"],
    ["#8fd960", "#63b63b"],
  ],
  [
    ["#e9dcff", "#c9b0fb"],
    ["#b692f2", "#8e66da"],
  ],
  [
    ["#d9f7cf", "#a9e28e"],
    ["#74c458", "#4f9f39"],
  ],
  [
    ["#ffdfe9", "#ffb4cf"],
    ["#ff8fb8", "#e8659a"],
  ],
  [
    ["#cff6f1", "#93e3d8"],
    ["#52c2b3", "#31998c"],
  ],
  [
    ["#fff1c9", "#ffdf85"],
    ["#ffb650", "#ee8f26"],
  ],
  [
    ["#d8e6ff", "#a9c6ff"],
    ["#7b9df0", "#5376d0"],
  ],
  [
    ["#ffe1cf", "#ffbd98"],
    ["#f7915f", "#d96d3b"],
  ],
  [
    ["#e5f5c8", "#c3e58a"],
    ["#8cc64b", "#659f2c"],
  ],
];

export const backgrounds: Record<string, Drawing> = Object.fromEntries([
  ...Object.entries<Place>(places).map(([name, place]) => [name, scene(place)]),
  ...Object.entries(topicPlaces).map(([topic, place]) => [`${topic}Bg`, scene(place)]),
  ...Object.entries(classrooms).map(([course, wall]) => [
    `${course}Teachingbg`,
    scene(
      room(wall, ["#e6bd92", "#c9935f"], "#fff", [
        ["potted-plant", 1530, 780, 180],
        ["books", 1400, 790, 110],
      ]),
    ),
  ]),
]);

const paper = ([sky, land]: (typeof papers)[number]) =>
  scene({ sky, dots: "#fff", hills: [[land, 205, 26]] });

/** "dsbg01" to "dsbg10" */
export const grounds: Record<string, Drawing> = Object.fromEntries(
  papers.map((colors, i) => [`dsbg${String(i + 1).padStart(2, "0")}`, paper(colors)]),
);

/** A topic's place with nothing in it, for games that fill the screen with pieces. */
export function plainGround(topic: string): Drawing {
  const place = topicPlaces[topic]!;
  return scene({ ...place, skyProps: "", props: "", things: [], ...place.plain });
}

/** The middle of that, for games that are held upright. */
export function uprightGround(topic: string): Drawing {
  const factor = WIDTH / HEIGHT;
  return drawing(HEIGHT, WIDTH, moved((HEIGHT - WIDTH * factor) / 2, 0, factor, plainGround(topic).svg));
}
