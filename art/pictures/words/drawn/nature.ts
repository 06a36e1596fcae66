/*
 * Paints landscapes, plants, animals and seasons as pictures keyed by word, and also exports a
 * goose drawing for use elsewhere. Scenes go through view, which lays a sky and clips to a rounded
 * tile, so hills and ground may run past the edges; single objects go through thing. The small
 * helpers return strings, which lets several pictures reuse, turn or tint them. Order is depth:
 * sky first, then hills, ground, water and whatever stands in front. Lists of places are flat runs
 * of x and y pairs, so an odd number of entries would shift the meaning of what follows.
 */
import { box, type HueName, hues, icon, line, solid, tinted, turned } from "#art/pictures/drawing";
import { each, eye, moved, oval, thing, tube } from "#art/pictures/shapes";
import { ship } from "#art/pictures/things";
import { boy, girl, stand } from "./cast";
import {
  arrow,
  block,
  flat,
  flipped,
  ground,
  hanzi,
  put,
  ripples,
  stars,
  steam,
  times,
  view,
  type Words,
} from "./kit";
import { lantern, leaf } from "./props";

/** Trees stand as they do in their characters: two in 林, one above two in 森. */
const fir = (x: number, y: number, size: number) => icon("evergreen-tree", x, y, size);

/**
 * Segments are 43 high but stacked 46 apart, which leaves a gap of 3 that reads as a joint. They
 * grow upwards from a foot at 195: the fourth starts at 152 - 3 * 46 = 14, and a fifth would begin
 * above the picture at -32. Here x is the left edge, not the middle.
 */
const stalk = (x: number, joints: number) => times(joints, (i) => block("green", x, 152 - i * 46, 28, 43, 8));
/**
 * The leaf is 46 long and starts at (x, y), which is also the pivot, so it stays attached there at
 * whatever angle. Angles run clockwise from pointing right: -40 rises to the right, 215 rises to
 * the left.
 */
const blade = (x: number, y: number, angle: number, hue: HueName = "green") =>
  turned(solid(hue, `M${x} ${y}q22 -16 46 0q-24 16 -46 0Z`, 3), angle, x, y);

/**
 * The bristle is drawn first and stands 46 above the base, while the grain ends 29 above it, so 17
 * units stick out at the tip. Turning about (100, y) keeps the base on the stem at x = 100; a
 * negative angle leans left.
 */
const kernel = (y: number, angle: number) =>
  turned(line(`M100 ${y}v-46`, hues.yellow[2], 1.5) + oval("yellow", 100, y - 14, 8, 15), angle, 100, y);
/**
 * One upright grain crowns the stem, then five pairs follow at y 60, 77, 94, 111 and 128. The 17
 * between pairs is less than a grain's length of 30, so lower pairs overlap the ones above. It
 * stays a string because 麦子 turns it three times about (100, 180), near the foot, with the upright
 * ear last and so in front.
 */
const wheat =
  tube("yellow", "M100 192V60", 6) +
  kernel(52, 0) +
  times(5, (i) => kernel(60 + i * 17, -32) + kernel(60 + i * 17, 32));

/**
 * Runs from -10 to 220 so that no end shows once view has clipped it. The flat bottom at y 90 is
 * hidden by the ground, whose horizon lies near 70 in both users, so the ground must be drawn
 * after it.
 */
const hills = solid("teal", "M-10 90Q24 14 66 66Q104 10 146 62Q180 30 220 90Z");
/**
 * Starts at the tip of the notch, close to the pad's middle. The large-arc flag sends the curve
 * the long way round; without it just the small wedge between the two cuts would be drawn.
 */
const lilyPad = (x: number, y: number) => solid("green", `M${x} ${y}l20 7a25 11 0 1 1 5 -9Z`);
/**
 * The s command mirrors the first curve's control point, so both halves match. The seed is 48 high
 * and turns about (x, y). In 种 the offsets -30 and -40 make up for the 1.3 scale: 100 * 1.3 - 30 =
 * 100 and 128 * 1.3 - 40 = 126.4, so the big seed stays under its sprout and covers the stem's
 * foot.
 */
