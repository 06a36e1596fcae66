/*
 * Builds the scenery behind the English topics, on a picture 1760 wide and 1000 high. Small
 * helpers return pieces of SVG as strings, and `topicPlaces` joins them into layers for each
 * topic: sky, far things, hills, ground and props, with a list of icons to stand among them.
 * Within a layer, what is joined later covers what came before. Several helpers are exported
 * because the stick pictures use them too, so a change here can show there as well. The pieces are
 * made once, when the module loads, which is why a constant has to be declared before those built
 * from it.
 */
import { box, disc, type HueName, hues, icon, line, shade, solid, tag, write } from "./drawing";
import type { Pair, Place } from "./scenes";
import { each, moved, oval, slab, tube, turnedOver } from "./shapes";

// Where the English topics play. The ground begins at HORIZON, props keep to the sides, and no sky or wall is so
// pale that a white silhouette is lost on it.

const WIDTH = 1760;
/**
 * Floors, wall tiles, stripes and several grounds are measured from here, but many props have
 * their feet written as plain numbers close to it, and these would not follow a change.
 */
const HORIZON = 630;

/**
 * A path in one even colour, without the shading of `solid`.
 */
export const flat = (d: string, fill: string, opacity = 1) => tag("path", { d, fill, opacity });
/**
 * The same for an ellipse, used for rugs, ponds, shadows and worn ground.
 */
export const patch = (cx: number, cy: number, rx: number, ry: number, fill: string, opacity = 1) =>
  tag("ellipse", { cx, cy, rx, ry, fill, opacity });

/** A mark every `step` units across the picture. */
export const across = (step: number, mark: (x: number, i: number) => string) =>
  Array.from({ length: Math.ceil(WIDTH / step) + 1 }, (_, i) => mark(i * step, i)).join("");

/** What is drawn at the left, and its mirror image at the right. */
const bothSides = (...left: string[]) => left.join("") + turnedOver(WIDTH, ...left);

/** Everything from `y` down. */
function below(y: number, colors: Pair): string {
  // The shading is named after `y`, so two of these in one picture need different heights, as with
  // 560 and 584 in traffic or 630 and 694 in sports.
  const { defs, fill } = shade(`below${y}`, ...colors);
  return defs + box(0, y, WIDTH, 1000 - y, 0, { fill });
}

/**
 * The order matters, as callers pick colours by index.
 */
const BRIGHT: HueName[] = ["red", "yellow", "green", "blue", "violet", "orange"];
/**
 * Counts round the six hues, so 7 gives yellow again. The index must be whole and not negative:
 * 1.5 or -1 finds nothing, and the `!` hides that from the type checker. Callers that divide, such
 * as `crowd`, choose their numbers to come out whole.
 */
export const bright = (i: number) => BRIGHT[i % BRIGHT.length]!;

// Out of doors
const day: Pair = ["#4db4f5", "#bfe8ff"];
/**
 * Farm puts a field of its own in place of the first hill and keeps the rest through `slice(1)`,
 * so the order of the two entries matters.
 */
const lawn: Place["hills"] = [
  [["#b4e58a", "#93d46a"], 450, 34],
  [["#9bdc62", "#58ad36"], 372, 10],
];
/**
 * The icon is 160 wide and is placed 80 to the left of x, which makes x the middle of the cloud; y
 * lies 110 below the icon's top.
 */
const cloud = (x: number, y: number) => icon("cloud", x - 80, y - 110, 160);
/**
 * One shared string for the topics that have clouds, so moving a cloud moves it in all of them.
 */
export const clouds = each([90, 250, 600, 240, 1130, 200, 1680, 300], cloud);
/**
 * Three short strokes for each tuft, the outer two leaning away from the middle one. The places
 * are fixed, so the same tufts appear wherever this is used, in another colour.
 */
export const tufts = (color: string) =>
  each([130, 800, 470, 720, 640, 850, 1010, 930, 1180, 740, 1330, 850, 1640, 780, 330, 950], (x, y) =>
    line(`M${x - 8} ${y}l-8 -16M${x} ${y}v-24M${x + 8} ${y}l8 -16`, color, 5, { opacity: 0.5 }),
  );
