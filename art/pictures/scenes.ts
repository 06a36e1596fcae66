import { box, type Drawing, disc, drawing, icon, line, shade, tag } from "./drawing";

/**
 * Backgrounds. The stage shows the middle 1334 x 750 units of these 1760 x 1000; longer and squarer screens show
 * more, so nothing that matters stands at the edges.
 */
const WIDTH = 1760;
const HEIGHT = 1000;

type Pair = [top: string, bottom: string];
type Size = [width: number, height: number];

interface Place {
  sky: Pair;
  /** From far to near, each [colours, height of its edge above the lower end, how much it waves]. */
  hills?: [colors: Pair, edge: number, wave: number][];
  /** Soft dots in the sky, as on wrapping paper. */
  dots?: string;
  /** More shapes: between the sky and the hills, and before everything. */
  far?: string;
  near?: string;
  /** Icons standing on their lower edge: [name, middle, foot, size]. */
  things?: [name: string, x: number, y: number, size: number][];
}

/** A long smooth wave across the picture; `turn` shifts it, so that no two are alike. */
function hill([top, bottom]: Pair, edge: number, wave: number, turn: number, [width, height]: Size): string {
  const step = width / 8;
  const ridge = Array.from({ length: 9 }, (_, i) => {
    const angle = i * 0.9 + turn * 2.1;
    return {
      x: i * step,
      y: height - edge + wave * Math.sin(angle),
      rise: (wave * 0.9 * Math.cos(angle)) / 3,
    };
  });
  const curves = ridge.slice(1).map(({ x, y, rise }, i) => {
    const from = ridge[i]!;
    const points = [from.x + step / 3, from.y + from.rise, x - step / 3, y - rise, x, y];
    return `C${points.map((n) => n.toFixed(1)).join(" ")}`;
  });
  const { defs, fill } = shade(`hill${turn}`, top, bottom);
  return defs + tag("path", { d: `M0 ${ridge[0]!.y.toFixed(1)}${curves.join("")}V${height}H0Z`, fill });
}

function spots(color: string, [width, height]: Size, { least = 8, faintest = 0.25 } = {}): string {
  // Steps of these two lengths spread them evenly and never line up.
  return Array.from({ length: 110 }, (_, i) => {
    const x = ((i * 0.7548777) % 1) * width;
    const y = ((i * 0.5698403) % 1) * height;
    const opacity = faintest + ((i * 3) % 4) * 0.08;
    const radius = least * (1 + ((i * 7) % 13) / 8);
    return disc(Math.round(x), Math.round(y), radius, { fill: color, opacity });
  }).join("");
}

/** What stands higher up floats or hangs, and throws no shadow. */
const GROUND = 640;

const shadow = (cx: number, cy: number, size: number) =>
  tag("ellipse", { cx, cy, rx: size * 0.36, ry: size * 0.07, fill: "#12324a", opacity: 0.16 });

