/*
 * Builds pictures of whole animals from shapes and icons laid out on about 200 x 200 units. The
 * cat is an icon with its colours changed, the bear, the fox and the wolf are drawn bodies with an
 * icon as the head, and the others are drawn from shapes alone. Parts are listed from back to
 * front, since in SVG what comes later covers what came before, so their order belongs to the
 * drawing. The flat lists of numbers given to `each` are pairs of x and y.
 */
import { disc, hues, icon, line, polygon, solid, tinted, turned } from "./drawing";
import { each, eye, oval, paired, thing, tube } from "./shapes";

// Whole animals, where the picture set has only a face or two that share one outline.

/** Grey, for the set's cat and dog are of one colour and easily mistaken on a small card. */
export const cat = thing(tinted(icon("cat"), [0.9, 0.94, 1.04], 0.08));
/**
 * The mane is a star, for the inner radius 42 differs from the outer 54: `polygon` then sets 24
 * points, the first at (62, 22), the next at about (72.9, 35.4). It has to come after the body and
 * before the ears and the face, which lie on it.
 */
export const lion = thing(
  tube("tan", "M160 116Q192 104 182 66", 8),
  solid("brown", "M182 42Q198 62 183 74Q166 64 182 42Z"),
  tube("tan", "M92 140V180H84M140 140V180H132", 19),
  oval("tan", 116, 126, 58, 33),
  tube("tan", "M62 130V182H52M158 130Q168 156 164 182H156", 21),
  solid("rust", polygon(62, 76, 12, 54, 42), 10),
  each([38, 48, 86, 48], (x, y) => oval("tan", x, y, 10)),
  oval("tan", 62, 78, 33, 34),
  each([53, 92, 71, 92], (x, y) => oval("cream", x, y, 12, 10)),
  solid("brown", "M55 81H69L62 89Z", 4),
  each([49, 70, 75, 70], eye),
);
/**
 * The far legs are painted before the body in `skin`, the near ones after it in `yellow`. Nothing
 * clips the spots to the outline, so they must be moved along with the limb that they lie on.
 */
export const leopard = thing(
  tube("yellow", "M156 96Q192 84 186 50Q182 32 168 36", 9),
  tube("skin", "M76 112L84 142L66 158M144 108L136 140L152 160", 12),
  solid("yellow", "M46 82Q90 90 130 80Q168 76 166 106Q160 124 126 116Q90 132 58 124Z"),
  tube("yellow", "M68 110L40 134L14 138M152 104L168 134L190 148", 14),
  each([22, 54, 54, 52], (x, y) => oval("skin", x, y, 9)),
  oval("yellow", 38, 76, 28, 25),
  oval("cream", 34, 88, 14, 10),
  solid("black", "M29 81H39L34 86Z", 3),
  each([25, 72, 47, 72], (x, y) => eye(x, y, 4)),
  each([74, 96, 90, 112, 96, 95, 112, 107, 118, 91, 134, 102, 142, 88, 154, 104, 68, 113], (x, y) =>
    disc(x, y, 4.2, { fill: "#d9610a", stroke: "#5c321b", "stroke-width": 3 }),
  ),
  each([36, 58, 58, 82, 46, 128, 30, 136, 163, 124, 177, 139, 180, 80, 186, 60, 180, 39], (x, y) =>
    disc(x, y, 2.8, { fill: "#5c321b" }),
  ),
);
/**
 * The panda's middle is at x 90, which leaves room for the green stem. So the patches around the
 * eyes are turned about their own middles, 69 and 111; the default point (100, 100) would swing
 * them out of place.
 */
export const panda = thing(
  tube("green", "M166 150L178 30", 9),
  solid("green", "M177 44Q150 34 152 10Q176 18 177 44ZM175 76Q180 52 198 48Q198 70 175 76Z"),
  oval("white", 90, 142, 52, 48),
  tube("black", "M56 110Q34 130 62 142M124 110Q146 122 164 112", 25),
  tube("black", "M62 172L30 174M118 172L150 174", 34),
  each([28, 174, 152, 174], (x, y) => oval("gray", x, y, 8, 10)),
  each([52, 26, 128, 26], (x, y) => oval("black", x, y, 17)),
  oval("white", 90, 64, 50, 43),
  turned(oval("black", 69, 62, 11, 15), 28, 69, 62),
  turned(oval("black", 111, 62, 11, 15), -28, 111, 62),
  each([71, 60, 109, 60], (x, y) => disc(x, y, 5.5, { fill: "#fff" }) + eye(x, y, 3.6)),
  oval("black", 90, 78, 8, 5),
  line("M80 88Q90 96 100 88", "#14161f", 3),
);
/**
 * The head covers 50 to 150 across and comes last, hiding the top of the body. The raised arms end
 * at x 36 and 164, outside it, or they would vanish behind it.
 */
