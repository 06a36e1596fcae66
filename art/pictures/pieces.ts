/*
 * Builds the pictures for game surfaces, marks and small playing pieces as SVG strings and gathers
 * them in two exported tables keyed by picture name. Small helpers turn a size and a hue into a
 * finished drawing, and the tables call them with fixed numbers. A hue is read by position as
 * light, middle and dark, so the same three colours serve for face, outline and shadow. Within a
 * drawing, later strings are painted over earlier ones, which makes the order of arguments part of
 * the picture. Both tables are built once, when the module is loaded.
 */
import {
  box,
  type Drawing,
  disc,
  drawing,
  type Hue,
  type HueName,
  hues,
  icon,
  line,
  polygon,
  shade,
  solid,
  square,
  star,
  tag,
  write,
} from "./drawing";
import { tile } from "./signs";

/** Surfaces, marks and the small things that games are played with. */

/** A flat surface with a coloured border, to be written on. */
function card(width: number, height: number, hue: HueName, ...inside: string[]): Drawing {
  const side = Math.min(width, height);
  // The border grows with the shorter side but stays between 5 and 9: a side of 100 gives 4.5 and
  // is raised to 5, 140 gives 6.3, and 300 gives 13.5 and is cut to 9.
  const rim = Math.min(9, Math.max(5, side * 0.045));
  const corner = Math.min(60, side * 0.22);
  const face = shade("card", "#ffffff", "#fff9e8");
  // SVG centres a stroke on the edge of its shape, so the box below is inset by half a rim on each
  // side. Without that, the outer half of the border would fall outside the picture.
  const look = { fill: face.fill, stroke: hues[hue][1], "stroke-width": rim };
  return drawing(
    width,
    height,
    face.defs,
    box(rim / 2, rim / 2, width - rim, height - rim, corner, look),
    ...inside,
  );
}

/** A raised plate in one colour, for white writing. */
function plate(width: number, height: number, hue: Hue | HueName, ...inside: string[]): Drawing {
  // A hue name is looked up, while a triple is taken as it stands. That lets one button have a
  // paler blue that has no name of its own.
  const [light, middle, dark] = typeof hue === "string" ? hues[hue] : hue;
  const corner = Math.min(width, height) * 0.28;
  // The strip of dark colour that shows under the face. It is 8% of the height, at most 8: a
  // height of 70 gives 5.6, one of 116 gives 8.
  const edge = Math.min(8, height * 0.08);
  const face = shade("plate", light, middle);
  // The dark box goes first and reaches the bottom. The face ends higher: with its 5 wide stroke
  // it covers from 0 to height - edge, so just the strip stays visible below it.
  return drawing(
    width,
    height,
    face.defs,
    box(0, edge, width, height - edge, corner, { fill: dark }),
    box(2.5, 2.5, width - 5, height - edge - 5, corner, {
      fill: face.fill,
      stroke: "#fff",
      "stroke-width": 5,
    }),
    ...inside,
  );
}

/** A caption in white with a thick outline and a short hard shadow. */
export function caption(text: string, size: number, x: number, y: number, hue: HueName = "orange"): string {
  const dark = hues[hue][2];
  // Half of this stroke lies inside the letters. At size 100 it is 22 wide, so 11 shows around
  // them and 11 would eat into them.
  const rim = { fill: dark, stroke: dark, "stroke-width": size * 0.22, "stroke-linejoin": "round" };
  // Three layers, bottom to top: the dark copy shifted down by 7% of the size, the outline in the
  // middle colour, then plain white letters. White must come last, because it covers the inner
  // half of the outline and keeps thin strokes readable.
  return (
    write(text, "title", size, x, y + size * 0.07, rim) +
    write(text, "title", size, x, y, { ...rim, fill: hues[hue][1], stroke: hues[hue][1] }) +
    write(text, "title", size, x, y, { fill: "#fff" })
  );
}

