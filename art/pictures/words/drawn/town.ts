/*
 * Builds the scenes of streets, places and ways of moving, keyed by Chinese word. Most use `view`,
 * whose first argument names the backdrop, and the rest use `thing`. Layers follow from back to
 * front: land or road, then buildings, then vehicles and people, since a ground or road painted
 * late would cover whatever stands there. Distance is told by size and height, so a figure's scale
 * and the height of its feet, the last argument of `stand`, have to be changed together. Shop,
 * crossing and traffic light come from the shared props.
 */
import { box, disc, hues, line, polygon, solid, turned } from "#art/pictures/drawing";
import { each, moved, oval, thing, tube } from "#art/pictures/shapes";
import { boy, father, friend, girl, mother, stand } from "./cast";
import { arrow, block, flat, flipped, ground, hanzi, put, ripples, view, type Words } from "./kit";
import { crossing, light, shop } from "./props";

/**
 * `satisfies` checks this against the fourth parameter of `stand` and keeps "step" as a literal
 * type; without it `legs` would widen to `string[]`. Scenes pass it as it is or spread it into a
 * new object that adds `arms`, so the shared pose itself stays unchanged.
 */
const walking = { legs: ["step", "step"] } satisfies Parameters<typeof stand>[3];

/** Each small star of the flag turns a point to the large one. */
const flag =
  box(0, 0, 30, 20, 0.5, { fill: "#ee1c25" }) +
  flat("#ffde00", polygon(5, 5, 5, 3, 1.15)) +
  each([10, 2, 12, 4, 12, 7, 10, 9], (x, y) =>
    turned(flat("#ffde00", polygon(x, y, 5, 1, 0.38)), (Math.atan2(5 - y, 5 - x) * 180) / Math.PI + 90, x, y),
  );

/**
 * Drawn about a point near the middle of its foot, 2 units above the bottom of the walls, so `x`
 * and `y` say where it stands and `scale` doesn't shift it. The roof is painted over the top of
 * the walls and reaches 10 units past them on either side. In 村 the two at 0.8 stand higher up and
 * so look further away than the one at 1.
 */
const cottage = (x: number, y: number, scale: number) =>
  moved(
    x,
    y,
    scale,
    block("china", -28, -30, 56, 32, 2),
    solid("black", "M-38 -28Q-26 -36 -22 -50H22Q26 -36 38 -28Z", 3),
    block("red", -7, -20, 14, 22, 2),
  );

/**
 * Four houses of 50 units fill the width, each 49 wide to leave a thin gap. Odd ones start 18
 * lower: the second, teal, covers x 50 to 99 and y 48 to 148. Windows and awnings keep the same
 * heights on all of them. The uneven feet, at 130 and 148, are hidden in 街 by the pavement from
 * 126 and the road from 146, which therefore must come after. `as const` keeps the hues as literal
 * names that `block` can check.
 */
const fronts = (["orange", "teal", "pink", "yellow"] as const)
  .map(
    (hue, i) =>
      block(hue, i * 50, 30 + (i % 2) * 18, 49, 100, 3) +
      each([8, 58, 28, 58, 8, 80, 28, 80], (x, y) => box(i * 50 + x, y, 13, 14, 2, { fill: "#fff" })) +
      block("red", i * 50 + 4, 102, 41, 8, 3),
  )
  .join("");
/**
 * Fills everything from `y` to the bottom edge, so whatever stands on the road has to be painted
 * later. The dashed line runs halfway down what is left: for `road(146)` that is (146 + 200) / 2 =
 * 173.
 */
const road = (y: number) =>
  box(0, y, 200, 200 - y, 0, { fill: hues.gray[2] }) +
  line(`M0 ${(y + 200) / 2}H200`, "#fff", 4, { "stroke-dasharray": "16 16" });

/**
 * Icon names, split at spaces, so a name can't hold one itself. 市 sets them out four to a row,
 * with the index giving the place: number 5, canned-food, goes to x 34 + 1 * 44 = 78 and y 68 + 44
 * = 112. The two shelves at y 88 and 132 suit exactly these eight; a ninth would start a third
 * row, with no shelf, that reaches into the floor.
 */
const goods = "red-apple banana bread glass-of-milk beverage-box canned-food candy cookie".split(" ");

