/*
 * Draws the pictures for single words, from fruit to numbers, out of basic shapes and ready icons.
 * Coordinates belong to a square of about 200 units with its middle at 100 100, and `thing`
 * finishes the parts into one drawing. Parts are painted in the order given, so what lies behind
 * has to come first. Where parts are joined with a plus sign, the helper around them takes its
 * drawing as a single string. Everything is built when the module loads, so a constant must stand
 * above the pictures that use it.
 */
import {
  box,
  type Drawing,
  disc,
  type HueName,
  hues,
  icon,
  line,
  lit,
  polygon,
  shade,
  solid,
  tag,
  turned,
  write,
} from "./drawing";
import { each, moved, oval, paired, shine, slab, thing, tube } from "./shapes";

// What the picture set lacks: drawn, or put together from its icons.

// Fruit
const slice = Array.from({ length: 8 }, (_, i) =>
  turned(solid("pink", "M100 92L82 44Q100 30 118 44Z", 8), i * 45 + 22),
);
/**
 * The whole fruit lies behind and the cut half in front. The half is drawn about 100 100 and then
 * scaled, so its middle lands at -4 + 72 = 68 and 56 + 72 = 128. The eight wedges start 8 above
 * the middle, which keeps a small pale core free, and are turned to 22, 67 and so on up to 337
 * degrees.
 */
export const grapefruit = thing(
  oval("skin", 132, 82, 62, 58),
  shine(124, 44, 18, 7, -10),
  moved(-4, 56, 0.72, oval("orange", 100, 100, 88), disc(100, 100, 76, { fill: "#fff3d9" }), ...slice),
);
/**
 * Rind, white and red are three wedges of nearly the same shape, each a little smaller than the
 * one beneath, so the rims show only along the curved edge. The pips come last or the red would
 * cover them.
 */
export const watermelon = thing(
  line("M76 56Q72 30 54 34T44 18", "#5c8a2c", 8),
  oval("green", 78, 118, 74, 66),
  line("M78 54V182M54 59Q28 118 54 177M102 59Q128 118 102 177M28 74Q4 118 28 162", "#1f7a3a", 8),
  shine(52, 80, 16, 6),
  solid("green", "M164 62L196 180Q150 198 104 172Z", 4),
  solid("white", "M164 62L193 170Q151 186 109 163Z", 3),
  solid("red", "M164 60L191 162Q152 177 113 156Z", 4),
  each([158, 108, 142, 138, 170, 142], (x, y) => oval("black", x, y, 3.5, 6)),
);
/**
 * The straw is drawn twice. The long line comes first, so that the shell and its opening hide its
 * lower end; the short one at the end lies on the same slant and passes over the rim, which makes
 * the straw seem to dip into the milk.
 */
export const coconut = thing(
  line("M122 62L140 14L170 8", "#f0569b", 8),
  solid("brown", "M50 66H150Q186 116 160 160Q140 192 100 192T40 160Q14 116 50 66Z"),
  line(
    "M54 104Q46 130 58 154M78 112Q74 144 84 172M112 116Q116 146 110 174M142 106Q150 132 138 158",
    "#c08a5a",
    3,
  ),
  oval("brown", 100, 68, 54, 22),
  oval("white", 100, 67, 47, 17),
  oval("sky", 100, 69, 33, 10),
  line("M119 70L130 40", "#f0569b", 8),
);
export const lemon = thing(
  solid(
    "yellow",
    "M6 104Q10 94 22 92C42 30 158 30 178 92Q190 94 194 104Q190 114 178 116C158 178 42 178 22 116Q10 114 6 104Z",
  ),
  each([128, 130, 144, 116, 146, 134, 112, 142], (x, y) => disc(x, y, 2.2, { fill: "#d99100" })),
  shine(68, 74, 24, 9, -22),
);
/**
 * The turn is 0 degrees, so it is the final `true` alone that changes the icon, by turning it over
 * about the middle.
 */
