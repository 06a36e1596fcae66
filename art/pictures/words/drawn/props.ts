/*
 * Builds objects as strings of SVG markup that scenes join with their own parts. The constants are
 * made once on loading; the functions take what varies, such as a filling, a sleeper, wares or a
 * height. The order of joining is the order of painting, and containers rely on it to hide part of
 * what they hold. The traffic light and the open book are drawn about an origin of their own, so
 * they need `moved`.
 */
import { box, disc, type HueName, hues, line, solid, turned } from "#art/pictures/drawing";
import { each, moved, oval, tube } from "#art/pictures/shapes";
import { block, flat, hanzi, put, times } from "./kit";

// Things that the set lacks and several scenes need. Each fills the picture, until it is `moved`.

export const table =
  tube("brown", "M52 110V160M148 110V160", 11) +
  tube("tan", "M24 116V186M176 116V186", 15) +
  block("brown", 20, 108, 160, 20) +
  solid("tan", "M38 72H162L192 106V112H8V106Z", 8);

/** Blue and white, with something in it up to the rim or above. */
export const bowl = (inside: string) =>
  block("blue", 68, 172, 64, 16) +
  solid("china", "M14 92Q18 178 100 178T186 92Z") +
  line("M23 120Q100 160 177 120", hues.blue[1], 6) +
  each([60, 150, 100, 159, 140, 150], (x, y) => disc(x, y, 5, { fill: hues.blue[1] })) +
  oval("blue", 100, 92, 87, 28) +
  oval("china", 100, 92, 81, 23) +
  inside;

/**
 * The handle goes first so that the body hides its ends. The rim's half-width, 63, is half of the
 * body's, from 22 to 148.
 */
export const mug =
  tube("teal", "M140 74C200 62 200 156 136 146", 17) +
  solid("teal", "M22 46H148V152Q148 184 116 184H54Q22 184 22 152Z") +
  oval("teal", 85, 46, 63, 20) +
  oval("white", 85, 48, 53, 13);

/**
 * The inner ring is two half ellipses, 124 across and back, because a single arc that ends where
 * it starts draws nothing.
 */
export const plate =
  oval("blue", 100, 140, 96, 46) +
  oval("china", 100, 137, 90, 40) +
  line("M38 138a62 24 0 1 0 124 0a62 24 0 1 0 -124 0", hues.blue[0], 3);

/**
 * `places` is a flat list of x and y in turn. The slant, from -2 to 2, comes from the place
 * itself, so the picture is the same each time: 60, 84 gives 144 % 5 - 2 = 2.
 */
export const grains = (places: number[]) =>
  each(places, (x, y) => line(`M${x} ${y}l6 ${((x + y) % 5) - 2}`, hues.cream[2], 4));

/**
 * `inside` is painted last and nothing clips it, so it should fit the opening, 73 by 17 about 88,
 * 122.
 */
export const wok = (inside: string) =>
  tube("brown", "M160 122L194 106", 13) +
  solid("black", "M8 122Q20 176 88 176T168 122Z") +
  oval("gray", 88, 122, 80, 22) +
  oval("black", 88, 123, 73, 17) +
  inside;

/**
 * `inside` goes between the flaps and the front panel, which starts at y 120: only what rises
 * above that is seen.
 */
export const carton = (inside: string) =>
  solid("brown", "M40 92H160V130H40Z") +
  solid("tan", "M40 92L12 72L4 100L28 122ZM160 92L188 72L196 100L172 122Z", 3) +
  inside +
  block("tan", 28, 120, 144, 72);

/**
 * Both doors share this frame. Their panel starts 10 units in at the sides and top but ends level
 * with it at y 194.
 */
const frame = block("brown", 44, 6, 112, 188);
export const shutDoor =
  frame +
  block("tan", 54, 16, 92, 178, 2) +
  each([68, 32, 68, 118], (x, y) => box(x, y, 58, 60, 6, { fill: hues.tan[2], opacity: 0.4 })) +
  oval("yellow", 135, 105, 8);
/**
 * The door hangs at x 54. Its free edge, from 4 to 198, is longer than the hinged one, from 16 to
 * 192, so it seems to swing forward.
 */
export const openDoor =
  frame +
  box(54, 16, 92, 178, 2, { fill: "#fff3b8" }) +
  solid("tan", "M54 16L12 4V198L54 192Z", 3) +
  oval("yellow", 22, 105, 7);

/**
 * `sleeper` lies over the pillow but under the quilt, which hides what is below about y 100. Each
 * flower is one petal, 6 above the centre, turned five times by 72 degrees.
 */