/**
 * Two rails with a post every 55 units. The posts come after the rails to stand in front of them,
 * and reach 8 below the horizon so that they seem set into the ground.
 */
export const fence = (color: string) =>
  line(`M0 590H${WIDTH}M0 618H${WIDTH}`, color, 9) + across(55, (x) => line(`M${x} 574V638`, color, 14));
/**
 * It is 80 wide at the horizon, from 850 to 930, and 860 wide at the lower edge, from 440 to 1300,
 * which makes it seem to come towards the viewer.
 */
const trail = (color: string) =>
  flat("M850 634Q900 700 700 790T440 1000H1300Q1180 860 1020 780T930 634Z", color, 0.8);
/**
 * Towers 106 wide at steps of 118, which leaves gaps of 12. The whole is one colour with pale
 * windows, so the town stays in the background.
 */
export const skyline = (color: string) =>
  across(118, (x, i) => {
    // Uneven heights without chance, so the picture is the same each time: the first four tops are
    // at 400, 453, 506 and 429. The remainder keeps them between 400 and 529.
    const top = 400 + ((i * 53) % 130);
    // Two columns and two rows of windows. The columns start at 22 and 62, so a wall of 22 is left
    // on both sides of the tower (106 - 62 - 22).
    const lights = each([22, 26, 62, 26, 22, 72, 62, 72], (left, down) =>
      box(x + left, top + down, 22, 26, 4, { fill: "#fff", opacity: 0.25 }),
    );
    // The tower is 300 high whatever its top, so its foot is at 700 or lower and the ground has to
    // cover it. The windows follow the tower, which would hide them otherwise.
    return box(x, top, 106, 300, 10, { fill: color }) + lights;
  });
/**
 * Draws the left half, a cord from 0 to 880, and leaves the right half to the mirror. The colours
 * of the flags are therefore mirrored as well.
 */
const bunting = (y: number) =>
  bothSides(
    line(`M0 ${y}Q440 ${y + 120} 880 ${y}`, "#fff", 4),
    ...Array.from({ length: 11 }, (_, i) => {
      // The middle of the flag's share of the cord, from about 0.05 to 0.95, so no flag hangs at
      // the very end, where its mirror image would overlap it.
      const along = (i + 0.5) / 11;
      // Follows the cord's curve. With its control point 120 lower and halfway along, the cord has
      // sunk by 2 * 120 * t * (1 - t) at the fraction t, and x grows evenly. The sixth flag, at
      // 0.5, hangs at 440 and 60 below `y`. Changing the 120 in the cord means changing the 240
      // here.
      return solid(bright(i), `M${along * 880 - 22} ${y + 240 * along * (1 - along)}h44l-22 44Z`, 4);
    }),
  );
/**
 * The tree is drawn with its foot at 0 0 and upwards into negative y, so `x` and `y` say where it
 * stands and `factor` scales it about its foot. Shadow, trunk, leaves and fruit are painted in
 * that order. The crown reaches up to -316 - 88 = -404, so a factor of 1.1 makes a tree of about
 * 444 units.
 */
const fruitTree = (x: number, y: number, factor: number, fruit: HueName) =>
  moved(
    x,
    y,
    factor,
    patch(0, 0, 110, 18, "#12324a", 0.15),
    solid("brown", "M-30 0Q-14 -80 -22 -200H22Q14 -80 30 0Z", 6),
    each([-84, -230, 84, -230, -48, -316, 52, -316, 0, -236], (left, top) => oval("green", left, top, 88)),
    each([-112, -226, -52, -330, -30, -252, 40, -196, 52, -310, 116, -250, -64, -180], (left, top) =>
      oval(fruit, left, top, 15),
    ),
  );
/**
 * Also drawn from its foot at 0 0. The green crown in the middle comes last and overlaps the two
 * olive ones. Far trees use the same drawing with a small factor: at 0.24 the height of 382
 * shrinks to about 92.
 */