export const mango = thing(turned(icon("mango"), 0, 100, 100, true));
/**
 * The stalk ends at y 104, just inside the fruit that starts at 102, and the fruit is painted
 * later to cover that end.
 */
export const cherry = thing(
  tube("green", "M82 104Q88 44 134 12", 8),
  solid("green", "M130 16Q176 10 188 56Q142 62 130 16Z"),
  solid("red", "M82 102C120 80 142 118 132 152C124 182 100 192 82 192S38 182 32 152C22 118 44 80 82 102Z"),
  shine(56, 124, 15, 8, -50),
);
/** One grape, large; the little bunch says what it was picked from. */
export const grape = thing(
  icon("grapes", 112, 0, 90),
  tube("green", "M70 70Q68 52 56 44", 8),
  oval("violet", 72, 128, 52, 64),
  shine(50, 100, 18, 9, -55),
);
/**
 * The outline is a plain string because the fruit is filled with a shading of three colours of its
 * own instead of one of the hues that `solid` takes.
 */
const PEACH =
  "M108 12C124 44 172 62 170 116C168 164 128 182 100 174C72 182 32 164 30 116C28 58 84 46 108 12Z";
/**
 * `defs` holds the shading and `fill` refers to it, so both must end up in the same picture.
 */
const blush = shade("blush", "#f5477e", "#ff9fa8", "#ffe2b8");
/**
 * The leaves lie behind the fruit and show only at its foot. The definitions are put in front of
 * the path that uses them; left out, the peach would have no fill to refer to.
 */
export const peach = thing(
  solid("green", "M100 176Q40 206 4 160Q50 140 100 176ZM100 176Q160 206 196 160Q150 140 100 176Z"),
  blush.defs + tag("path", { d: PEACH, fill: blush.fill }),
  line("M106 26Q70 100 100 172", "#e0578e", 4, { opacity: 0.6 }),
  shine(58, 96, 18, 8, -60),
);
/**
 * The crease follows the outline from its dip at the top, y 46, to its foot at 188, and stops 2
 * short of either so that it stays within the skin.
 */
export const plum = thing(
  line("M102 48Q104 26 122 16", "#6b4a2b", 8),
  solid("green", "M108 36Q130 8 168 26Q146 54 108 36Z"),
  solid(
    "violet",
    "M100 46C150 26 186 66 182 112C178 160 140 190 100 188C60 190 22 160 18 112C14 66 50 26 100 46Z",
  ),
  line("M100 48Q84 110 102 186", "#4a2496", 5, { opacity: 0.45 }),
  shine(56, 82, 24, 12),
);

// Food
export const rice = thing(
  tube("brown", "M110 84L186 14M122 90L196 34", 6),
  each([50, 100, 128, 100, 68, 80, 110, 80, 90, 70, 90, 96], (x, y) => oval("white", x, y, 24)),
  each([52, 92, 70, 72, 92, 60, 88, 86, 112, 74, 126, 94, 106, 98, 70, 98], (x, y) =>
    line(`M${x} ${y}l6 ${(x % 5) - 2}`, "#c3c9dc", 3),
  ),
  slab("blue", 66, 174, 46, 12),
  solid("blue", "M14 110H164Q158 170 89 178Q20 170 14 110Z", 4),
  line("M26 128H152", "#fff", 5, { "stroke-dasharray": "12 10" }),
);
/**
 * The bowl comes last because it hides the lower part of what is in it: its rim is at 128, while
 * the cucumber slices reach down to 136 or 138. The second leaf is turned over about 66 86, the
 * middle of its own icon (10 + 56, 30 + 56), so it keeps its place.
 */
export const salad = thing(
  icon("leafy-green", 78, 30, 112),
  turned(icon("leafy-green", 10, 30, 112), 0, 66, 86, true),
  each([62, 112, 132, 112, 98, 96], (x, y) => oval("red", x, y, 16) + shine(x - 5, y - 6, 5, 3)),
  each([36, 120, 98, 122, 162, 120], (x, y) => oval("green", x, y, 16) + oval("cream", x, y, 11)),
  solid("white", "M6 128H194Q176 174 130 176H70Q24 174 6 128Z", 5),
);
/**
 * The plate is first and the herb second, so the meat partly covers both. The icon ends at 28 +
 * 144 = 172, within the plate, which reaches down to 182.
 */