export const bear = thing(
  tube("brown", "M72 138L44 106L36 80M128 138L156 106L164 80", 25),
  tube("brown", "M80 150V183H68M120 150V183H132", 27),
  oval("brown", 100, 126, 43, 50),
  oval("tan", 100, 134, 25, 31),
  icon("bear", 50, 0, 100),
);
/**
 * The white tip repeats the tail's curve from (160, 56) to (190, 112) backwards, so both paths
 * have to change together.
 */
export const fox = thing(
  solid("orange", "M96 186Q196 196 190 112Q186 76 160 56Q164 92 138 116Q120 140 96 156Z"),
  solid("white", "M160 56Q186 76 190 112L176 102L168 112L152 99Q163 80 160 56Z"),
  solid("orange", "M48 88H88Q124 130 116 188H38Q30 130 48 88Z"),
  solid("white", "M48 96H84Q84 132 64 150Q46 130 48 96Z"),
  tube("brown", "M50 164V185M78 164V185", 13),
  icon("fox", 10, 4, 112),
);
export const wolf = thing(
  solid("gray", "M150 100Q194 104 194 166Q160 156 150 118Z", 4),
  tube("gray", "M88 130V184H80M130 130L138 158L132 184H126", 13),
  solid("gray", "M44 76L92 80Q116 92 142 92Q166 98 160 128Q130 138 112 134Q70 150 50 126Z", 4),
  tube("gray", "M62 124V186H52M148 120L160 156L158 186H150", 15),
  solid("white", "M40 90H82L76 118L68 114L60 136L52 116L44 120Z", 3),
  icon("wolf", 4, 6, 106),
);
export const frog = thing(
  paired(
    tube("green", "M70 162L24 122L40 172", 22),
    tube("green", "M40 178L10 172M40 178L14 188M40 178L36 191", 8),
  ),
  oval("green", 100, 134, 43, 46),
  oval("cream", 100, 144, 25, 32),
  paired(tube("green", "M68 118L76 180", 13), tube("green", "M76 180L62 190M76 180V192M76 180L89 190", 6)),
  paired(oval("green", 68, 44, 21)),
  oval("green", 100, 76, 56, 35),
  each([68, 44, 132, 44], (x, y) => oval("white", x, y, 13) + eye(x, y, 7.5)),
  line("M68 82Q100 104 132 82", "#27600e", 4.5),
);
export const ostrich = thing(
  line("M88 134L84 188M116 134L122 188M84 188H66M122 188H104", "#f2a27c", 9),
  line("M126 96Q156 84 150 34", "#f4b393", 15),
  solid("white", "M30 92Q8 96 10 122Q26 136 52 126Z", 6),
  solid("black", "M40 104Q52 66 100 72Q146 74 144 110Q140 146 94 146Q48 144 40 104Z", 6),
  solid("white", "M60 112Q92 92 118 116Q96 142 66 132Z", 4),
  solid("skin", "M132 30A19 17 0 1 1 170 30Q192 34 194 40Q180 46 166 42Q134 50 132 30Z"),
  disc(154, 27, 5, { fill: "#14161f" }),
);
/**
 * The ball, 23 about y 26, ends at 49 and just meets the nose, whose top is at 48; its yellow
 * stripe runs from rim to rim, 3 to 49.
 */
export const seaLion = thing(
  solid("brown", "M52 170L8 160L20 178L8 192L60 188ZM128 150L176 188H136Z", 5),
  solid(
    "brown",
    "M40 182Q50 140 92 126Q100 110 98 84Q100 58 126 58L148 50Q160 56 150 76Q140 90 142 112Q152 180 96 188Z",
    4,
  ),
  tube("brown", "M104 76L94 80", 6),
  solid("rust", "M104 146Q126 150 120 172L132 192H96Q104 172 104 146Z", 4),
  eye(124, 73),
  line("M140 70L164 82M138 74L158 92", hues.cream[1], 2),
  oval("black", 151, 53, 6, 5),
  oval("red", 154, 26, 23),
  solid("yellow", "M154 3Q134 26 154 49Q174 26 154 3Z"),
);
/**
 * Two dots are set on the arm that points up and repeated every 360 / 5 = 72 degrees about the
 * star's own middle, (100, 108). The stroke of 34 rounds the arms and adds 17 around them.
 */
export const starfish = thing(
  solid("orange", polygon(100, 108, 5, 74, 36), 34),
  ...[0, 72, 144, 216, 288].map((angle) =>
    turned(disc(100, 46, 6, { fill: "#ffe3a6" }) + disc(100, 66, 4.5, { fill: "#ffe3a6" }), angle, 100, 108),
  ),
  each([84, 104, 116, 104], (x, y) => eye(x, y, 8)),
  line("M90 120Q100 130 110 120", "#2b2f40", 5),
);
