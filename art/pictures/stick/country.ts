/*
 * Builds background drawings as the module loads, fitted to the spots in `stickSpots`, so that
 * moving a spot moves the shelf, branch, rock or wagon made for it. Each subject unpacks its sets
 * of spots first and draws from them in the same order. `stage` lays sky and hills underneath,
 * then paints the props in argument order, later ones covering earlier ones. Coordinates are stage
 * units: the full picture runs from -213 to 1547 across and from -125 to 875 down, which is why
 * wide shapes use those numbers.
 */
import { type Spot, stickSpots } from "#skins/english/stickSpots";
import { box, disc, type HueName, hues, line, solid } from "../drawing";
import { each, moved, oval, slab, tube } from "../shapes";
import {
  acacia,
  across,
  barn,
  bright,
  fence,
  flat,
  patch,
  topicPlaces,
  tufts,
  weed,
  windmill,
} from "../topicPlaces";
import {
  awning,
  band,
  borrowed,
  bush,
  dots,
  flowers,
  fruitTree,
  hay,
  land,
  pad,
  perch,
  plank,
  pond,
  put,
  rock,
  stage,
  stripe,
  times,
  wheel,
} from "./props";

/**
 * `borrowed` cancels the shift that `stage` adds, so the tufts keep their places from the topic
 * pictures, only 60 units higher. It must therefore be used inside `stage`.
 */
const grass = borrowed(tufts("#3d8a1a"), 0, -60);

const [market, orchard] = stickSpots.fruit;

/**
 * The stall is painted from back to front: wall, posts, counter, then awning. Nine strips of 60
 * make the awning 540 wide, from 397 to 937, so it overhangs the wall (432 to 902) by 35 on each
 * side and hides the tops of the posts. In the orchard the wheels come after the cart for the same
 * reason.
 */
export const fruit = [
  stage(
    land(470),
    grass,
    patch(667, 715, 340, 44, "#e2c98a"),
    fruitTree(market.apple, "red", 540, 150),
    fruitTree(market.pear, "yellow", 540, 150, "jade"),
    bush(market.strawberry[0], 715, 92),
    each([85, 668, 120, 640, 305, 645, 335, 676], (x, y) => put("strawberry", x, y + 16, 30)),
    box(432, 220, 470, 400, 0, { fill: "#8a5230" }),
    times(7, (i) => line(`M${490 + i * 59} 230v390`, "#5c321b", 3, { opacity: 0.35 })),
    tube("tan", "M432 220V700M902 220V700", 18),
    plank(432, 425, 470),
    slab("teal", 420, 626, 494, 80, 10),
    plank(405, 608, 524),
    awning(397, 186, 9, "red"),
    put("basket", 1000, 700, 110),
  ),
  stage(
    land(450),
    grass,
    fruitTree(orchard.cherry, "red", 570, 128),
    fruitTree(orchard.peach, "pink", 500, 128),
    fruitTree(orchard.orange, "orange", 500, 128),
    fruitTree(orchard.plum, "violet", 540, 128),
    box(572, 240, 196, 190, 20, { fill: "#3d8a1a" }),
    tube("brown", "M566 490V236M774 490V236M546 240H794", 14),
    times(6, (i) => oval("green", 565 + i * 42, 228 + (i % 2) * 10, 30, 24)),
    each([572, 310, 768, 350, 574, 410], (x, y) => put("grapes", x, y, 46)),
    box(375, 540, 570, 130, 14, { fill: "#8a5230" }),
    line("M385 582H935M385 624H935", "#5c321b", 3, { opacity: 0.4 }),
    tube("brown", "M375 670L270 610", 14),
    slab("red", 366, 660, 588, 34, 12),
    wheel(470, 708, 34),
    wheel(850, 708, 34),
    flowers(90, 700, 160, 725, 1050, 660),
  ),
];

const [plain, zoo, oasis] = stickSpots.animal;
/**
 * The stem rises from `foot` to y = 210, with joints at 240, 292, 344 and 396, whatever the foot.
 * A foot above 396 would leave joints hanging below the stem. Leaves point left at even joints and
 * right at odd ones.
 */
const bamboo = (x: number, foot: number) =>
  tube("olive", `M${x} ${foot}V210`, 16) +
  times(
    4,
    (i) =>
      line(`M${x - 8} ${240 + i * 52}h16`, "#3f5824", 4) +
      solid(
        "green",
        `M${x} ${240 + i * 52}q${i % 2 ? "20 -34 54 -26q-18 28 -54 26" : "-20 -34 -54 -26q18 28 54 26"}Z`,
      ),
  );