function scene(place: Place, size: Size = [WIDTH, HEIGHT]): Drawing {
  const { sky, hills = [], dots, far = "", near = "", things = [] } = place;
  const [width, height] = size;
  const air = shade("sky", ...sky);
  return drawing(
    width,
    height,
    air.defs,
    tag("rect", { width, height, fill: air.fill }),
    dots ? spots(dots, size) : "",
    far,
    ...hills.map(([colors, edge, wave], i) => hill(colors, edge, wave, i, size)),
    ...things.map(
      ([name, x, y, size]) =>
        (y > GROUND ? shadow(x, y - size * 0.02, size) : "") +
        icon(name, x - size / 2, y - size * 0.96, size),
    ),
    near,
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

const bubbles = [
  [300, 300, 26],
  [344, 240, 14],
  [1420, 420, 30],
  [1470, 340, 17],
  [1390, 300, 11],
  [760, 180, 16],
  [1010, 250, 12],
]
  .map(([x, y, r]) =>
    disc(x!, y!, r!, { fill: "#fff", "fill-opacity": 0.22, stroke: "#fff", "stroke-width": 3, opacity: 0.7 }),
  )
  .join("");

const rainbow = ["#ff6b6b", "#ffa94d", "#ffe066", "#8ce99a", "#74c0fc", "#b197fc"]
  .map((color, i) =>
    disc(880, 760, 560 - i * 44, { fill: "none", stroke: color, "stroke-width": 45, opacity: 0.75 }),
  )
  .join("");

const road = (y: number) =>
  box(0, y, WIDTH, 150, 0, { fill: "#8b93ab" }) +
  box(0, y, WIDTH, 10, 0, { fill: "#c9cede" }) +
  line(`M0 ${y + 78}H${WIDTH}`, "#fff", 9, { "stroke-dasharray": "70 60", opacity: 0.85 });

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
  fruitBg: {
    sky: blue,
    hills: meadow,
    things: [
      ["deciduous-tree", 300, 730, 300],
      ["deciduous-tree", 1470, 720, 300],
      ["basket", 1330, 850, 130],
      ["red-apple", 260, 610, 50],
      ["red-apple", 330, 560, 50],
      ["tangerine", 1440, 570, 50],
      ["tangerine", 1510, 620, 50],
      ["watermelon", 400, 880, 110],
    ],
  },
  animalBg: {
    sky: ["#ffcf6b", "#fff1c4"],
    hills: [
      [["#f4d98a", "#e2b95a"], 470, 30],
      [["#d8dc74", "#a9c04a"], 330, 34],
      [["#b3cf55", "#7aa534"], 200, 26],
    ],
    things: [
      ["palm-tree", 320, 700, 290],
      ["palm-tree", 1480, 720, 320],
      ["sun", 1250, 330, 150],
      ["cactus", 1380, 850, 120],
    ],
  },
  numbersBg: {
    sky: ["#b9a4ff", "#efe7ff"],
    dots: "#fff",
    hills: [
      [["#c9b3ff", "#a384ee"], 300, 30],
      [["#ab8df2", "#7f5bd6"], 180, 26],
    ],
    things: [
      ["balloon", 330, 520, 150],
      ["balloon", 1440, 470, 170],
    ],
  },
  colorsBg: {
    sky: ["#8fd8ff", "#fdf3ff"],
    far: rainbow,
    hills: [
      [["#ffd3e6", "#ff9ec6"], 380, 40],
      [["#b7ecd0", "#6fcf9f"], 240, 34],
    ],
    things: [
      ["artist-palette", 380, 860, 150],
      ["crayon", 1400, 870, 120],
    ],
  },
  foodBg: room(["#ffe3b0", "#fff4da"], ["#f3b56e", "#d98c48"], "#fff", [
    ["pot-of-food", 350, 760, 170],
    ["teapot", 1420, 760, 150],
    ["potted-plant", 1540, 770, 150],
  ]),
  familyBg: room(["#ffd6dc", "#fff0ee"], ["#e9b287", "#cb8a5c"], "#fff", [
    ["couch-and-lamp", 400, 780, 300],
    ["potted-plant", 1440, 780, 190],
    ["framed-picture", 1220, 400, 150],
  ]),
  homeBg: room(["#bfe7f7", "#eefaff"], ["#dcb48c", "#bd8a5c"], "#fff", [
    ["window", 420, 440, 210],
    ["potted-plant", 1500, 780, 190],
    ["teddy-bear", 330, 800, 140],
  ]),
  bodyBg: room(["#c3f0e3", "#f0fff9"], ["#9bdcc6", "#6bbd9f"], "#fff", [
    ["bathtub", 380, 790, 240],
    ["mirror", 1420, 500, 180],
    ["toothbrush", 1260, 480, 80],
  ]),
  oceanBg: {
    sky: ["#4cc6f2", "#1477c2"],
    far: bubbles,
    hills: [
      [["#2f9fd8", "#1f7fbd"], 360, 40],
      [["#f7dfa0", "#e2bd6c"], 190, 26],
    ],
    things: [
      ["coral", 330, 880, 200],
      ["coral", 1470, 860, 170],
      ["spiral-shell", 520, 920, 80],
      ["tropical-fish", 1340, 420, 90],
    ],
  },
  professionsBg: {
    sky: blue,
    hills: [
      [["#d9ecc9", "#b4d8a0"], 430, 14],
      [["#a9d97a", "#79bb4d"], 300, 12],
    ],
    near: road(850),
    things: [
      ["school", 340, 740, 270],
      ["hospital", 620, 720, 200],
      ["fire-engine", 1120, 760, 130],
      ["office-building", 1440, 740, 280],
      ["deciduous-tree", 1250, 750, 170],
    ],
  },
  trafficBg: {
    sky: blue,
    hills: [
      [["#c9e8ba", "#a4d489"], 430, 16],
      [["#9fd46b", "#6fb344"], 310, 12],
    ],
    near: road(820),
    things: [
      ["houses", 330, 720, 240],
      ["office-building", 1450, 720, 260],
      ["deciduous-tree", 1230, 730, 170],
      ["bus-stop", 560, 800, 120],
    ],
  },
  farmBg: {
    sky: blue,
    hills: meadow,
    things: [
      ["house-with-garden", 340, 700, 290],
      ["sheaf-of-rice", 1360, 830, 150],
      ["sunflower", 1480, 840, 170],
      ["deciduous-tree", 1560, 700, 230],
    ],
  },
  sportsBg: {
    sky: blue,
    hills: [
      [["#c7e9a8", "#9fd673"], 430, 12],
      [["#f08a5d", "#d9653a"], 300, 6],
      [["#8ed957", "#5cb234"], 240, 6],
    ],
    things: [
      ["stadium", 880, 590, 300],
      ["goal-net", 340, 820, 210],
      ["trophy", 1450, 830, 140],
    ],
  },
  parkBg: {
    sky: ["#7fd0ff", "#fff3f8"],
    hills: meadow,
    things: [
      ["ferris-wheel", 1420, 690, 330],
      ["circus-tent", 350, 700, 250],
      ["deciduous-tree", 560, 700, 150],
      ["fountain", 1200, 830, 130],
    ],
  },
  /** The sky that the plane flies in, and night. */
  skyBg: {
    sky: ["#59bdf7", "#e6f8ff"],
    things: [...cloud(380, 330, 190)!, ...cloud(1250, 250, 150)!, ...cloud(860, 480, 120)!],
  },
  nightBg: {
    sky: ["#2c3f8f", "#7d7fd6"],
    far: spots("#fff3b0", [WIDTH, HEIGHT], { least: 2, faintest: 0.6 }),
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

const paper = ([sky, land]: (typeof papers)[number], size?: Size) =>
  scene({ sky, dots: "#fff", hills: [[land, 205, 26]] }, size);

/** "dsbg01" to "dsbg10" */
export const grounds: Record<string, Drawing> = Object.fromEntries(
  papers.map((colors, i) => [`dsbg${String(i + 1).padStart(2, "0")}`, paper(colors)]),
);

/** For games that are held upright. */
export const uprightGrounds: Drawing[] = papers.slice(0, 3).map((colors) => paper(colors, [HEIGHT, WIDTH]));