export const meat = thing(
  oval("white", 100, 148, 96, 34),
  icon("herb", 132, 84, 64),
  icon("cut-of-meat", 20, 28, 144),
);
/**
 * One outline serves for crust and crumb, so the two cannot drift apart.
 */
const toast = "M40 166V102C-4 90 6 40 56 38H144C194 40 204 90 160 102V166Z";
/**
 * The crumb is the crust's outline at 0.92, moved by 8 because 8 + 0.92 * 100 = 100 keeps it
 * centred. What is left uncovered around it is the crust.
 */
export const bread = thing(
  solid("rust", toast, 12),
  moved(8, 8, 0.92, solid("cream", toast)),
  each([66, 74, 128, 88, 80, 122, 120, 142], (x, y) => oval("tan", x, y, 3, 4)),
);
/**
 * Built from the lower slice upwards. The upper slice ends at 130 and hides the tops of the
 * fillings, which therefore show only in the strip between 130 and about 176.
 */
export const sandwich = thing(
  solid("tan", "M100 26L188 166H12Z", 12),
  line("M16 158Q30 176 44 162T72 164T100 164T128 164T156 164T186 158", "#5cb82c", 14),
  tube("red", "M26 150H174", 12),
  solid("yellow", "M24 136H176L126 146L108 162L88 146Z", 4),
  solid("tan", "M100 22L174 130H26Z", 12),
  solid("cream", "M100 34L162 124H38Z", 6),
);
/**
 * The three parts overlap at the joints, and the one drawn later lies on top. The faint creases
 * and the shines cross finished parts, so they have to come after them.
 */
export const chickenWing = thing(
  solid("brown", "M148 70Q176 30 190 44Q196 62 166 92Z", 6),
  solid("orange", "M14 62Q20 22 62 34Q96 52 104 104Q106 140 78 140Q48 136 14 62Z", 8),
  solid("orange", "M70 138Q64 104 100 92Q146 74 168 66Q184 74 176 92Q152 130 108 154Q80 162 70 138Z", 8),
  line("M44 62L66 92M62 58L78 82M116 118L146 100M108 138L132 124", "#a9480c", 6, { opacity: 0.45 }),
  shine(40, 48, 16, 7, 20),
  shine(104, 104, 18, 7, -30),
);

// Traffic
export const subway = thing(
  line("M14 190V100A86 86 0 0 1 186 100V190", "#8f97a6", 16),
  line("M76 160L56 192M124 160L144 192M66 180H134", "#5f6675", 7),
  slab("white", 62, 62, 76, 88, 26),
  slab("navy", 64, 72, 72, 34, 10),
  shine(82, 82, 14, 5),
  slab("red", 50, 120, 100, 8, 1),
  slab("red", 86, 55, 28, 4, 4),
  paired(oval("yellow", 70, 144, 8)),
);
/** Its long bow, its full sails and its wake all tell that it goes to the left, as the other vehicles do. */
export const ship = thing(
  tube("gray", "M64 46V90", 5),
  solid("red", "M100 26H130L126 66H96Z", 4),
  solid("black", "M101 24H131L129 38H99Z", 3),
  solid("white", "M74 62H158V84H66Z", 5),
  solid("white", "M52 86H176V112H44Z", 5),
  each([84, 73, 104, 73, 124, 73, 144, 73, 66, 98, 88, 98, 110, 98, 132, 98, 154, 98], (x, y) =>
    slab("water", x - 5, y - 4, 10, 8, 3),
  ),
  solid("navy", "M8 108Q40 116 70 114H192Q190 150 176 172H42Q22 148 8 108Z", 5),
  solid("red", "M27 148H184Q180 164 174 174H44Q34 164 27 148Z", 4),
  each([60, 130, 86, 130, 112, 130, 138, 130, 164, 130], (x, y) => disc(x, y, 5, { fill: "#fff" })),
);
/**
 * The hull is painted after the mast and sails to hide their lower ends, and the wave after the
 * hull, so that the boat sits in the water instead of on it.
 */