export const acacia = (x: number, y: number, factor: number) =>
  moved(
    x,
    y,
    factor,
    tube("brown", "M0 0Q14 -130 -6 -190L-90 -290M0 -170L80 -300M-6 -190V-320", 24),
    oval("olive", -80, -296, 124, 36),
    oval("olive", 84, -310, 120, 36),
    oval("green", 0, -340, 140, 42),
  );
/**
 * Each `t` mirrors the bend before it, so the stem sways left, right and left again in three equal
 * parts. They add up to `height`: a weed of 400 rooted at 720 ends at 320.
 */
export const weed = (hue: HueName, x: number, y: number, height: number) =>
  tube(hue, `M${x} ${y}q-34 ${-height / 6} 0 ${-height / 3}t0 ${-height / 3}t0 ${-height / 3}`, 22);
/**
 * Placed once and for all, with the middle of the door's foot at 350 680. The roof edge is drawn
 * after the red wall to cover its slanting edges.
 */
export const barn = moved(
  350,
  680,
  1,
  slab("white", -230, -270, 76, 266),
  solid("blue", "M-236 -270a44 44 0 0 1 88 0Z", 4),
  solid("red", "M-140 0V-170L-100 -260L0 -310L100 -260L140 -170V0Z"),
  tube("brown", "M-152 -160L-106 -264L0 -318L106 -264L152 -160", 22),
  line("M-62 -4V-132H62V-4ZM-62 -4L62 -132M-62 -132L62 -4", "#fff", 10),
  disc(0, -214, 28, { fill: "#ffe66b", stroke: "#fff", "stroke-width": 9 }),
);
/**
 * The group is first moved to the hub, 240 above the foot, and then turned, so the sails go round
 * the hub and not round the foot. The four angles are 90 apart, and the start at 20 keeps the
 * cross from standing upright. The spars reach 154 from the hub, less than its height, so they
 * stay clear of the ground.
 */
export const windmill = moved(
  1420,
  660,
  1,
  solid("cream", "M-66 0L-40 -240H40L66 0Z", 8),
  solid("rust", "M-52 -240L0 -300L52 -240ZM-20 2V-50a20 20 0 0 1 40 0V2Z", 6),
  ...[20, 110, 200, 290].map((angle) =>
    tag(
      "g",
      { transform: `translate(0 -240) rotate(${angle})` },
      slab("white", 34, 0, 116, 34),
      tube("brown", "M0 0H154", 9),
    ),
  ),
);
/**
 * The lowest bar ends at 632, 2 below the horizon, so no line of sky shows where the sports ground
 * begins.
 */
const stands =
  box(0, 450, WIDTH, 150, 0, { fill: "#7fa6e0" }) +
  box(0, 438, WIDTH, 14, 0, { fill: "#d8e6ff" }) +
  box(0, 584, WIDTH, 48, 0, { fill: "#5b87d6" });
/**
 * Three rows, of which the middle one is shifted by half a step: y 520 leaves 40 after division by
 * 80, so 20 is added, while 480 and 560 leave 0. Squaring `i` breaks up the plain sequence of
 * hues: the row at 480 starts with the indices 12, 13 and 16, so red, yellow and violet. The row
 * heights must be multiples of 40 to keep the index whole.
 */
const crowd = [480, 520, 560]
  .map((y) =>
    across(40, (x, i) =>
      disc(x + (y % 80) / 2, y, 12, { fill: hues[bright(i * i + y / 40)][0], opacity: 0.5 }),
    ),
  )
  .join("");
/**
 * Each spoke is a full diameter with a cabin at both ends, so six turns of 30 degrees give twelve
 * cabins. Going on beyond 150 would draw the same ones again. The legs end at 640, a little below
 * the horizon.
 */
