/*
 * Draws the outdoor scenes of the traffic, professions, sports and park topics. A scene is a
 * `stage` over a `land` whose number sets where the ground starts, followed by props painted from
 * back to front. Sports and park lay pads on places read from `stickSpots`, while the other
 * courts, roads and houses stand at fixed numbers. The order of each list is the order of the
 * levels.
 */
import { type Spot, stickSpots } from "#skins/english/stickSpots";
import { box, line, solid } from "../drawing";
import type { Place } from "../scenes";
import { each, oval, slab, tube } from "../shapes";
import { bright, flat, patch, skyline } from "../topicPlaces";
import {
  band,
  borrowed,
  bush,
  court,
  flowers,
  front,
  land,
  net,
  pad,
  plank,
  put,
  road,
  shore,
  stage,
  stripe,
  times,
} from "./props";

/**
 * `places` is a flat list of x and y in turn, so it needs an even count of numbers.
 */
const trees = (size: number, ...places: number[]) =>
  each(places, (x, y) => put("deciduous-tree", x, y, size));

/**
 * In the second scene the six arches start at -213 and are 124 wide, the width of their own path
 * (20 + 84 + 20), so they join without a gap and end at 531. The hill comes after them and hides
 * the last ones behind the tunnel mouth. The puffs shrink as they sink: y 352 gives 16, 372 gives
 * 12 and 384 gives 9.6.
 */
export const traffic = [
  stage(
    land(480),
    borrowed(skyline("#7ab8ea"), 0, -20),
    shore(380, 110),
    band(488, 387, ["#86cf50", "#4a9c2f"]),
    road(520, 125),
    band(690, 56, ["#d9784a", "#c4623a"]),
    put("houses", 1200, 512, 150),
    put("bus-stop", 1040, 520, 110),
    trees(120, 30, 512, 730, 512),
    flowers(120, 690, 760, 688, 850, 688),
  ),
  stage(
    land(390),
    shore(390, 100),
    times(6, (i) => solid("rust", `M${-213 + i * 124} 378h124v100h-20v-36a42 42 0 0 0 -84 0v36h-20Z`)),
    solid("olive", "M470 484Q470 300 540 296Q610 330 620 484Z", 8),
    flat("M476 372V346a26 30 0 0 1 52 0V372Z", "#2b2f40"),
    line("M-213 370H500", "#2b2f40", 9),
    road(505, 55),
    band(566, 309, ["#8a5230", "#5c321b"]),
    each([80, 640, 170, 710, 930, 620, 1040, 700], (x, y) => oval("brown", x, y, 20, 12)),
    box(300, 582, 520, 160, 30, { fill: "#34498c" }),
    flat("M540 742V712H680v-26h30v-26h30v-26h30v-26h30v-26h20V742Z", "#8f97a6"),
    put("woman-walking-light", 610, 712, 90),
    trees(100, 1200, 500, 1290, 500),
    each([1040, 352, 1016, 372, 992, 384], (x, y) => oval("sky", x, y, 16 - (y - 352) / 5)),
  ),
];

/**
 * Spread into both professions scenes straight after the land, so that the house fronts and courts
 * are painted over it. The road widens from 200 at y 540 to 460 at 875, and both edges are centred
 * on 570, where the dashed line runs.
 */
const street = [
  band(470, 70, ["#c9a878", "#b8935f"]),
  flat("M470 540H670L800 875H340Z", "#666f8e"),
  line("M570 550V875", "#ffd95c", 5, { "stroke-dasharray": "30 30" }),
];

/**
 * The plank in the second scene spans 580 to 1030, which is 225 to either side of the violet
 * front's 805, half of its 450. Change the front and the plank must follow.
 */
export const professions = [
  stage(
    land(480),
    ...street,
    front(150, 250, "orange", "books"),
    front(528, 430, "teal", "stethoscope"),
    front(895, 240, "red", "fire-extinguisher"),
    front(1165, 240, "blue", "police-car-light"),
    court(190, 640, 340, 96, "#d9653a"),
    put("evergreen-tree", 1075, 660, 110),
    bush(800, 640, 26),
  ),
  stage(
    land(480),
    ...street,
    front(145, 240, "gray", "hammer-and-wrench"),
    front(420, 240, "green", "fork-and-knife"),
    front(805, 450, "violet", "musical-notes"),
    plank(580, 478, 450),
    front(1185, 230, "blue", "airplane-departure"),
    court(190, 630, 350, 106, "#8a5230"),
    each([50, 725, 80, 665, 310, 665, 335, 725], (x, y) => put("seedling", x, y, 44)),
    put("construction", 1070, 620, 70),
  ),
];