export const sailboat = thing(
  tube("brown", "M116 14V144", 6),
  solid("red", "M118 12L158 22L118 32Z", 3),
  solid("blue", "M106 30Q40 58 20 118Q66 106 106 128Q92 80 106 30Z", 3),
  solid("violet", "M124 44Q168 78 176 130H124Z", 3),
  solid("red", "M6 126Q60 146 184 142V176H72Q28 166 6 126Z", 4),
  each([70, 156, 104, 158, 138, 158], (x, y) => disc(x, y, 6, { fill: "#fff" })),
  line("M44 170Q56 184 76 182T116 182T156 182T194 182", "#2b90f0", 12),
);
/**
 * Drawn upright, then turned by 42 degrees as a whole. The pieces are joined with plus signs
 * because the angle is the second argument of `turned`. The scale of 0.86 with a shift of 14 keeps
 * the middle at 100 (14 + 86) and leaves room around the slanting body. The flame and wings come
 * before the body, which covers their inner edges.
 */
export const spaceShuttle = thing(
  moved(
    14,
    14,
    0.86,
    turned(
      solid("orange", "M84 168H116Q112 192 100 198Q88 192 84 168Z") +
        solid("white", "M76 80L22 158Q22 168 34 168H76ZM124 80L178 158Q178 168 166 168H124Z", 6) +
        solid("black", "M24 160H76V170H24ZM124 160H176V170H124Z") +
        solid("white", "M100 8Q130 34 130 78V166Q100 178 70 166V78Q70 34 100 8Z") +
        solid("black", "M100 8Q118 22 124 46Q100 34 76 46Q82 22 100 8Z") +
        solid("blue", "M82 62Q100 54 118 62L114 78Q100 72 86 78Z") +
        solid("red", "M94 110H106V172H94Z"),
      42,
    ),
  ),
);

// The park
export const pirateShip = thing(
  line("M28 188L100 26L172 188", "#8a55e8", 12),
  line("M100 30L56 118M100 30L144 118", "#8f97a6", 7),
  solid("brown", "M14 98Q36 120 60 118H140Q164 120 186 98Q180 160 132 162H68Q20 160 14 98Z", 4),
  solid("yellow", "M22 118Q40 130 62 130H138Q160 130 178 118L174 132Q156 142 138 142H62Q44 142 26 132Z"),
  icon("pirate-flag", 72, 62, 60),
  disc(100, 28, 13, { fill: "#ffc61f" }),
);
/**
 * The roof and the base are painted over the ends of the poles, which run from 70 to 176. The
 * horse is centred by 48 + 104 / 2 = 100, so it hides most of the middle pole.
 */
export const merryGoRound = thing(
  tube("yellow", "M30 70V176M100 70V176M170 70V176", 6),
  icon("carousel-horse", 48, 74, 104),
  solid("red", "M100 18L188 62H12Z", 6),
  solid("cream", "M100 18L76 64H44ZM100 18L124 64H156Z"),
  each([26, 66, 56, 66, 85, 66, 115, 66, 144, 66, 174, 66], (x, y) => oval("yellow", x, y, 15, 10)),
  oval("yellow", 100, 13, 8),
  slab("violet", 14, 176, 172, 12, 10),
);

// Sports
export const baseball = thing(
  turned(
    solid("tan", "M86 4Q100 -10 114 4Q116 70 105 130V190H95V130Q84 70 86 4Z", 4) +
      tube("red", "M100 150V190", 14) +
      oval("tan", 100, 198, 12, 6),
    40,
    88,
    80,
  ),
  icon("baseball", 104, 104, 90),
);
/**
 * The five feathers are triangles that meet at 100 158, and the cork drawn after them hides that
 * point. The list gives the tips; the sides of a feather lie 13 to the left and right of its x.
 */