const farWheel = moved(
  1130,
  440,
  1,
  disc(0, 0, 130, { fill: "none", stroke: "#c79be8", "stroke-width": 9 }),
  line("M-60 200L0 0L60 200", "#c79be8", 12),
  ...[0, 30, 60, 90, 120, 150].map((angle) =>
    tag(
      "g",
      { transform: `rotate(${angle})` },
      line("M-130 0H130", "#c79be8", 4),
      each([-130, 0, 130, 0], (x, y) => disc(x, y, 17, { fill: "#d9aef0" })),
    ),
  ),
);
/**
 * `x` is the middle of the block and `y` lies 8 below its lower edge. In numbers, two blocks stand
 * at 290 and 402, and the third at 346, halfway between them and 108 higher, so that it seems to
 * rest on both.
 */
const toyBlock = (hue: HueName, sign: string, x: number, y: number) =>
  slab(hue, x - 44, y - 96, 88, 88, 18) + write(sign, "number", 84, x, y - 24, { fill: "#fff" });

// Indoors
const floor = (colors: Pair, joints: string) =>
  below(HORIZON, colors) +
  across(110, (x) => line(`M${x} ${HORIZON}L${x * 1.8 - 704} 1000`, joints, 3, { opacity: 0.3 })) +
  box(0, HORIZON - 16, WIDTH, 20, 0, { fill: "#fffaf0" });
/**
 * In `floor` the joints spread towards the viewer: a joint at x on the horizon ends at 1.8 * x -
 * 704. At the middle, 880, that gives 880 again, so this joint is upright, while the one at 0 runs
 * out to -704. The pale strip along the wall is painted last and covers the seam at the horizon.
 */
const boards = floor(["#ecc294", "#cf9660"], "#8a5230");
/**
 * Adds cross joints to the boards' pattern. They lie 60, 80 and 110 below the horizon and each
 * other, so the rows of tiles grow deeper towards the viewer.
 */
const floorTiles = (colors: Pair) =>
  floor(colors, "#fff") +
  [690, 770, 880].map((y) => line(`M0 ${y}H${WIDTH}`, "#fff", 3, { opacity: 0.3 })).join("");
/**
 * One pass draws both directions of the grid: for each x an upright line at x and a level one at
 * `top + x`. The level lines run on past the horizon, since x goes as far as 1760, and count on
 * the floor to cover them.
 */
const wallTiles = (top: number) =>
  box(0, top, WIDTH, HORIZON - top, 0, { fill: "#fff", opacity: 0.16 }) +
  across(70, (x) => line(`M${x} ${top}V${HORIZON}M0 ${top + x}H${WIDTH}`, "#fff", 3, { opacity: 0.3 }));
/**
 * Light bands 60 wide with gaps as wide, down to the horizon. They are white and faint, so they
 * suit a wall of another colour too.
 */
export const stripes = across(120, (x) => box(x, 0, 60, HORIZON, 0, { fill: "#fff", opacity: 0.13 }));
/**
 * The second ellipse is an outline only, inset by 40 at the sides and 18 above and below.
 */
const rug = (hue: HueName) =>
  patch(880, 790, 440, 92, hues[hue][0]) +
  tag("ellipse", {
    cx: 880,
    cy: 790,
    rx: 400,
    ry: 74,
    fill: "none",
    stroke: "#fff",
    "stroke-width": 6,
    opacity: 0.5,
  });
/**
 * `x` and `y` are the left end and the top of the board. What stands on it is listed at 2 less
 * than `y`, such as 328 for the shelf at 330, so both must be changed together.
 */
export const shelf = (x: number, y: number, width: number) => slab("brown", x, y, width, 8, 8);
/**
 * A window 200 by 180 with its corner at `x` `y`. The frame comes last to cover the edges of sky
 * and hill, and its sill sticks out by 14 on both sides.
 */
export const view = (x: number, y: number) =>
  moved(
    x,
    y,
    1,
    slab("sky", 0, 0, 200, 180),
    flat("M0 180V140Q60 100 110 140Q160 116 200 136V180Z", "#9bdc62"),
    disc(152, 44, 22, { fill: "#ffe066" }),
    line("M0 0H200V180H0ZM100 0V180M-14 184H214", "#fff", 12),
  );
