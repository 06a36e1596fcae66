/*
 * Composes scenes from named pictures: emblems of three things that hop in turn, and wide stages
 * with plants, buildings and clouds. The small helpers give each picture a size and an idle
 * motion, then `emblem` and `panorama` place the results in one design. All of it is built once,
 * when the module loads, so a wrong entry shows up on import and not when its scene is needed.
 */
import { drawing, icon } from "../pictures/drawing";
import { toys } from "./courses";
import { type Design, standing, thing, together } from "./design";
import { bend, float, loop, once, sway, type Tracks, through } from "./motions";
import { pairs as keys } from "./pairs";
import { oval, soft } from "./soft";

/**
 * The last hop starts at 800 and ends 681 ms later, at 1481, which leaves 219 ms of rest. A start
 * above 1018 would put its last key on or past this end.
 */
const GREETING_MS = 1700;

/** One hop, which begins so late. */
function hopAt(start: number): Tracks[string] {
  // Times and values alternate. With start 0, the heights 0, 0, -38, 0, 0 get keys at 0, 1, 171,
  // 341, 511, 681 and 1700. The added 1 keeps the first key of the hop apart from the one at 0,
  // and ending on the first value leaves the thing at rest.
  const at = (...values: number[]) =>
    keys(
      0,
      values[0]!,
      ...values.flatMap((value, i) => [start + 1 + i * 170, value]),
      GREETING_MS,
      values[0]!,
    );
  // The tracks share their moments: wide and low before the leap, narrow and tall at its top, wide
  // again on landing.
  return { y: at(0, 0, -38, 0, 0), scaleX: at(1, 1.08, 0.95, 1.07, 1), scaleY: at(1, 0.88, 1.06, 0.92, 1) };
}

/** A large thing behind two small ones, on a patch of ground. They greet by hopping one after the other. */
function emblem(things: (string | Design)[], ground = "#8ed957"): Design {
  // The order of `things` decides the place: large in the middle, then left, then right. That is
  // why `numbers` lists two, one, three to read 1 2 3.
  const places = [
    { x: 0, y: -48, size: 184 },
    { x: -92, y: -12, size: 124 },
    { x: 92, y: -12, size: 124 },
  ];
  // `ground` needs a # and six hex digits, since `shade` reads pairs at positions 1, 3 and 5; a
  // short form such as #abc would give NaN.
  const patch = drawing(330, 76, soft(oval(165, 38, 160, 35), ground));
  const group = together({ width: 330, height: 240 }, [
    { design: standing(patch), x: 0, y: 8 },
    ...places.map(({ x, y, size }, i) => {
      // With fewer than three things this is undefined, and reading its height below throws; a
      // fourth is ignored.
      const one = things[i]!;
      const design = typeof one === "string" ? thing(one, size) : one;
      // Brings a design of any height to the size of its place: one 150 high is enlarged by 184 /
      // 150, about 1.23, in the middle.
      return { design, x, y, scale: size / design.height };
    }),
  ]);
  // The numbers in the keys match places in the list above, where the patch is 0. Left hops first,
  // the middle 400 ms later, then right, so each starts before the last has landed fully.
  return {
    ...group,
    motions: { idle: once(GREETING_MS, { "2all": hopAt(0), "1all": hopAt(400), "3all": hopAt(800) }) },
  };
}

const [one, two, three] = toys("1 2 3", "number", 150) as [Design, Design, Design];

/** The emblems of the English topics. */
export const topics: Record<string, Design> = {
  fruit: emblem(["red-apple", "grapes", "banana"]),
  animals: emblem(["giraffe", "elephant", "tiger"], "#e9c96a"),
  numbers: emblem([two, one, three], "#c9b2ff"),
  colors: emblem(["artist-palette", "crayon", "paintbrush"], "#ffb3d6"),
  food: emblem(["hamburger", "soft-ice-cream", "shortcake"], "#ffe9b8"),
  family: emblem(["woman", "man", "girl"], "#ffc9a3"),
  ocean: emblem(["spouting-whale", "octopus", "tropical-fish"], "#59bdf7"),
  jobs: emblem(["firefighter", "cook", "health-worker"], "#b9c8ee"),
  farm: emblem(["cow", "rooster", "pig"]),
  traffic: emblem(["airplane", "automobile", "bus"], "#aab2c4"),
  sports: emblem(["soccer-ball", "basketball", "ping-pong"]),
  body: emblem(["waving-hand", "ear", "foot"], "#8fe3d4"),
  home: emblem(["house-with-garden", "couch-and-lamp", "bed"], "#e8b878"),
  park: emblem(["ferris-wheel", "carousel-horse", "playground-slide"], "#ffb3d6"),
};