/** The sign at the end is as wide as a character, and empty on its right. */
const praise = (text: string, hue: HueName) =>
  drawing(460, 140, caption(text, 100, text.endsWith("！") ? 257 : 230, 104, hue));

/**
 * The tick is 2 * size wide and centred on x and y, reaching 0.75 * size above and below. With 40,
 * 38, 17 it starts at 23 38, turns at 34.9 50.75 and ends at 57 25.25.
 */
const tick = (x: number, y: number, size: number, color = "#fff") =>
  line(`M${x - size} ${y}l${size * 0.7} ${size * 0.75}l${size * 1.3} ${-size * 1.5}`, color, size * 0.42);
const cross = (x: number, y: number, size: number, color = "#fff") =>
  line(
    `M${x - size} ${y - size}L${x + size} ${y + size}M${x + size} ${y - size}L${x - size} ${y + size}`,
    color,
    size * 0.5,
  );

/** A round badge with a sign on it. */
function badge(size: number, hue: HueName, ...sign: string[]): Drawing {
  // The dark disc touches the bottom edge of the picture. The face, rim included, stops 5% of the
  // size higher, so a badge of 80 shows a dark crescent 4 deep. The face's centre therefore lies
  // slightly above the middle, and signs are placed near 38 rather than 40 in such a badge.
  const [light, middle, dark] = hues[hue];
  const face = shade("badge", light, middle);
  const r = size / 2;
  return drawing(
    size,
    size,
    face.defs,
    disc(r, r + size * 0.03, r * 0.94, { fill: dark }),
    disc(r, r - size * 0.02, r * 0.88, { fill: face.fill, stroke: "#fff", "stroke-width": size * 0.06 }),
    ...sign,
  );
}

/**
 * Shared by the two music marks, so that the struck-out one shows the same note.
 */
const note = icon("musical-notes", 30, 26, 140);
/**
 * The matrix sets red, green and blue to 1 whatever they were and passes alpha through. A coloured
 * icon becomes a white silhouette that keeps its soft edges but loses its inner detail.
 */
const white = (inside: string) =>
  tag(
    "filter",
    { id: "white" },
    tag("feColorMatrix", { values: "0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 1 0" }),
  ) + tag("g", { filter: "url(#white)" }, inside);

/**
 * The keys are the names by which the pictures are found, so two names may hold the same picture,
 * as star and xing do. The cloud icons are square and overhang their pictures: the one of 220
 * stands 36 above and 34 below a height of 150.
 */
export const marks: Record<string, Drawing> = {
  star: square(200, "star"),
  heart: square(58, "red-heart"),
  xing: square(200, "star"),
  xingHui: drawing(200, 200, star(["#dfe5f0", "#b9c3d6", "#8490aa"])),
  flash: drawing(50, 14, solid("yellow", "M4 7Q25 0 46 7Q25 14 4 7Z")),
  lock: square(100, "locked"),
  clock: square(100, "alarm-clock"),
  sound_icon: drawing(100, 100, white(icon("speaker-high-volume", 0, 0, 100))),
  play_icon: drawing(
    100,
    100,
    tag("path", {
      d: "M34 22L80 50L34 78Z",
      fill: "#fff",
      stroke: "#fff",
      "stroke-width": 12,
      "stroke-linejoin": "round",
    }),
  ),
  again_icon: drawing(
    100,
    100,
    line("M76 34A31 31 0 1 0 81 55", "#fff", 12),
    tag("path", {
      d: "M84 14V42H56Z",
      fill: "#fff",
      stroke: "#fff",
      "stroke-width": 6,
      "stroke-linejoin": "round",
    }),
  ),
  bgOpen: drawing(200, 200, white(note)),
  bgClose: drawing(200, 200, tag("g", { opacity: 0.65 }, white(note)), line("M44 44L156 156", "#f0363f", 20)),
  pass: badge(300, "green", tick(150, 146, 62), icon("sparkles", 196, 0, 100)),
  // Not the cross alone: that one closes the game.
  nopass: drawing(
    300,
    300,
    icon("hushed-face", 6, 0, 270),
    tag("g", { transform: "translate(176 176)" }, badge(110, "red", cross(55, 53, 18)).svg),
  ),
  true1: badge(80, "green", tick(40, 38, 17)),
  false2: badge(80, "red", cross(40, 38, 13)),
  point: badge(
    60,
    "blue",
    tag("path", {
      d: "M22 18L42 29L22 40Z",
      fill: "#fff",
      stroke: "#fff",
      "stroke-width": 5,
      "stroke-linejoin": "round",
    }),
  ),
  nextLevel: badge(
    100,
    "green",
    tag("path", {
      d: "M32 30L54 48L32 66ZM54 30L76 48L54 66Z",
      fill: "#fff",
      stroke: "#fff",
      "stroke-width": 5,
      "stroke-linejoin": "round",
    }),
  ),
  taibangle: praise("太棒了！", "red"),
  bucuo: praise("不错！", "orange"),
  jiayou: praise("加油！", "blue"),
  shibai: praise("再试一次", "violet"),
  win_title: praise("你赢了！", "red"),
  lose_title: praise("别灰心！", "violet"),
  grade1: square(90, "1st-place-medal"),
  grade2: square(90, "2nd-place-medal"),
  grade3: square(90, "3rd-place-medal"),
  yun1: drawing(220, 150, icon("cloud", 0, -36, 220)),
  yun2: drawing(150, 104, icon("cloud", 0, -24, 150)),
};