/**
 * Four doors of 112 at steps of 124, so 484 in all. Knobs sit at 94 on even doors and at 18 on odd
 * ones, equally far from the edge, so that each two neighbours open away from each other like a
 * pair.
 */
export const cupboards = (hue: HueName, x: number, y: number, height: number) =>
  [0, 1, 2, 3]
    .map(
      (i) =>
        slab(hue, x + i * 124, y, 112, height, 10) +
        oval("white", x + i * 124 + (i % 2 ? 18 : 94), y + height / 2, 7),
    )
    .join("");
/**
 * The tops differ but 89 - height + height puts the foot of each book at 89, near the floor of its
 * 92 high compartment. Adding twice the row makes the rows start with different hues: red, green
 * and violet.
 */
const books = (row: number) =>
  [70, 62, 54, 68, 58].map((height, i) => slab(bright(i + 2 * row), 12 + i * 32, 89 - height, 22, height, 5));
/**
 * Only `x` can be chosen; the case spans 330 to 670, which is why the stick rooms wrap it in
 * `moved`. Three compartments of 92 start at 346, 454 and 562, so the last ends at 654 and leaves
 * the same 16 free below as above.
 */
export const bookcase = (x: number) =>
  slab("tan", x, 330, 220, 340, 14) +
  [0, 1, 2]
    .map((row) =>
      moved(x + 10, 346 + row * 108, 1, box(0, 0, 200, 92, 6, { fill: "#a8703a" }), ...books(row)),
    )
    .join("");

/**
 * Keyed by topic. The picture layers are strings, while `things` lists icons as name, x, y and
 * size, so that they can be placed apart from the drawn scenery. Their numbers are tied to the
 * props beneath them: the jar in food is at 514, the top of the white worktop. Where `plain` is
 * given, it holds replacement layers for the same topic, and an empty string in it leaves that
 * layer blank.
 */