/**
 * `panorama` moves the origin from the upper left to the middle of the lower edge: a tree at 70,
 * 392 lands at -597, -358.
 */
const [WIDTH, HEIGHT] = [1334, 750];

/**
 * The bend grows as the plant shrinks: 200 / 230 is about 0.87 for a tree, 200 / 76 about 2.63 for
 * a tulip.
 */
const rooted = (name: string, size: number) => thing(name, size, { idle: bend(4000, 200 / size) });
/**
 * No tracks, yet an idle of the same 4000 ms as the other things on a stage.
 */
const built = (name: string, size: number) => thing(name, size, { idle: loop(4000, {}) });
const afloat = (name: string, size: number) => thing(name, size, { idle: float(4000, 8) });

/**
 * The water is smaller than the sand and 2 higher, which leaves a rim of 9 at the back and 13 in
 * front.
 */
const pond = standing(
  drawing(460, 100, soft(oval(230, 50, 226, 46), "#f7e7b4"), soft(oval(230, 48, 204, 35), "#59bdf7")),
  { idle: loop(4000, {}) },
);

/** What stands in one stage of the English world, from its upper left: between the topics, and before the road. */
const panorama = (...things: [design: Design, x: number, foot: number][]): Design =>
  together(
    { width: WIDTH, height: HEIGHT },
    things.map(([design, x, foot], i) => ({
      design,
      x: x - WIDTH / 2,
      y: foot - HEIGHT,
      ahead: (i * 0.37) % 1,
    })),
    4000,
  );

const cloud = (size: number) => standing(drawing(size, size, icon("cloud", 0, 0, size)));
/**
 * Height returns to 0, so the loop closes without a jump. The periods 9000 and 13000 meet again
 * only after 117 seconds.
 */
const drift = (ms: number) => loop(ms, { all: { x: sway(ms, 60), y: through(ms, 0, -8, 0) } });

/** From the wood, by the village and the shore, through the town to the fair. */
export const world: Record<string, Design> = {
  shouye01: panorama(
    [rooted("deciduous-tree", 230), 70, 392],
    [rooted("palm-tree", 200), 560, 398],
    [rooted("deciduous-tree", 190), 1020, 398],
    [rooted("tulip", 76), 470, 660],
    [rooted("sunflower", 104), 570, 680],
    [built("mushroom", 76), 1010, 650],
    [built("snail", 60), 1090, 680],
  ),
  shouye02: panorama(
    [rooted("evergreen-tree", 190), 146, 398],
    [built("hut", 170), 606, 402],
    [rooted("evergreen-tree", 210), 1066, 398],
    [rooted("blossom", 76), 130, 650],
    [rooted("tulip", 84), 220, 680],
    [built("basket", 90), 620, 660],
    [rooted("hibiscus", 76), 1060, 660],
  ),
  shouye03: panorama(
    [rooted("palm-tree", 230), 192, 398],
    [built("hospital", 170), 652, 402],
    [built("tractor", 140), 1112, 402],
    [pond, 440, 696],
    [afloat("sailboat", 110), 380, 662],
    [afloat("duck", 60), 540, 666],
    [rooted("sheaf-of-rice", 96), 1090, 670],
    [rooted("sunflower", 104), 1190, 684],
  ),
  shouye04: panorama(
    [built("office-building", 200), 238, 402],
    [built("stadium", 170), 698, 402],
    [built("school", 180), 1158, 402],
    [built("fountain", 110), 240, 680],
    [built("goal-net", 100), 700, 670],
    [rooted("tulip", 80), 1150, 660],
  ),
  shouye05: panorama(
    [rooted("deciduous-tree", 210), 284, 398],
    [built("circus-tent", 190), 744, 402],
    [built("castle", 230), 1214, 402],
    [afloat("balloon", 90), 770, 220],
    [rooted("blossom", 76), 290, 660],
    [rooted("hibiscus", 80), 740, 670],
    [rooted("tulip", 80), 1110, 680],
  ),
  shouyeyun: { ...cloud(170), motions: { yun01: drift(9000), yun02: drift(13000) } },
};