/**
 * `rock` puts its flat top 6 below the spot's foot and reaches down by the given height, so a
 * taller rock grows downwards and the spot stays where it is. The leopard's rock is lifted by 22,
 * which brings its top 16 above the foot.
 */
export const animal = [
  stage(
    land(390, ["#c4b540", "#93962c"], ["#d9a04a", "#c98f3c"]),
    flat("M470 372L640 210Q690 196 740 212L930 372Z", "#8f8ac4"),
    flat("M604 244L640 210Q690 196 740 212L778 244L728 236L690 256L650 236Z", "#dcd8f5"),
    borrowed(tufts("#6b691a"), 0, -60),
    acacia(1270, 470, 0.75),
    acacia(930, 395, 0.26),
    perch(plain.squirrel, 100, 520),
    pond(690, 590, 140, 36),
    put("rock", 270, 600, 80),
    each([50, 720, 620, 735, 780, 720, 1090, 600], (x, y) => put("sheaf-of-rice", x, y, 80)),
  ),
  stage(
    land(380),
    grass,
    each([-60, 470, 30, 440, 100, 420, 180, 420, 250, 440], bamboo),
    put("palm-tree", 350, 410, 230),
    bush(420, 420, 70, "olive"),
    each([850, 400, 990, 395, 920, 380], (x, y) => put("evergreen-tree", x, y, 200)),
    rock(zoo.lion, 90, "rust"),
    solid("gray", "M1040 476Q1040 250 1190 244Q1350 250 1360 476Z", 16),
    flat("M1088 484Q1088 296 1184 292Q1280 296 1280 484Z", "#3a4058"),
    flat("M-213 560Q600 520 1547 560v34Q600 560 -213 596Z", "#e2c98a"),
    pond(190, 680, 160, 50),
    rock(zoo.penguin, 20, "sky"),
    pond(570, 680, 170, 52, "#2fa3b8"),
    put("mushroom", 1050, 715, 50),
    flowers(790, 730, 820, 650),
  ),
  stage(
    land(390, ["#c97c30", "#b86a26"], ["#a85f2c", "#96501f"]),
    solid("tan", "M290 372L370 270L450 372Z", 6),
    flat("M-213 620Q200 540 620 560T1547 470V875H-213Z", "#6fb83c"),
    put("cactus", 50, 450, 120),
    put("palm-tree", 655, 420, 170),
    moved(0, -22, 1, rock(oasis.leopard, 56, "brown")),
    perch(oasis.monkey, 1250, 540),
    pond(550, 665, 200, 82),
    each([350, 690, 750, 640], (x, y) => put("herb", x, y, 70)),
    put("hibiscus", 50, 720, 54),
  ),
];

const [yard, pasture] = stickSpots.farm;
/**
 * `undefined` keeps the default green for the near hill while the far one turns to ripe yellow.
 */
const fields = land(400, undefined, ["#dcb43c", "#c99f2c"]);
const paling = borrowed(fence("#b9814a"), 0, -60);

/**
 * The frog's leaf is centred on its foot and comes after the pond, or the water would cover it.
 * The fallen log is a thick tube with a pale oval over its right end as the cut face.
 */
export const farm = [
  stage(
    fields,
    grass,
    paling,
    borrowed(barn, 30, -50),
    hay(yard.cat),
    perch(yard.bird, 1270, 520),
    solid("blue", "M40 700V620L105 570L170 620V700Z", 8),
    tube("red", "M28 626L105 564L182 626", 16),
    flat("M75 704V655a30 30 0 0 1 60 0V704Z", "#202c5c"),
    each([410, 730, 440, 660], (x, y) => put("carrot", x, y, 46)),
    pond(870, 660, 210, 64),
    patch(yard.frog[0], yard.frog[1], 70, 17, "#2f7d1e"),
    flowers(1060, 560, 640, 590),
  ),
  stage(
    fields,
    grass,
    paling,
    borrowed(windmill, 20, -10),
    pad(pasture.pig, "#8a5230"),
    hay(pasture.mouse),
    pond(200, 665, 180, 62),
    patch(pasture.turtle[0], 678, 105, 50, "#c9a55c"),
    tube("brown", "M650 684H810", 48),
    oval("tan", 818, 684, 16, 23),
    solid("rust", "M900 722Q930 664 980 664T1060 722Z", 8),
    put("mushroom", 610, 730, 50),
    flowers(360, 560, 640, 570, 910, 590),
  ),
];