export const topicPlaces: Record<string, Place> = {
  fruit: {
    sky: day,
    far: clouds,
    hills: lawn,
    ground:
      across(92, (x, i) => disc(x, 600, 34 + (i % 3) * 5, { fill: "#7cc657" })) +
      below(HORIZON, ["#9bdc62", "#58ad36"]) +
      tufts("#3d8a1a"),
    props:
      trail("#f6e3ae") +
      fruitTree(560, 632, 0.42, "yellow") +
      fruitTree(1200, 632, 0.42, "pink") +
      fruitTree(60, 680, 0.8, "orange") +
      fruitTree(1710, 680, 0.8, "red") +
      fruitTree(310, 720, 1.1, "red") +
      fruitTree(1460, 720, 1.1, "orange"),
    things: [
      ["ladder", 1380, 730, 190],
      ["basket", 400, 770, 110],
      ["blossom", 270, 840, 60],
      ["tulip", 1490, 840, 70],
    ],
  },
  animal: {
    sky: ["#74c6f2", "#ffe9a8"],
    far:
      clouds +
      flat("M560 620L790 430Q860 410 930 432L1200 620Z", "#b9b4dc") +
      flat("M742 470L790 430Q860 410 930 432L986 472L920 460L870 482L810 458Z", "#f4f2ff"),
    hills: [
      [["#e8c070", "#dcb058"], 420, 18],
      [["#e2d26e", "#b3ad3e"], 366, 8],
    ],
    ground: tufts("#7d7a1c"),
    props:
      disc(1250, 330, 66, { fill: "#ffe066" }) +
      patch(1330, 730, 210, 40, "#f3e3a0") +
      patch(1330, 728, 188, 30, "#6fd0f0") +
      acacia(600, 636, 0.3) +
      acacia(1170, 630, 0.24) +
      acacia(310, 710, 1.1) +
      acacia(1540, 680, 0.95),
    things: [
      ["rock", 400, 750, 110],
      ["sheaf-of-rice", 250, 830, 110],
      ["herb", 1510, 810, 100],
      ["palm-tree", 60, 720, 300],
    ],
  },
  farm: {
    // Animals stand all over the screen, and none of them flies.
    plain: {
      hills: [
        [["#f7e08a", "#e8c558"], 836, 16],
        [["#b4e880", "#62b53c"], 770, 6],
      ],
      far: "",
      ground: moved(0, -396, 1, fence("#fff6de")) + moved(90, -340, 1, tufts("#58ad36")) + tufts("#3d8a1a"),
    },
    sky: day,
    far: clouds,
    hills: [[["#f7e08a", "#e8c558"], 490, 40], ...lawn.slice(1)],
    ground: fence("#f8e9c8") + tufts("#3d8a1a"),
    props: patch(880, 800, 470, 84, "#ecd9a0", 0.7) + barn + windmill,
    things: [
      ["deciduous-tree", 1660, 690, 280],
      ["tractor", 1400, 780, 170],
      ["sunflower", 260, 800, 130],
      ["sunflower", 340, 830, 110],
    ],
  },
  ocean: {
    plain: { hills: [[["#f2dca0", "#dcb56a"], 190, 14]], ground: "" },
    sky: ["#8be6f2", "#35b4d8"],
    far:
      across(330, (x) => flat(`M${x} 0h110l-100 1000h-280Z`, "#fff", 0.07)) +
      each([300, 330, 344, 260, 316, 200, 1430, 400, 1470, 320, 1420, 250, 90, 420, 1680, 240], (x, y) =>
        disc(x, y, 8 + (y % 17), {
          fill: "#fff",
          "fill-opacity": 0.3,
          stroke: "#fff",
          "stroke-width": 3,
          opacity: 0.5,
        }),
      ),
    hills: [
      [["#3fb4d6", "#2f9fcb"], 440, 44],
      [["#f2dca0", "#dcb56a"], 350, 12],
    ],
    ground: each([480, 790, 700, 900, 1060, 730, 1240, 860], (x, y) =>
      line(`M${x} ${y}q24 -14 48 0t48 0`, "#c79d52", 5, { opacity: 0.5 }),
    ),
    props: bothSides(
      weed("teal", 90, 720, 400),
      weed("green", 240, 720, 340),
      weed("teal", 296, 710, 250),
      weed("green", 470, 680, 130),
      solid("gray", "M60 760Q70 680 140 684Q190 680 204 724Q250 716 262 760Z", 12),
    ),
    things: [
      ["coral", 370, 770, 200],
      ["anchor", 1340, 720, 150],
      ["coral", 1470, 800, 170],
      ["spiral-shell", 290, 850, 70],
      ["oyster", 1380, 850, 80],
    ],
  },
  food: {
    sky: ["#ffcf85", "#ffdfa8"],
    far: wallTiles(420),
    ground: floorTiles(["#a5dccb", "#6fbfa8"]),
    props:
      cupboards("teal", -10, 170, 130) +
      cupboards("teal", -10, 540, 130) +
      slab("white", -10, 514, 494, 14, 10) +
      slab("white", 1370, 310, 170, 356, 28) +
      line("M1358 440H1552", "#c3c9dc", 5) +
      tube("gray", "M1386 360V410M1386 470V550", 10) +
      each([1470, 360, 1500, 500], (x, y) => oval("red", x, y, 11)) +
      shelf(1160, 330, 160) +
      view(1590, 290),
    things: [
      ["teapot", 280, 518, 110],
      ["jar", 410, 514, 80],
      ["honey-pot", 1200, 328, 70],
      ["salt", 1280, 328, 60],
      ["potted-plant", 1660, 700, 170],
    ],
  },
  traffic: {
    sky: day,
    far: clouds + skyline("#a3d0f2"),
    // Stalls and houses stand on the far pavement and those who speak on the near one, nobody in the road.
    ground:
      below(560, ["#9bdc62", "#58ad36"]) +
      below(584, ["#f1e8d6", "#d6c4a4"]) +
      box(0, 682, WIDTH, 100, 0, { fill: "#98a1ba" }) +
      line(`M0 732H${WIDTH}`, "#fff", 6, { "stroke-dasharray": "60 50", opacity: 0.6 }) +
      line(`M0 680H${WIDTH}M0 786H${WIDTH}`, "#fffaf0", 12),
    props:
      [692, 714, 736, 758]
        .map((y, i) => box(1270 + i * 12, y, 130 + i * 8, 14, 3, { fill: "#fff" }))
        .join("") + tube("gray", "M1480 830V540", 14),
    things: [
      ["department-store", 90, 594, 290],
      ["houses", 350, 594, 260],
      ["school", 1340, 594, 250],
      ["deciduous-tree", 1670, 594, 220],
      ["vertical-traffic-light", 1480, 570, 150],
      ["deciduous-tree", 290, 840, 210],
    ],
  },
  park: {
    sky: ["#7fb8ff", "#ffc9e6"],
    far: clouds,
    hills: lawn,
    ground: patch(880, 880, 900, 210, "#f7d9a8"),
    skyProps: farWheel,
    props: bunting(110),
    things: [
      ["castle", 1460, 690, 350],
      ["circus-tent", 330, 700, 320],
      ["deciduous-tree", 70, 690, 230],
      ["deciduous-tree", 1710, 700, 210],
      ["balloon", 480, 400, 100],
      ["fountain", 1440, 820, 130],
      ["tulip", 270, 790, 70],
    ],
  },
  family: {
    sky: ["#ffb9b9", "#ffd6c9"],
    far: stripes,
    ground: boards,
    props:
      rug("yellow") +
      view(1300, 270) +
      bothSides(tube("gray", "M620 0V150", 5), solid("yellow", "M572 196a48 46 0 0 1 96 0Z", 6)),
    things: [
      ["couch-and-lamp", 350, 710, 320],
      ["framed-picture", 400, 370, 130],
      ["potted-plant", 1500, 710, 190],
      ["teddy-bear", 1370, 760, 110],
      ["wrapped-gift", 1680, 720, 110],
    ],
  },
  numbers: {
    sky: ["#a48cf5", "#d6c6ff"],
    dots: "#fff",
    ground: floorTiles(["#8fd0f7", "#5aa9e6"]),
    props:
      rug("pink") +
      bunting(110) +
      bothSides(slab("teal", 50, 470, 110, 210, 12), solid("orange", "M40 456L105 370L170 456Z", 12)) +
      // No digits: the games here ask for them.
      toyBlock("red", "+", 290, 730) +
      toyBlock("green", "=", 402, 730) +
      toyBlock("orange", "?", 346, 622),
    things: [
      ["abacus", 1440, 730, 200],
      ["balloon", 290, 450, 140],
      ["kite", 1450, 460, 160],
    ],
  },
  professions: {
    sky: ["#58c4e8", "#cdf0e8"],
    far: clouds + skyline("#a5dbdc"),
    ground:
      across(70, (x) => disc(x, 622, 44, { fill: "#86cc62" })) +
      below(HORIZON, ["#f3dfc0", "#dcb98c"]) +
      patch(880, 800, 520, 110, "#fff", 0.25),
    things: [
      ["factory", 80, 670, 240],
      ["convenience-store", 520, 640, 125],
      ["hospital", 330, 690, 300],
      ["post-office", 1250, 640, 170],
      ["school", 1460, 690, 300],
      ["building-construction", 1700, 670, 250],
      ["fire-engine", 310, 810, 160],
      ["construction", 1480, 800, 110],
    ],
  },
  sports: {
    sky: day,
    far: clouds + stands,
    ground:
      below(HORIZON, ["#f08a5d", "#d9653a"]) +
      [650, 672].map((y) => line(`M0 ${y}H${WIDTH}`, "#fff", 3, { opacity: 0.6 })).join("") +
      below(694, ["#8ed957", "#55ad30"]) +
      across(220, (x) => flat(`M${x} 694h110L${(x + 110) * 1.6 - 528} 1000H${x * 1.6 - 528}Z`, "#fff", 0.1)),
    props:
      crowd +
      bothSides(
        tube("gray", "M330 440V290", 14),
        slab("navy", 270, 220, 120, 70, 14),
        each([290, 238, 330, 238, 370, 238, 290, 272, 330, 272, 370, 272], (x, y) =>
          disc(x, y, 13, { fill: "#fff6c2" }),
        ),
      ) +
      across(
        160,
        (x, i) =>
          tube("white", `M${x + 80} 438V390`, 4) + solid(bright(i), `M${x + 82} 388l38 13l-38 13Z`, 2),
      ) +
      line("M880 712V1000M0 712H1760M640 830a240 66 0 1 0 480 0a240 66 0 1 0 -480 0", "#fff", 6, {
        opacity: 0.55,
      }),
    things: [
      ["megaphone", 300, 820, 100],
      ["trophy", 1460, 820, 150],
    ],
  },
  body: {
    sky: ["#6fd3c4", "#a8e8dc"],
    far: wallTiles(350),
    ground: floorTiles(["#a9cdf7", "#78a8e6"]),
    props:
      rug("violet") +
      slab("white", 1400, 540, 50, 136, 14) +
      solid("white", "M1320 510H1530Q1520 580 1425 580T1320 510Z", 10) +
      tube("gray", "M1425 502V474h-30v10", 11) +
      tube("gray", "M1600 400H1730", 9) +
      slab("pink", 1622, 396, 84, 130, 10),
    things: [
      ["bathtub", 360, 730, 310],
      ["bubbles", 420, 420, 120],
      ["mirror", 1425, 450, 190],
      ["lotion-bottle", 1496, 508, 66],
      ["potted-plant", 100, 700, 170],
    ],
  },
  colors: {
    sky: ["#86cdf7", "#cfe6fb"],
    far: clouds,
    hills: [
      [["#d5c8f5", "#c2b2ee"], 440, 36],
      [["#c2ecc8", "#86d0a2"], 372, 12],
    ],
    ground: tufts("#3f9c6c"),
    skyProps: (["red", "orange", "yellow", "green", "blue", "violet"] as const)
      .map((hue, i) =>
        disc(880, 800, 700 - i * 24, { fill: "none", stroke: hues[hue][0], "stroke-width": 25 }),
      )
      .join(""),
    props: bothSides(
      ...[0, 1, 2, 3, 4].map((i) => {
        // Five pencils, 68 apart and each 40 shorter towards the middle: the first is at 90 with
        // its top at 400, the last at 362 with its top at 560.
        const [x, top] = [90 + i * 68, 400 + i * 40];
        // A height of `720 - top` puts the lower end of each pencil at 720. The cream point rises
        // 62 above the body, and 40 up it has narrowed to about 17 units, which is where the
        // coloured tip, 18 wide, begins. The tip must be drawn after the point, or it would be
        // hidden.
        return (
          slab(bright(i), x, top, 48, 720 - top) +
          solid("cream", `M${x} ${top}l24 -62l24 62Z`, 6) +
          solid(bright(i), `M${x + 15} ${top - 40}l9 -24l9 24Z`, 6)
        );
      }),
    ),
    things: [
      ["artist-palette", 320, 850, 130],
      ["paintbrush", 1450, 850, 110],
    ],
  },
  home: {
    sky: ["#8fc8f2", "#bfe0f7"],
    far:
      stripes +
      box(0, 500, WIDTH, 130, 0, { fill: "#f7e6c4" }) +
      box(0, 492, WIDTH, 12, 0, { fill: "#fffaf0" }),
    ground: boards,
    props:
      rug("green") +
      bookcase(240) +
      shelf(1300, 360, 210) +
      cupboards("orange", 1310, 560, 110) +
      slab("cream", 1300, 538, 480, 10, 10),
    things: [
      ["mantelpiece-clock", 350, 328, 100],
      ["cactus", 1350, 358, 76],
      ["alarm-clock", 1450, 358, 76],
      ["radio", 1400, 536, 110],
      ["bouquet", 1640, 536, 110],
      ["potted-plant", 120, 700, 190],
    ],
  },
};