/**
 * The order fixes the numbers in the names: bg_card_1_1 is red and bg_card_1_6 is pink. The same
 * holds for the other lists given to numbered.
 */
const rainbow: HueName[] = ["red", "orange", "green", "blue", "violet", "pink"];
/**
 * Numbers start at 1, not 0. Each function is called with its number, though the ones used here
 * take no parameter and ignore it.
 */
const numbered = (prefix: string, make: ((n: number) => Drawing)[]) =>
  Object.fromEntries(make.map((draw, i) => [`${prefix}${i + 1}`, draw(i + 1)]));
/**
 * Wraps each item in a function, the form numbered expects, and hands draw the item alone, without
 * its index.
 */
const each = <T>(items: T[], draw: (item: T) => Drawing) => items.map((item) => () => draw(item));

/** Where a stroke begins and where it ends: its number, and a flag. */
const strokeMarks = Array.from({ length: 8 }, (_, i) => () => {
  // Two pictures belong to each stroke: indexes 0 and 1 give 1, 2 and 3 give 2, up to 4 for 6 and
  // 7. Even indexes become the green number, odd ones the red star.
  const k = Math.floor(i / 2) + 1;
  if (i % 2) return badge(60, "red", icon("star", 13, 11, 34));
  return badge(60, "green", write(String(k), "number", 38, 30, 42, { fill: "#fff" }));
});

/**
 * The disc and the sign share the centre 100 94, since 42 + 58 = 100 and 36 + 58 = 94. A sign of
 * another size needs a new corner to stay centred.
 */
const back = (hue: HueName, sign: string) =>
  tile(200, hue, disc(100, 94, 70, { fill: "#fff", opacity: 0.35 }), icon(sign, 42, 36, 116));

/**
 * The earth and its stones come first. The top is painted last so that its wavy fringe, which
 * reaches below 30, hides the straight upper edge of the earth.
 */
const platform = (top: HueName, earth: HueName) =>
  drawing(
    150,
    150,
    solid(earth, "M10 30H140L132 70L114 80L102 112L86 108L72 140L56 104L40 98L32 74L16 64Z", 12),
    ...[
      [48, 70, 7],
      [100, 72, 5],
      [74, 98, 6],
    ].map(([x, y, r]) => disc(x!, y!, r!, { fill: hues[earth][0] })),
    solid(top, "M6 12H144V34Q132 52 118 36Q104 58 90 38Q76 60 62 38Q46 56 32 36Q18 52 6 34Z", 10),
  );