const [deep, coast] = stickSpots.ocean;
/**
 * Shared by both ocean pictures. The sand runs down to 875, the lower edge of the picture, so
 * props that should rest on it must be painted later.
 */
const seabed =
  flat("M-213 660Q200 610 620 655T1547 630V875H-213Z", "#c9a057") +
  weed("teal", 40, 690, 300) +
  weed("green", 1290, 680, 280) +
  weed("teal", 1220, 670, 200);
/**
 * Takes x, y pairs. Each gives three rings that rise by 32 and grow from radius 6 to 9 to 12, the
 * middle one 16 to the right.
 */
const bubbles = (...places: number[]) =>
  each(places, (x, y) =>
    times(3, (i) =>
      disc(x + (i % 2) * 16, y - i * 32, 6 + i * 3, {
        fill: "none",
        stroke: "#bfe8ff",
        "stroke-width": 3,
        opacity: 0.6,
      }),
    ),
  );

/**
 * On the coast the rocks come before the band of water, which hides whatever part of them lies
 * below y = 350. The band is 525 high and so ends exactly at 875. The wave crests are borrowed
 * without a shift, so their 477 is in picture units, which is 352 on the stage, just at the
 * waterline.
 */
export const ocean = [
  stage(
    { sky: ["#12909f", "#0f4f86"], far: topicPlaces.ocean!.far },
    seabed,
    weed("green", 110, 690, 210),
    rock(deep.starfish, 50),
    put("coral", 200, 700, 150),
    put("anchor", 560, 720, 110),
    put("spiral-shell", 740, 725, 60),
    put("coral", 1080, 660, 120),
    bubbles(560, 260, 850, 300, 800, 540),
  ),
  stage(
    { sky: ["#f0788c", "#ffd27a"] },
    rock(coast["sea lion"], 70),
    rock(coast.seal, 66, "brown"),
    band(350, 525, ["#1fa3c9", "#14609f"]),
    borrowed(across(80, (x) => flat(`M${x} 477q40 -4 40 -22q0 18 40 22Z`, "#1fa3c9"))),
    each([590, 320, 565, 296, 735, 322], (x, y) => oval("water", x, y, 7, 10)),
    seabed,
    weed("green", 560, 700, 120),
    put("coral", 900, 720, 140),
    put("oyster", 400, 725, 70),
    bubbles(310, 540, 770, 480, 1100, 500),
  ),
];

const [train, flight] = stickSpots.numbers;
/**
 * The body starts 6 below the spot's foot, and the wheels reach down to foot + 100, which has to
 * meet the rail drawn at 543. The dots count the wagon's place in the train, starting from 1, so
 * the order of the spots matters.
 */
const wagon = ([x, foot]: Spot, i: number) =>
  line(`M${x - 120} ${foot + 62}h60`, "#2b2f40", 8) +
  slab(bright(i + 3), x - 76, foot + 6, 152, 58, 16) +
  dots(i + 1, x, foot + 30, 28) +
  wheel(x - 46, foot + 78, 22) +
  wheel(x + 46, foot + 78, 22);
/** Each of another hue than its numeral. */
const ENVELOPES: HueName[] = ["orange", "green", "navy", "teal", "navy"];
/**
 * Drawn around an origin 70 above the foot, with the basket from foot + 92 to foot + 136. Dots
 * start at 6 and wrap after five: the second balloon shows a row of five and a centred row of two.
 * There are five envelope hues, so a sixth spot would have none.
 */
const balloon = ([x, foot]: Spot, i: number) =>
  moved(
    x,
    foot - 70,
    1,
    line("M-40 120L-50 170M40 120L50 170", "#5c321b", 4),
    solid(ENVELOPES[i]!, "M-40 128C-70 90 -112 60 -112 -6a112 112 0 0 1 224 0C112 60 70 90 40 128Z"),
    slab("brown", -56, 162, 112, 44, 12),
    dots(i + 6, 0, 173, 22),
  );

/**
 * Rails come before the wagons so that the wheels stand in front of them.
 */
export const numbers = [
  stage(
    land(470),
    grass,
    band(546, 22, ["#b9a48a", "#9c8468"]),
    stripe(556, "#5c321b", 14, "4 40"),
    stripe(543, "#5f6675", 7),
    ...Object.values(train).map(wagon),
    put("locomotive", 165, 540, 260),
    pond(640, 675, 170, 36),
    put("duck", 660, 685, 70),
    bush(150, 710, 50),
    flowers(330, 690, 400, 720, 930, 700, 1000, 670),
  ),
  stage(
    land(640),
    put("house-with-garden", 400, 700, 130),
    each([290, 690, 860, 680, 950, 710], (x, y) => put("deciduous-tree", x, y, 110)),
    ...Object.values(flight).map(balloon),
  ),
];