const seed = (x: number, y: number, angle: number) =>
  turned(
    solid("tan", `M${x} ${y - 26}c26 22 22 48 0 48s-26 -26 0 -48Z`, 3) +
      line(`M${x} ${y - 12}v24`, hues.tan[2], 3),
    angle,
    x,
    y,
  );

/**
 * Spring and autumn share this tree and differ in hue and in what is strewn over it afterwards.
 * The wood comes first so that the four overlapping ovals, which reach from y 22 to 120, hide its
 * upper part. The foot at 176 needs a ground that starts higher, as both users have at 150.
 */
const crown = (hue: HueName) =>
  tube("brown", "M100 176V96M100 136L74 108M100 124L126 100", 13) +
  each([62, 84, 138, 84, 100, 54, 100, 88], (x, y) => oval(hue, x, y, 36, 32));

/**
 * Legs and beak come before the body so that its outline covers their inner ends; the wing line
 * and the eye come after it, or they would be hidden. Head, neck and body are one closed path, so
 * moving a single point bends its neighbours too.
 */
export const goose = thing(
  tube("orange", "M92 156V186H74M120 156V186H104", 8),
  solid("orange", "M46 26L12 42L46 50Z", 5),
  oval("orange", 44, 26, 9),
  solid(
    "china",
    "M42 36C42 8 88 6 86 44Q84 70 78 92Q130 104 186 78Q190 164 106 164Q30 160 44 104Q58 66 56 56Q42 52 42 36Z",
    3,
  ),
  line("M88 118Q110 156 156 112", hues.china[2], 5),
  eye(62, 32),
);