/**
 * The first level's spots are skipped, since its courts are placed by hand below.
 */
const [, games] = stickSpots.sports;

/**
 * A court and its net share one x, such as 545 or 715, and must be moved as a pair. The flag
 * colours come from `bright(x / 20)`, so x has to be a multiple of 20 to give a whole index: 300
 * gives 15, which wraps to 3 and blue, and 580 gives 29, which wraps to 5 and orange.
 */
export const sports = [
  stage(
    land(380),
    court(210, 430, 320, 80, "#d9784a"),
    tube("gray", "M110 470V260", 12),
    slab("navy", 66, 200, 96, 80, 10),
    put("wastebasket", 150, 322, 60),
    tube("orange", "M122 266h58", 8),
    court(545, 430, 290, 80, "#22a89a"),
    net(545, 365, 220, 46, 470),
    tube("yellow", "M860 480V380M770 230V380H950V230", 11),
    patch(1160, 475, 150, 42, "#3d8a1a"),
    put("flag-in-hole", 1260, 490, 90),
    court(160, 600, 300, 130, "#3d8a1a"),
    tube("gray", "M360 660V725M520 660V725", 9),
    court(440, 610, 230, 56, "#1766ba"),
    court(715, 600, 260, 130, "#c4623a"),
    net(715, 676, 236, 30, 712),
    solid("rust", "M985 610L1105 675L985 735L865 675Z", 10),
  ),
  stage(
    land(390),
    solid("olive", "M980 400L1110 372L1250 356L1370 230L1547 330V430H980Z", 12),
    put("evergreen-tree", 1300, 400, 110),
    band(440, 84, ["#e07548", "#c95a30"]),
    stripe(468, "#f7c9a8", 3),
    stripe(496, "#f7c9a8", 3),
    each(
      [300, 400, 580, 400],
      (x, y) =>
        tube("gray", `M${x} ${y}v-130`, 6) + solid(bright(x / 20), `M${x + 3} ${y - 130}l50 18l-50 18Z`, 3),
    ),
    slab("navy", 850, 462, 200, 44, 8),
    line("M852 400H1048M852 430H1048", "#f0363f", 5),
    tube("gray", "M852 462V386M1048 462V386", 10),
    box(44, 596, 552, 144, 26, { fill: "#b5e6ff" }),
    box(56, 608, 528, 120, 18, { fill: "#1f7ad0" }),
    pad(games.fencing, "#3d8a1a"),
    court(860, 670, 400, 56, "#5f6675"),
    put("trophy", 670, 640, 70),
  ),
];

/**
 * The paths are painted first, then the props, and the pads last, so that no prop hides a place to
 * drop a word. Pads take three colours in turn in the order of the spots; a fourth would start
 * again with the first.
 */
const rides = (spots: Record<string, Spot>, place: Place, ...props: string[]) =>
  stage(
    place,
    line("M667 900Q640 640 667 470M-213 620Q200 540 660 590T1547 560", "#dcae6a", 56),
    ...props,
    ...Object.values(spots).map((spot, i) => pad(spot, ["#c4623a", "#8a55e8", "#2b7fd0"][i % 3]!)),
  );

/**
 * The index into `stickSpots.park` must match the scene's place in this list. In the second scene
 * `sky` is written after the spread, because the sky that comes with `land` would win otherwise.
 */
export const park = [
  rides(
    stickSpots.park[0],
    land(420),
    trees(150, 30, 440, 440, 430, 890, 430, 1300, 440),
    put("circus-tent", 110, 720, 170),
    put("balloon", 560, 680, 80),
    flowers(240, 725, 770, 720),
  ),
  rides(
    stickSpots.park[1],
    { ...land(420), sky: ["#6f7fe8", "#ff9eb8"] },
    put("castle", 885, 420, 150),
    trees(140, 20, 440, 450, 430, 1310, 440),
    put("fountain", 120, 710, 130),
    flowers(560, 725, 770, 720),
  ),
];