const [bunch, tied] = stickSpots.colors;
/**
 * Starts a fifth of the size above the foot, so the end is tucked into what hangs there. The bend
 * lies straight below the start, 30 lower than halfway between foot and end; when `toX` equals x
 * the string is a plain vertical line.
 */
const string = ([x, foot, size]: Spot, toX: number, toY: number) =>
  line(`M${x} ${foot - size * 0.2}Q${x} ${(foot + toY) / 2 + 30} ${toX} ${toY}`, "#fff4d6", 3);
/**
 * The tip is at y = 552, just above 556, where the strings of the second picture end, so each
 * looks tied to its pencil.
 */
const pencil = (x: number, hue: HueName) =>
  slab(hue, x - 24, 610, 48, 100) +
  solid("cream", `M${x - 24} 610l24 -56l24 56Z`, 6) +
  solid(hue, `M${x - 9} 574l9 -22l9 22Z`, 6);
/**
 * The arc's radius of 1 is too small for its chord, so SVG enlarges it to a half circle. With r =
 * 190 the radii go 190, 176, down to 120. Strokes of 15 at steps of 14 overlap by 1 and leave no
 * gaps. `r` must stay above 70.
 */
const rainbow = (x: number, y: number, r: number) =>
  (["red", "orange", "yellow", "green", "blue", "violet"] as const)
    .map((hue, i) =>
      line(`M${x - r + i * 14} ${y}a1 1 0 0 1 ${2 * (r - i * 14)} 0`, hues[hue][0], 15, {
        "stroke-linecap": "butt",
      }),
    )
    .join("");
/** No painted cloud, which could be taken for the white balloon. */
const clearDay = (far: string) => ({ ...land(620), far: moved(213, 125, 1, far) });

/**
 * The rainbows go into `far`, so the hills hide their feet. The bunch of strings meets at (667,
 * 620), behind the bear painted after them. Pencil hues are matched to the tied spots by position,
 * so both lists must keep the same order.
 */
export const colors = [
  stage(
    clearDay(rainbow(1200, 620, 190)),
    ...Object.values(bunch).map((spot) => string(spot, 667, 620)),
    put("teddy-bear", 700, 725, 160),
    put("circus-tent", 70, 660, 150),
    put("artist-palette", 900, 715, 90),
    flowers(300, 700, 370, 725, 480, 690, 1020, 690),
  ),
  stage(
    clearDay(rainbow(660, 700, 250)),
    ...Object.values(tied).map((spot) => string(spot, spot[0], 556)),
    ...(["red", "white", "blue", "orange", "brown"] as const).map((hue, i) =>
      pencil(Object.values(tied)[i]![0], hue),
    ),
    flowers(90, 700, 330, 715, 560, 700, 770, 720, 980, 705),
  ),
];

const [, , picnic] = stickSpots.food;

/**
 * The cloth is 720 wide at y = 372 and 1040 at y = 736. Its left edge moves out by 190 / 364 =
 * 0.522 per unit down and its right edge by 130 / 364 = 0.357, and the cross stripes use these
 * slopes to end on the edges: at y = 400 one runs from about 265 to 1010. Changing the cloth's
 * corners means recomputing both. Stripes get taller towards the viewer, 40, 50, then 60.
 */
export const picnicOnTheGrass = stage(
  land(300),
  each([90, 400, 1250, 390], (x, y) => put("deciduous-tree", x, y, 270)),
  bush(420, 320, 40),
  bush(930, 320, 46),
  flat("M280 372H1000L1130 736H90Z", "#3f8fe8"),
  times(7, (i) => flat(`M${306 + i * 103} 372h51L${202 + i * 148.6} 736h-74Z`, "#17489a", 0.25)),
  each([400, 40, 490, 50, 600, 60], (y, h) =>
    flat(
      `M${280 - (y - 372) * 0.522} ${y}H${1000 + (y - 372) * 0.357}l${h * 0.357} ${h}H${280 - (y + h - 372) * 0.522}Z`,
      "#17489a",
      0.25,
    ),
  ),
  ...Object.values(picnic).map(([x, foot, size]) => pad([x, foot - 8, size], "#ffc61f")),
  put("basket", 1090, 500, 150),
  flowers(70, 560, 140, 500),
);