/** The sky, the land and the water, what grows and lives there, and the times of the day and the year. */
export const words = {
  天空: view(
    "day",
    put("sun", 160, 40, 44),
    put("cloud", 56, 78, 84),
    put("cloud", 140, 144, 96),
    each([100, 40, 130, 88, 44, 146], (x, y) => line(`M${x - 12} ${y}q8 -6 12 4q4 -10 12 -4`, "#2b3a67", 3)),
  ),
  // Four plots, as in the character.
  田: view(
    "day",
    ground(44, "tan"),
    solid("brown", "M36 58H94V108H24ZM106 58H164L176 108H106ZM21 122H94V184H8ZM106 122H179L192 184H106Z", 4),
    each(
      [
        48, 70, 76, 70, 124, 70, 152, 70, 42, 94, 74, 94, 126, 94, 158, 94, 38, 136, 72, 136, 128, 136, 162,
        136, 32, 166, 70, 166, 130, 166, 168, 166,
      ],
      (x, y) => put("seedling", x, y, 20 + y / 12),
    ),
    put("man-farmer-light", 156, 30, 44),
  ),
  光: view(
    "night",
    flat("#ffe66b", "M66 116L130 -10H210V80L86 136Z", 0.9),
    flat("#fffbe0", "M72 120L180 -10L210 30L82 130Z"),
    put("flashlight", 58, 144, 96, 90),
  ),
  阳: view(
    "day",
    ground(168),
    flat("#fff3a6", "M50 50L210 70V130ZM50 50L210 170L150 210ZM50 50L110 210H50Z", 0.7),
    put("sun", 56, 56, 108),
    stand(girl, 144, 0.52, { arms: ["up", "up"] }, 188),
  ),
  江: view(
    "day",
    hills,
    ground(68),
    solid("water", "M92 68H122C100 92 210 104 204 204H10C110 140 30 104 92 68Z"),
    ripples([96, 96, 82, 176, 150, 180, 160, 156]),
    moved(96, 100, 0.26, ship.svg),
    fir(4, 84, 48),
  ),
  湖: view(
    "day",
    hills,
    ground(70),
    solid("water", "M10 120C10 84 70 84 110 86S194 92 192 134S130 188 90 184S10 166 10 120Z"),
    ripples([52, 116, 70, 156, 120, 166, 104, 106]),
    put("swan", 144, 126, 42),
    fir(4, 52, 40),
  ),
  池: thing(
    oval("green", 100, 124, 98, 68),
    oval("water", 100, 124, 84, 55),
    times(18, (i) => oval("gray", 100 + 86 * Math.cos(i * 0.349), 124 + 57 * Math.sin(i * 0.349), 12, 8)),
    tube("green", "M30 92L24 34M42 84L46 22", 4),
    tube("brown", "M24 34l2 18M46 22l-1 18", 9),
    lilyPad(66, 140),
    lilyPad(130, 110),
    put("lotus", 64, 130, 30),
    put("frog", 128, 96, 34),
    ripples([120, 152, 74, 104]),
  ),
  叶子: thing(leaf),
  竹子: thing(
    stalk(48, 3),
    stalk(86, 4),
    stalk(124, 2),
    blade(152, 108, -40),
    blade(152, 114, 5),
    blade(48, 62, 215),
    blade(48, 68, 175),
  ),
  林: thing(fir(-24, 20, 160), fir(64, 20, 160)),
  森林: thing(fir(28, -12, 144), fir(-24, 60, 144), fir(80, 60, 144)),
  麦子: thing(...[-22, 22, 0].map((angle) => turned(wheat, angle, 100, 180))),
  根: view(
    "day",
    ground(72, "brown"),
    put("deciduous-tree", 80, 38, 76),
    tube(
      "cream",
      "M80 76Q76 130 84 184M78 88Q50 96 24 136M80 90Q112 100 128 150M79 120Q56 140 48 176M80 130Q102 148 108 182M48 106L18 104M110 114L132 112",
      8,
    ),
    put("carrot", 166, 92, 66, -45),
  ),
  泥: thing(
    oval("brown", 100, 148, 96, 44),
    put("pig", 104, 98, 104),
    solid("brown", "M26 140Q44 112 66 126Q86 112 104 126Q130 108 150 124Q170 120 176 144Q100 176 26 140Z"),
    each([24, 88, 40, 60, 172, 76, 184, 104, 112, 96, 134, 108, 90, 108], (x, y) =>
      oval("brown", x, y, 7, 8),
    ),
    line("M40 164q20 8 40 6M122 172q20 -2 34 -10", hues.brown[0], 4),
  ),
  种: view(
    "day",
    ground(70, "brown"),
    tube("green", "M100 110Q94 76 102 50", 6),
    blade(102, 50, -30),
    blade(102, 52, 205),
    moved(-30, -40, 1.3, seed(100, 128, 0)),
    seed(40, 150, -30),
    seed(160, 152, 30),
  ),
  南瓜: thing(
    tube("green", "M100 62Q98 34 118 24", 15),
    oval("orange", 54, 118, 46, 58),
    oval("orange", 146, 118, 46, 58),
    oval("orange", 76, 119, 36, 63),
    oval("orange", 124, 119, 36, 63),
    oval("orange", 100, 120, 26, 65),
  ),
  // The ugly duckling is grey.
  丑: thing(
    oval("water", 100, 166, 96, 26),
    tinted(put("baby-chick", 84, 110, 150), [0.8, 0.8, 0.84], 0),
    solid("orange", "M36 76Q6 76 6 88Q20 96 38 90Z", 3),
    line("M56 52l-6 -14M64 50l2 -16M72 54l10 -12", hues.gray[1], 5),
    solid("water", "M14 160Q100 140 186 160Q170 192 100 192T14 160Z"),
    ripples([60, 172, 130, 174]),
    put("swan", 166, 42, 58),
  ),
  东: view(
    "dawn",
    put("sun", 148, 96, 88),
    solid("green", "M-10 130Q60 84 110 124Q160 108 210 126V210H-10Z"),
    oval("china", 52, 154, 32),
    line("M52 128V180M26 154H52", hues.gray[1], 4),
    arrow(50, 154, 124, 154),
    hanzi("东", 156, 156, 46, "#fff"),
  ),
  早: view("dawn", put("sun-with-face", 132, 100, 112), ground(132), flipped("rooster", 54, 136, 92)),
  夜: view(
    "night",
    put("crescent-moon", 66, 64, 88),
    stars([130, 30, 172, 56, 130, 78, 28, 124, 84, 132]),
    ground(168, "black"),
    tube("brown", "M116 164H204", 8),
    put("owl", 154, 136, 58),
  ),
  年: view(
    "night",
    put("fireworks", 100, 70, 150),
    moved(0, 4, 0.32, lantern),
    moved(136, 4, 0.32, lantern),
    ground(172, "china"),
    stand({ ...boy, shirt: "red" }, 62, 0.48, { arms: ["up", "up"] }, 192),
    stand({ ...girl, shirt: "red" }, 138, 0.48, { arms: ["up", "up"] }, 192),
  ),
  春: view(
    "day",
    ground(150),
    crown("pink"),
    each([60, 80, 100, 46, 138, 80, 98, 92], (x, y) =>
      tinted(put("cherry-blossom", x, y, 32), [1.3, 1.5, 1.5]),
    ),
    each([30, 168, 62, 176, 150, 174], (x, y) => put("tulip", x, y, 36)),
    put("butterfly", 170, 132, 34, 20),
  ),
  夏: view(
    "day",
    put("sun", 48, 46, 84),
    box(0, 104, 200, 60, 0, { fill: hues.blue[1] }),
    ripples([34, 120, 90, 128]),
    ground(146, "cream"),
    stand(boy, 140, 0.66, { arms: ["up", "up"], holds: oval("yellow", 0, -62, 44, 16) }, 188),
    put("watermelon", 54, 164, 58),
  ),
  秋: view(
    "day",
    ground(150, "yellow"),
    crown("orange"),
    each([28, 134, 164, 140, 60, 170, 140, 176, 176, 30], (x, y) => put("maple-leaf", x, y, 32, x)),
  ),
  冬: view(
    "winter",
    ground(146, "white"),
    tube("brown", "M56 160V56M56 116L26 84M56 98L86 66", 10),
    put("snowman-without-snow", 136, 134, 104),
    each([26, 34, 96, 30, 164, 36, 20, 130, 92, 108], (x, y) =>
      tinted(put("snowflake", x, y, 28), [4, 4, 4]),
    ),
  ),
  宇: view(
    "night",
    stars([28, 30, 96, 22, 176, 104, 24, 112, 104, 178, 172, 24], 14),
    put("ringed-planet", 128, 66, 92),
    put("globe-showing-asia-australia", 52, 152, 60),
    put("rocket", 150, 152, 56),
    put("full-moon", 48, 66, 30),
  ),
  洞: view(
    "day",
    ground(156),
    solid("gray", "M-4 170Q14 50 90 30Q180 30 206 170Z"),
    solid("black", "M50 172Q48 82 102 80T154 172Z"),
    flipped("mouse", 52, 166, 54),
  ),
  香: thing(steam(136, 92, hues.pink[0]), put("relieved-face", 54, 62, 104), put("hibiscus", 134, 142, 112)),
  大海: view(
    "day",
    put("sun", 160, 34, 40),
    block("blue", -20, 70, 240, 160, 0),
    put("sailboat", 60, 54, 44),
    ripples([30, 96, 110, 88, 170, 104, 60, 126]),
    solid(
      "water",
      "M-10 170q26 -50 56 -34q-14 18 14 26q24 -44 56 -28q-14 18 14 26q24 -44 56 -28q-8 18 24 26V210H-10Z",
    ),
    line("M8 146q20 -18 38 -10M78 143q20 -17 38 -9M148 141q20 -17 38 -9", "#fff", 6),
  ),
} satisfies Words;