/**
 * With its stroke a rod fills exactly 30 by 200. In a bundle the rods stand 18 apart and overlap
 * by 12, yet the light strip, 7 to 13 from the left, stays clear of the next rod.
 */
const rod = (x: number, y: number) =>
  box(x + 1.5, y + 1.5, 27, 197, 13, { fill: hues.red[1], stroke: hues.red[2], "stroke-width": 3 }) +
  box(x + 7, y + 12, 6, 176, 3, { fill: hues.red[0] });
/** Five rods of a bundle. */
const five = (x: number, y: number) => [0, 1, 2, 3, 4].map((i) => rod(x + i * 18, y));

/**
 * The foot is drawn around its own origin, then turned, then moved, as SVG applies the last
 * transform first. With the two swapped, the angle would also swing the foot around the corner of
 * the picture.
 */
const footprint = (x: number, y: number, angle: number) =>
  tag(
    "g",
    { fill: "#fff", transform: `translate(${x} ${y}) rotate(${angle})` },
    tag("ellipse", { rx: 15, ry: 22 }),
    box(-11, 27, 22, 20, 9, {}),
  );

/**
 * Each T mirrors the control point before it, so both ends bulge evenly about the middle height of
 * 14.5.
 */
const bead = (hue: HueName) =>
  drawing(
    52,
    29,
    solid(hue, "M14 2H38Q50 6 50 14.500T38 27H14Q2 23 2 14.500T14 2Z", 2),
    tag("ellipse", { cx: 20, cy: 9, rx: 9, ry: 3, fill: "#fff", opacity: 0.5 }),
  );

const tab = (hue: HueName) => plate(200, 76, hue);
/** A spark that runs along a line: four pictures, one after the other. */
const wave = (turn: number) => {
  const steps = Array.from({ length: 19 }, (_, i) => {
    // The first sine is 0 at both ends, which pins the line at 20 there in each picture. The
    // second repeats after 6 steps and shifts by a quarter wave per turn, so turn 3 leads smoothly
    // back to turn 0. In the middle, at i = 9, y is 20, 8, 20 and 32 for turns 0 to 3.
    const y = 20 + 12 * Math.sin((i / 18) * Math.PI) * Math.sin((i / 3 + turn / 2) * Math.PI);
    return `${10 + i * 10} ${y.toFixed(1)}`;
  });
  const d = `M${steps.join("L")}`;
  // Even at 8 or 32 the 14 wide glow stays inside the height of 40. The thin white line goes on
  // top as its bright core.
  return drawing(200, 40, line(d, "#ffc61f", 14, { opacity: 0.6 }), line(d, "#fff", 6));
};

/**
 * The numbered sets are spread in beside the single names, and a later entry with the same key
 * would silently replace an earlier one.
 */
