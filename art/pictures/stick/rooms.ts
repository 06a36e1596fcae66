/*
 * Draws the scenes of four topics, food, family, body and home, as lists of drawings. `room` lays
 * down the wall, a floor band from `y` to 875, its faint joints and a line along the wall's foot,
 * and then the props in the order given, so a later prop covers an earlier one. A scene's place in
 * its list is its level, because `scenes.ts` names scenes by that index. The body scenes also read
 * `stickSpots`, so their pointers start from the same spots that the words use.
 */
import { middleOf, type Spot, stickSpots } from "#skins/english/stickSpots";
import { box, disc, type HueName, hues, line, solid, turned } from "../drawing";
import type { Pair } from "../scenes";
import { each, eye, moved, oval, paired, slab, tube } from "../shapes";
import { across, bookcase, cupboards, flat, patch, shelf, stripes, view } from "../topicPlaces";
import { picnicOnTheGrass } from "./country";
import { awning, band, borrowed, plank, put, roundel, stage, stripe, times } from "./props";

/**
 * Shared by the rooms with a wooden floor, so a change of colour here reaches food, family and
 * home alike.
 */
const WOOD: Pair = ["#c98f56", "#a86c38"];
const TILES: Pair = ["#5f9be0", "#3f78c4"];

/** The floor begins at `y`. */
const room = (wall: Pair, floor: Pair, y: number, ...props: string[]) =>
  stage(
    { sky: wall, far: stripes },
    band(y, 875 - y, floor),
    borrowed(
      across(110, (x) => line(`M${x} ${y + 125}L${x * 1.8 - 704} 1000`, "#2b3a67", 3, { opacity: 0.14 })),
    ),
    stripe(y, "#8a5230", 14),
    ...props,
  );

/**
 * The lighter inner patch is 22 narrower and 14 lower than the outer one, which leaves a rim of
 * the darker shade. `rx` must therefore be well above 22.
 */
const rug = (hue: HueName, x: number, y: number, rx: number) =>
  patch(x, y, rx, 76, hues[hue][2]) + patch(x, y, rx - 22, 62, hues[hue][1]);

/**
 * Three levels, the last of them drawn in `country`. Furniture is placed by sums that have to be
 * kept when it moves: the eight panels of the counter run from 186 to 186 + 7 * 112 + 84 = 1054,
 * which leaves 36 free at both ends of the slab from 150 to 1090. Things on a shelf have a y of
 * 338 against the shelf's 340, so the two must move together.
 */
export const food = [
  room(
    ["#1f9c92", "#35b5a5"],
    WOOD,
    640,
    box(290, 160, 754, 190, 18, { fill: "#12706c" }),
    plank(270, 335, 794),
    awning(247, 112, 14, "orange"),
    slab("red", 150, 596, 940, 130, 12),
    times(8, (i) => box(186 + i * 112, 620, 84, 86, 10, { fill: "#b3122b", opacity: 0.4 })),
    plank(130, 576, 980),
    put("potted-plant", 60, 700, 150),
    put("mantelpiece-clock", 1190, 338, 100),
    shelf(1120, 340, 140),
    put("teapot", 130, 338, 100),
    shelf(60, 340, 140),
  ),
  room(
    ["#ec9440", "#f2a858"],
    TILES,
    560,
    slab("china", 70, 170, 220, 430, 26),
    box(84, 184, 192, 400, 12, { fill: "#2b7fd0" }),
    line("M88 338H272M88 534H272", "#b5e6ff", 8),
    solid("china", "M304 166L372 140V630L304 604Z", 12),
    cupboards("teal", 750, 446, 120),
    plank(738, 418, 510),
    slab("gray", 490, 424, 220, 146, 12),
    box(516, 470, 168, 76, 12, { fill: "#2b2f40" }),
    times(4, (i) => disc(540 + i * 40, 444, 9, { fill: "#f0363f" })),
    slab("black", 536, 408, 128, 6, 8),
    moved(920, 120, 0.7, view(0, 0)),
    each(
      [500, 700, 700, 700, 900, 700],
      (x, y) =>
        box(x - 86, y - 100, 172, 100, 8, { fill: "#5c321b" }) + slab("tan", x - 88, y - 6, 176, 36, 8),
    ),
  ),
  picnicOnTheGrass,
];

/**
 * The window is 200 wide and starts at 567, which centres it on 667. The two curtains mirror each
 * other about the same line (536 + 798 = 2 * 667), so shift all three at once. The bookcase is
 * drawn at 330 to 670 by its own code; moving it up by 170 puts its foot at 500, on the floor that
 * begins at 420.
 */
export const family = [
  room(
    ["#e87f86", "#f09a94"],
    WOOD,
    420,
    view(567, 170),
    solid("yellow", "M536 150h60q-6 130 -36 220h-24ZM798 150h-60q6 130 36 220h24Z", 6),
    put("framed-picture", 360, 260, 110),
    put("mantelpiece-clock", 965, 228, 80),
    shelf(900, 230, 130),
    put("potted-plant", 70, 470, 160),
    moved(1210, -170, 1, bookcase(0)),
    rug("teal", 555, 665, 300),
    put("teddy-bear", 667, 480, 80),
  ),
];

/**
 * One record of spots for each level, in the order of the scenes in `body`: the face first, then
 * the whole figure.
 */
const [face, figure] = stickSpots.body;