export const badminton = thing(
  turned(
    each([58, 36, 79, 26, 100, 22, 121, 26, 142, 36], (x, y) =>
      line(`M100 158L${x - 13} ${y + 12}Q${x} ${y - 18} ${x + 13} ${y + 12}Z`, "#aab2cc", 2.5, {
        fill: "#fff",
      }),
    ) +
      line("M70 102Q100 92 130 102", "#2b90f0", 4) +
      solid("cream", "M80 146H120V164A20 20 0 0 1 80 164Z") +
      slab("red", 80, 136, 40, 12, 3),
    -32,
  ),
);
/**
 * The net has to come first, so that the ball lies in front of it.
 */
export const soccer = thing(icon("goal-net", 10, -10, 190), icon("soccer-ball", 52, 92, 106));

// The home
export const table = thing(
  line("M34 88V180M166 88V180", "#8a5230", 16),
  line("M60 88V150M140 88V150", "#5c321b", 12),
  solid("brown", "M16 66H184V86H16Z", 14),
  shine(60, 70, 34, 4, 0),
  icon("potted-plant", 66, 0, 62),
);
/**
 * The oval is the same size as the top but 8 lower, so what shows of it below the top looks like
 * the edge of a thick board. The path draws the top as two half ellipses, 92 by 24, about 100 114.
 */
export const coffeeTable = thing(
  line("M44 128L32 172M156 128L168 172", "#5c321b", 12),
  oval("brown", 100, 122, 92, 24),
  solid("brown", "M8 114A92 24 0 0 1 192 114A92 24 0 0 1 8 114Z"),
  icon("hot-beverage", 52, 34, 90),
);
/**
 * Painted from the back to the front: feet, back cushions, base, seat cushions and then the arms,
 * which overlap the ends of the rest. `paired` adds the mirror image, so only the left half is
 * written out.
 */
export const sofa = thing(
  tube("brown", "M34 156V172M166 156V172", 11),
  paired(slab("blue", 40, 62, 48, 56, 22)),
  slab("navy", 24, 136, 152, 16, 12),
  paired(slab("blue", 44, 120, 48, 12, 14), slab("blue", 16, 104, 12, 44, 22)),
);
/** Square, for the maths lessons teach that shape by it. Its panes are clear, so that its silhouette shows the bars. */
export const window = thing(
  box(20, 20, 160, 160, 0, { fill: "#63c8ff", opacity: 0.4 }),
  paired(solid("pink", "M22 22H72Q64 76 36 108L46 178H22Z"), tube("yellow", "M24 108H38", 7)),
  tube("tan", "M100 20V180M20 100H180", 9),
  tube("brown", "M20 20H180V180H20Z", 13),
);
/**
 * The pole starts at y 96, 4 above the lower edge of the shade, and the shade is painted last, so
 * no gap can show between them.
 */
export const lamp = thing(
  line("M100 96V170", "#8f97a6", 11),
  solid("blue", "M62 172H138V182H62Z", 14),
  solid("yellow", "M72 22H128L158 100H42Z", 12),
);

/** Each colour has a shape of its own, so that it can also be told by its outline. */
const heart = "M100 176C20 118 12 78 30 52C50 26 84 32 100 62C116 32 150 26 170 52C188 78 180 118 100 176Z";
/**
 * Six round petals as one path, so that they share one fill and outline.
 */
const flower = Array.from({ length: 6 }, (_, i) => {
  // Steps of 60 degrees, in radians.
  const angle = (i * Math.PI) / 3;
  // The petal's middle, 62 from the flower's middle. The first is at 162 100 and the second at 131
  // 153.7.
  const [x, y] = [100 + 62 * Math.cos(angle), 100 + 62 * Math.sin(angle)];
  // Starts at the left edge of the circle, 134.0 100.0 for the first petal, and goes round in two
  // half circles, as an SVG arc that ends where it began draws nothing. Neighbouring middles are
  // 62 apart and the radius is 28, so the petals stand 6 apart; the oval added for pink covers the
  // hole between them.
  return `M${(x - 28).toFixed(1)} ${y.toFixed(1)}a28 28 0 1 0 56 0a28 28 0 1 0 -56 0`;
}).join("");
/**
 * Flat at the foot, y 158, which is also the knot height passed for white.
 */