export const pieces: Record<string, Drawing> = {
  ...numbered(
    "bg_card_1_",
    each(rainbow, (hue) => plate(180, 116, hue)),
  ),
  ...numbered(
    "diban",
    each(["yellow", "blue", "green", "pink"], (hue: HueName) => card(300, 300, hue)),
  ),
  ...numbered(
    "spell_cell_bg_",
    each(["blue", "pink", "orange", "green", "violet"], (hue: HueName) => plate(160, 150, hue)),
  ),
  ...numbered(
    "wordImgKuang",
    each(["orange", "blue", "green", "pink"], (hue: HueName) => card(460, 460, hue)),
  ),
  ...numbered("", strokeMarks),
  ...numbered("xian000", each([0, 1, 2, 3], wave)),
  orangeBottom: plate(300, 70, "orange"),
  yellowBottom: plate(300, 70, "yellow"),
  greenBottom: plate(300, 70, "green"),
  redCubeBottom: tab("red"),
  purpleCubeBottom: tab("violet"),
  jsq_button_blue_bg: tab("blue"),
  jsq_button_blue_light_bg: plate(200, 76, ["#cfeeff", "#a3dcfb", "#6fb7e0"]),
  /** A piece that is selected. */
  kuang03: card(100, 100, "orange", box(7, 7, 86, 86, 18, { fill: "#ffe58a" })),
  kuang04: card(140, 140, "orange"),
  link_bg: card(100, 100, "green"),
  dizimu: card(200, 200, "blue"),
  back: back("blue", "star"),
  /** A lion is asked for among these cards. */
  lionBack: back("orange", "paw-prints"),
  tigerBack: back("violet", "tiger-face"),
  catBack: back("green", "cat-face"),
  unitTestNext: plate(240, 96, "green", write("下一题", "title", 44, 120, 60, { fill: "#fff" })),
  unitTestPost: plate(240, 96, "orange", write("交卷", "title", 44, 120, 60, { fill: "#fff" })),
  heiban: drawing(
    730,
    440,
    box(0, 0, 730, 440, 34, { fill: "#b5773f" }),
    box(9, 6, 712, 420, 28, { fill: "#d99a5b" }),
    box(26, 24, 678, 384, 16, { fill: "#2f7a5c" }),
    box(26, 24, 678, 190, 16, { fill: "#fff", opacity: 0.05 }),
  ),

  // For the arcade games
  ball: drawing(
    72,
    72,
    solid("red", polygon(36, 36, 40, 33)),
    tag("ellipse", { cx: 25, cy: 22, rx: 9, ry: 6, fill: "#fff", opacity: 0.6 }),
  ),
  boom: square(200, "bomb"),
  daodan: drawing(
    43,
    92,
    solid("blue", "M4 4L14 20V26L4 22ZM39 4L29 20V26L39 22Z", 4),
    solid("red", "M12 16H31V62Q31 80 21.500 90Q12 80 12 62Z", 2),
    box(12, 32, 19, 8, 0, { fill: "#fff" }),
  ),
  paopao: drawing(
    200,
    200,
    tag(
      "radialGradient",
      { id: "bubble" },
      tag("stop", { offset: 0.6, "stop-color": "#fff", "stop-opacity": 0.12 }),
      tag("stop", { offset: 0.92, "stop-color": "#7fd4ff", "stop-opacity": 0.45 }),
      tag("stop", { offset: 1, "stop-color": "#d9a6ff", "stop-opacity": 0.8 }),
    ),
    disc(100, 100, 96, { fill: "url(#bubble)", stroke: "#fff", "stroke-width": 3 }),
    tag("ellipse", {
      cx: 62,
      cy: 48,
      rx: 24,
      ry: 12,
      fill: "#fff",
      opacity: 0.85,
      transform: "rotate(-38 62 48)",
    }),
    disc(146, 152, 7, { fill: "#fff", opacity: 0.7 }),
  ),
  r1: drawing(44, 6, box(0, 0, 44, 6, 3, { fill: "#ff5a3c" })),
  y1: drawing(44, 6, box(0, 0, 44, 6, 3, { fill: "#c3d2e8" })),
  hole: drawing(
    315,
    162,
    tag("ellipse", { cx: 157, cy: 84, rx: 152, ry: 74, fill: "#a98f7a" }),
    tag("ellipse", { cx: 157, cy: 92, rx: 138, ry: 64, fill: "#3d2b3f" }),
  ),
  jumpBottom: platform("green", "brown"),
  jumpBottom1: drawing(
    150,
    150,
    disc(75, 75, 72, { fill: hues.green[1] }),
    footprint(54, 76, -10),
    footprint(94, 52, 10),
  ),
  xiangzi: square(200, "package"),
  block: drawing(200, 200, box(4, 4, 192, 192, 20, { fill: "#fff", opacity: 0.35 })),

  // For the maths games
  gun: drawing(30, 200, rod(0, 0)),
  gunkun: drawing(116, 216, ...five(11, 0), ...five(3, 16), solid("yellow", "M4 98H112V124H4Z", 6)),
  hongzhu: bead("red"),
  lanzhu: bead("blue"),
  huangzhu: bead("yellow"),
};