/** Her head and shoulders, with all that a face has. */
const girl = moved(
  420,
  170,
  2,
  solid("orange", "M14 353Q14 228 76 218H124Q186 228 186 353Z"),
  oval("black", 100, 96, 92, 90),
  paired(oval("black", 22, 34, 28), tube("pink", "M26 58L50 34", 9), oval("peach", 12, 126, 13, 17)),
  slab("peach", 86, 190, 28, 30, 14),
  oval("peach", 100, 122, 84, 86),
  solid("black", "M16 112Q8 22 100 22T184 112Q166 54 100 48Q34 54 16 112Z"),
  paired(
    line("M52 92Q66 81 82 89", hues.black[1], 4.5),
    patch(68, 116, 14, 13, "#fff"),
    eye(70, 116, 9.5),
    patch(46, 152, 14, 9, "#f0707a", 0.4),
  ),
  line("M92 141q8 9 16 0", "#d98d72", 3.5),
  flat("M70 162H130Q126 192 100 192T70 162Z", "#8f1f35"),
  flat("M73 163H127L124 173H76Z", "#fff"),
  line("M70 162H130Q126 192 100 192T70 162Z", "#ee5a6f", 4),
);

/** A line from the spot's board to its part of the child. */
const pointer = (spot: Spot, x: number, y: number) => {
  // The line starts in the middle of the board, and the board is drawn last to cover that end.
  const from = middleOf(spot);
  // The arrowhead is drawn pointing right with its tip on the target, then turned about that tip.
  // As y grows downwards, a target straight below the board gives atan2(100, 0), so 90 degrees,
  // which turns the head clockwise to point down.
  const degrees = (Math.atan2(y - from.y, x - from.x) * 180) / Math.PI;
  return (
    line(`M${from.x} ${from.y}L${x} ${y}`, "#ffe66b", 5, { "stroke-dasharray": "2 12" }) +
    turned(solid("yellow", `M${x} ${y}l-18 -8v16Z`, 4), degrees, x, y) +
    roundel(spot, "navy")
  );
};

/**
 * The targets are written in the picture's own units, while the girl is moved by 420 170 and
 * doubled. Her eyebrow starts at 52 92, which becomes 420 + 104 = 524 and 170 + 184 = 354, and its
 * pointer ends at 522 352. If she is moved or scaled, the eight targets must be worked out again.
 * The figure in the second scene is drawn in place, so its targets can be read straight from the
 * limbs, such as the knee at 668 on the leg at 664.
 */
export const body = [
  room(
    ["#27ab9e", "#4cc2b2"],
    TILES,
    640,
    girl,
    pointer(face.hair, 560, 240),
    pointer(face.eyebrow, 522, 352),
    pointer(face.eyes, 524, 414),
    pointer(face.tooth, 590, 508),
    pointer(face.forehead, 660, 312),
    pointer(face.ear, 806, 416),
    pointer(face.nose, 642, 452),
    pointer(face.mouth, 688, 516),
  ),
  room(
    ["#27ab9e", "#4cc2b2"],
    TILES,
    600,
    patch(630, 706, 130, 22, "#34498c", 0.4),
    tube("peach", "M596 520V684h-26M664 520V684h26", 44),
    tube("peach", "M570 350L510 330L484 262M690 350L752 392L766 460", 36),
    oval("peach", 478, 244, 27),
    oval("peach", 769, 476, 25),
    slab("peach", 580, 400, 100, 80, 22),
    slab("orange", 578, 332, 104, 84, 28),
    solid("blue", "M572 486H688L694 556H638L630 530L622 556H566Z", 10),
    disc(630, 458, 4, { fill: "#bd7c50" }),
    put("boy-light", 630, 326, 190),
    pointer(figure.hand, 474, 244),
    pointer(figure.tummy, 600, 454),
    pointer(figure.leg, 594, 636),
    pointer(figure.arm, 730, 376),
    pointer(figure.knee, 668, 590),
    pointer(figure.foot, 694, 684),
    put("potted-plant", 80, 720, 140),
  ),
];

/**
 * The chest of drawers, the low cupboard and their tops are separate pieces that have to keep
 * step: the teal slab spans 890 to 1170 and its plank 876 to 1184, an overhang of 14 at either
 * end. Drawers are given by their middles, so 475 464 becomes a slab from 423 442, with the knob
 * on the middle itself.
 */
export const home = [
  room(
    ["#3aa880", "#62c096"],
    WOOD,
    480,
    rug("yellow", 560, 670, 340),
    put("framed-picture", 935, 290, 130),
    moved(1130, -140, 1, bookcase(0)),
    put("potted-plant", 380, 500, 130),
    patch(140, 520, 90, 18, "#b3122b"),
    put("teddy-bear", 990, 710, 90),
  ),
  room(
    ["#9478e0", "#ad96ee"],
    WOOD,
    500,
    view(620, 160),
    tube("brown", "M120 430V570", 18),
    slab("brown", 410, 430, 130, 136, 10),
    each([475, 464, 475, 526], (x, y) => slab("tan", x - 52, y - 22, 104, 44) + oval("brown", x, y, 6)),
    plank(96, 406, 464),
    slab("teal", 890, 430, 280, 100, 12),
    flat("M910 446h112v68h-112ZM1038 446h112v68h-112Z", "#12807a", 0.6),
    plank(876, 410, 308),
    put("books", 300, 200, 70),
    put("cactus", 390, 200, 64),
    shelf(240, 202, 200),
    put("potted-plant", 1260, 530, 150),
    rug("orange", 720, 665, 280),
    put("cat", 300, 710, 110),
  ),
];