const cloud = "M52 158A36 36 0 0 1 44 88A44 44 0 0 1 122 62A38 38 0 0 1 166 106A28 28 0 0 1 156 158Z";

/** A colour is a balloon, each of a shape of its own, which ends below at `knot`. */
const balloon = (hue: HueName, knot: number, ...shape: string[]) =>
  thing(
    tag(
      "g",
      { transform: "translate(18 -6) scale(0.82)" },
      line(`M100 ${knot}Q84 ${knot + 22} 100 ${(knot + 244) / 2 + 6}T98 244`, hues.gray[2], 4),
      solid(hue, `M100 ${knot - 8}l11 20h-22Z`, 4),
      ...shape,
    ),
  );
/**
 * For a balloon of one plain shape with a shine at the same place. Shapes of several parts, and
 * those that go without this shine, call `balloon` directly.
 */
const paint = (hue: HueName, knot: number, d: string, round = 0) =>
  balloon(hue, knot, solid(hue, d, round), shine(70, 64, 20, 10));
/**
 * `knot` has to meet the lowest point of the shape, with some allowance for its rounding: the
 * square for purple ends at 174 with a round of 16, and its knot is at 182. The string hangs to
 * 244, which the group's scale and shift bring to 0.82 * 244 - 6, about 194, within the square.
 * Keys are the words and are case-sensitive, so `Orange` is not the same key as `orange`.
 */
export const colors = {
  red: paint("red", 178, heart),
  Orange: paint("orange", 180, polygon(100, 100, 60, 80)),
  yellow: paint("yellow", 158, polygon(100, 106, 5, 76, 38), 30),
  green: balloon("green", 176, solid("green", polygon(100, 118, 3, 84), 34)),
  blue: paint("blue", 190, "M100 14Q166 92 160 130A61 61 0 0 1 40 130Q34 92 100 14Z"),
  purple: paint("violet", 182, "M26 26H174V174H26Z", 16),
  pink: balloon("pink", 180, solid("pink", flower), oval("pink", 100, 100, 42)),
  white: paint("white", 158, cloud),
  gray: balloon("gray", 188, solid("gray", "M112 16A86 86 0 1 0 182 132A70 70 0 0 1 112 16Z", 8)),
  brown: balloon("brown", 148, solid("brown", "M20 66H180V134H20Z", 30)),
  black: balloon("black", 190, solid("black", "M100 14L164 100L100 186L36 100Z", 16)),
};

/**
 * One hue for each number from 1 to 10, in order; ten repeats the red of one.
 */
const numberHues: HueName[] = [
  "red",
  "orange",
  "yellow",
  "green",
  "teal",
  "blue",
  "violet",
  "pink",
  "brown",
  "red",
];
/**
 * Works for 1 to 10. Another number would find no hue, and the `!` keeps the type checker from
 * saying so.
 */
const numeral = (n: number): Drawing => {
  // The definitions go into the drawing along with the digits, for the fill refers to them.
  const { defs, fill } = lit(numberHues[n - 1]!);
  // Ten has two digits, so it is written at 176 instead of 220 to fit the width, and its y is 162
  // instead of 178 so that the smaller figures stay near the middle.
  return thing(defs, write(String(n), "number", n === 10 ? 176 : 220, 100, n === 10 ? 162 : 178, { fill }));
};
/**
 * The list must stay in counting order, because a word's number is its index plus one.
 */
export const numbers = Object.fromEntries(
  ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"].map((word, i) => [
    word,
    numeral(i + 1),
  ]),
);