export const bed = (sleeper: string, quilt: HueName) =>
  block("tan", 28, 14, 144, 90, 22) +
  block("china", 30, 56, 140, 100, 12) +
  block("cream", 52, 38, 96, 40, 16) +
  sleeper +
  tube("brown", "M26 170V190M174 170V190", 12) +
  solid(quilt, "M30 100H170L186 174H14Z", 14) +
  block("china", 20, 88, 160, 22, 10) +
  each(
    [50, 128, 100, 128, 150, 128, 36, 160, 78, 160, 122, 160, 164, 160],
    (x, y) =>
      times(5, (i) => turned(disc(x, y - 6, 4.5, { fill: "#fff" }), i * 72, x, y)) +
      disc(x, y, 3.5, { fill: hues.yellow[1] }),
  );

/**
 * The red body spans y 31 to 149 and covers the middle of the yellow block, whose ends stay
 * visible as caps. The tassels fan out from 8 units wide to 24.
 */
export const lantern =
  line("M100 2V30M100 150V172", hues.yellow[2], 5) +
  times(5, (i) => line(`M${96 + i * 2} 172L${88 + i * 6} 196`, hues.red[1], 5)) +
  block("yellow", 68, 20, 64, 140) +
  oval("red", 100, 90, 84, 59) +
  line("M100 32V148M84 33C40 60 40 120 84 147M116 33C160 60 160 120 116 147", hues.yellow[1], 3);

export const leaf =
  tube("green", "M22 184L60 140", 8) +
  solid("green", "M42 160C10 70 90 20 184 16C186 110 130 186 42 160Z") +
  line("M44 158L156 46M76 126L72 84M76 126L120 130M110 92L108 58M110 92L146 94", hues.green[2], 4);

export const paper = solid("china", "M40 14H132L164 46V186H40Z", 6) + flat(hues.china[2], "M130 12V48H166Z");

export const banknote =
  block("pink", 6, 50, 188, 96, 8) +
  box(14, 58, 172, 80, 5, { fill: "#ffd9e2" }) +
  put("cherry-blossom", 158, 98, 50) +
  hanzi("100元", 74, 98, 42, hues.red[2]);

/**
 * The gray oval, shifted by 6 and 4, shows as the coin's thick edge.
 */
export const coin =
  oval("gray", 104, 103, 86) +
  oval("china", 98, 99, 86) +
  disc(98, 99, 73, { fill: "none", stroke: hues.gray[1], "stroke-width": 4 }) +
  hanzi("1元", 98, 97, 74, hues.gray[2]);

/**
 * There is room for four wares, at x 42, 81, 120 and 159; a fifth would leave the shop. The
 * counter comes later and covers their feet and the seller's lower part. The awning's six stripes
 * widen from 26 to 32 units.
 */
export const shop = (wares: string[], seller = "") =>
  block("cream", 18, 50, 164, 140) +
  seller +
  wares.map((name, i) => put(name, 42 + i * 39, 134, 42)).join("") +
  block("tan", 10, 148, 180, 44) +
  times(6, (i) =>
    solid(i % 2 ? "china" : "red", `M${22 + i * 26} 12h26L${36 + i * 32} 46a16 14 0 0 1 -32 0Z`),
  );

/**
 * The stripes end at 192 whatever `y` is: with 134 they start at 142 and run down 50. Each is 4
 * units wider at the foot, for depth.
 */
export const crossing = (y: number) =>
  box(0, y, 200, 200 - y, 0, { fill: hues.gray[2] }) +
  times(6, (i) => flat("#fff", `M${14 + i * 30} ${y + 8}h18l${i * 3 - 6} ${184 - y}h-22Z`));

/** A traffic light with its upper or its lower lamp lit. */
export const light = (hue: "red" | "green") =>
  tube("gray", "M0 80V170", 8) +
  block("black", -22, 0, 44, 108, 14) +
  times(3, (i) =>
    i === (hue === "red" ? 0 : 2)
      ? oval(hue, 0, 21 + i * 33, 17)
      : disc(0, 21 + i * 33, 12, { fill: hues.black[0] }),
  );

/**
 * `x` and `y` give a point on the spine, not a corner.
 */
export const openBook = (x: number, y: number, scale: number) =>
  moved(
    x,
    y,
    scale,
    solid("china", "M-36 -26L0 -18L36 -26V0H-36Z", 3),
    solid("orange", "M-40 -20L0 -10L40 -20V20L0 30L-40 20Z", 4),
    line("M0 -10V30", hues.orange[2], 3),
  );