/** Out and about. */
export const words = {
  国: thing(moved(20, 22, 5.8, flag), tube("gray", "M18 18V194", 7), oval("yellow", 18, 13, 7)),
  市: view(
    "room",
    block("red", 0, 0, 200, 44),
    hanzi("超市", 100, 24, 32, "#fff"),
    ...goods.map((name, i) => put(name, 34 + (i % 4) * 44, 68 + Math.floor(i / 4) * 44, 36)),
    tube("tan", "M0 88H200M0 132H200", 6),
    ground(164, "china"),
    put("shopping-cart", 76, 160, 72),
    stand(girl, 140, 0.48, { arms: ["out", "down"] }, 194),
  ),
  村: view(
    "day",
    solid("teal", "M-10 100Q40 10 96 70Q150 20 210 100Z"),
    ground(84),
    tube("cream", "M104 100Q70 140 110 204", 16),
    cottage(48, 108, 0.8),
    cottage(144, 104, 0.8),
    cottage(156, 166, 1),
    put("rooster", 44, 162, 52),
  ),
  园: view(
    "day",
    ground(96),
    tube("cream", "M100 130Q80 170 104 204", 26),
    put("deciduous-tree", 36, 76, 92),
    put("deciduous-tree", 166, 76, 92),
    put("fountain", 100, 104, 76),
    each([24, 164, 52, 174, 146, 174, 174, 162], (x, y) => put("tulip", x, y, 38)),
  ),
  店: thing(
    shop(
      ["teddy-bear", "beverage-box", "bread", "lollipop"],
      put("soccer-ball", 60, 88, 38) +
        put("books", 102, 88, 38) +
        put("t-shirt", 144, 88, 40) +
        tube("tan", "M22 109H178", 5),
    ),
    hanzi("商店", 100, 170, 34, "#fff"),
  ),
  卖: thing(
    shop(
      ["leafy-green", "tomato", "eggplant", "carrot"],
      stand(mother, 100, 0.9, { arms: ["up", "down"], legs: [] }, 230),
    ),
    hanzi("3元", 100, 170, 32, "#fff"),
  ),
  街: view(
    "day",
    fronts,
    block("cream", 0, 126, 200, 20, 0),
    road(146),
    put("automobile", 54, 160, 62),
    flipped("bus", 150, 162, 62),
    stand(boy, 100, 0.26, walking, 144),
    stand(mother, 124, 0.3, walking, 144),
  ),
  道: view(
    "day",
    ground(50),
    flat(hues.cream[2], "M80 50H124L230 200H-40Z"),
    flat(hues.gray[2], "M90 50H114L200 200H44Z"),
    line("M102 54L122 200", "#fff", 4, { "stroke-dasharray": "14 14" }),
    put("oncoming-automobile", 134, 130, 50),
    stand(boy, 34, 0.38, walking, 176),
    put("deciduous-tree", 166, 58, 54),
  ),
  井: thing(
    tube("brown", "M36 130V30M164 130V30", 11),
    tube("tan", "M28 36H178V58H192", 11),
    block("gray", 22, 122, 156, 72, 22),
    line("M24 158Q100 182 176 158M62 146V166M138 146V166M100 172V192", hues.gray[2], 3),
    oval("china", 100, 122, 79, 28),
    oval("black", 100, 122, 62, 19),
    oval("water", 100, 128, 50, 12),
    line("M100 36V72", hues.tan[2], 4),
    put("bucket", 100, 82, 42),
    put("frog", 126, 120, 26),
  ),
  场: view(
    "day",
    ground(46),
    put("school", 100, 34, 56),
    block("red", 6, 68, 188, 120, 58),
    ...[10, 20].map((n) =>
      box(6 + n, 68 + n, 188 - 2 * n, 120 - 2 * n, 58 - n, {
        fill: "none",
        stroke: "#fff",
        "stroke-width": 2,
      }),
    ),
    block("green", 36, 98, 128, 60, 30),
    line("M100 98V158", "#fff", 2),
    disc(100, 128, 13, { fill: "none", stroke: "#fff", "stroke-width": 2 }),
    put("person-running-light", 70, 158, 52),
    put("woman-running-light", 130, 160, 52),
  ),
  桥: view(
    "day",
    ground(110),
    solid("water", "M70 108H130L190 204H10Z"),
    solid("china", "M-4 130Q100 30 204 130V156H152A52 52 0 0 0 48 156H-4Z"),
    line("M48 156A52 52 0 0 1 152 156", hues.gray[1], 6),
    tube("red", "M0 104Q100 10 200 104M20 88V110M58 66V88M100 58V80M142 66V88M180 88V110", 7),
    ripples([84, 164, 120, 182]),
  ),
  停: view(
    "day",
    road(150),
    moved(160, 14, 1.1, light("red")),
    flipped("automobile", 64, 136, 116),
    line("M128 154V196", "#fff", 7),
  ),
  全: view(
    "day",
    crossing(140),
    moved(168, 14, 0.8, light("green")),
    stand(mother, 44, 0.76, { ...walking, arms: ["down", "hold"] }, 180),
    stand(girl, 110, 0.5, { ...walking, arms: ["up", "up"] }, 180),
  ),
  让: view(
    "day",
    crossing(134),
    flipped("automobile", 30, 120, 112),
    stand(boy, 116, 0.56, { ...walking, arms: ["up", "hold"] }, 182),
    stand(girl, 168, 0.56, { ...walking, arms: ["hold", "down"] }, 182),
  ),
  行: view(
    "day",
    ground(110),
    tube("cream", "M-10 182H210", 34),
    put("deciduous-tree", 164, 84, 84),
    put("man-walking-light", 84, 108, 164),
  ),
  步: thing(
    put("tulip", 182, 176, 36),
    stand(father, 52, 1, { ...walking, arms: ["down", "hold"] }),
    stand(friend, 134, 0.64, { ...walking, arms: ["up", "down"] }),
  ),
  等: thing(
    put("bus-stop", 46, 44, 80),
    tube("gray", "M17 70V194", 9),
    stand(boy, 62, 0.58),
    stand(girl, 114, 0.58),
    stand(friend, 166, 0.58),
    put("hourglass-not-done", 148, 42, 62),
  ),
  过: view(
    "day",
    ground(40),
    block("water", -10, 70, 220, 100, 0),
    ground(172),
    ripples([30, 92, 170, 150]),
    put("person-rowing-boat-light", 84, 118, 104),
    arrow(164, 184, 164, 50),
  ),
} satisfies Words;
