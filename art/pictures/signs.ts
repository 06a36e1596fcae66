import { digitName, letterName } from "#course/glyphs";
import { box, type Drawing, drawing, type HueName, hues, ink, lit, shade, tag, write } from "./drawing";

/** Letters, numerals and signs. Keys come without "_png". */
type Family = Record<string, Drawing>;

const family = <T>(items: Iterable<T>, make: (item: T) => [key: string, picture: Drawing]): Family =>
  Object.fromEntries(Array.from(items, make));

/**
 * Five ways to colour a letter, told apart at a glance; the white rim keeps it clear on any ground, and casts
 * no shadow, which on a light card would be left as splinters.
 */
const letterHues: HueName[] = ["red", "blue", "green", "pink", "violet"];

function glyph(
  text: string,
  font: "letter" | "number",
  style: number,
  height: number,
  size: number,
): Drawing {
  const hue = letterHues[style - 1]!;
  const { defs, fill } = lit(hue);
  const edge = hues[hue][2];
  const base = height * 0.71;
  const left = size * 0.1;
  const rim = { "stroke-width": size * 0.13, "stroke-linejoin": "round" };
  return drawing(
    0,
    height,
    defs,
    write(text, font, size, left, base, { fill: "#fff", stroke: "#fff", ...rim }),
    write(text, font, size, left, base, { fill: edge, stroke: edge, ...rim, "stroke-width": size * 0.025 }),
    write(text, font, size, left, base, { fill }),
  );
}

const styles = [1, 2, 3, 4, 5];
const letters = "abcdefghijklmnopqrstuvwxyz";

export const glyphs: Family = Object.assign(
  {},
  ...styles.map((style) => ({
    ...family(`${letters}-`, (char) => [letterName(char, style), glyph(char, "letter", style, 200, 160)]),
    [letterName("v", style, "py")]: glyph("ü", "letter", style, 200, 160),
  })),
);

/** A raised tile with a white rim, as the buttons have. */
export function tile(size: number, hue: HueName, ...face: string[]): Drawing {
  const [light, middle, dark] = hues[hue];
  const top = shade(`tile-${hue}`, light, middle);
  const [rim, corner, edge] = [size * 0.02, size * 0.24, size * 0.06];
  const side = size - 2 * rim;
  const look = { fill: top.fill, stroke: "#fff", "stroke-width": rim * 2 };
  return drawing(
    size,
    size,
    top.defs,
    box(0, edge, size, size - edge, corner, { fill: dark }),
    box(rim, rim, side, side - edge, corner - rim, look),
    ...face,
  );
}

const TILE = 160;
const face = (text: string, look = {}) => {
  const size = [0, 116, 96, 68][text.length]!;
  return write(text, "number", size, TILE / 2, TILE * 0.475 + size * 0.35, { fill: "#fff", ...look });
};
const choiceHues: HueName[] = ["blue", "pink", "violet"];

/** Flat; the white rim keeps it clear on any ground. */
const written = (text: string) => {
  const [, middle, dark] = hues.orange;
  const [width, size] = text.length > 1 ? [210, 160] : [TILE, 172];
  const [x, y] = [width / 2, TILE / 2 + size * 0.345];
  const rim = { fill: "#fff", stroke: "#fff", "stroke-width": 22, "stroke-linejoin": "round" };
  return drawing(
    width,
    TILE,
    write(text, "number", size, x, y + 3, rim),
    write(text, "number", size, x, y + 6, { fill: dark }),
    write(text, "number", size, x, y, { fill: middle }),
  );
};

/** How a number looks as a choice, as the right answer, on its own, and in a sum. */
const numberLooks: Record<string, (n: number) => Drawing> = {
  b: (n) => tile(TILE, choiceHues[n % 3]!, face(String(n))),
  "": (n) => tile(TILE, "green", face(String(n))),
  _1: (n) => written(String(n)),
  _2: (n) => written(String(n)),
};

export const numbers: Family = Object.assign(
  {},
  ...Object.entries(numberLooks).map(([ending, look]) =>
    family(Array(100).keys(), (n) => [`number_${n}${ending}`, look(n)]),
  ),
);

/** A hole to be filled. */
const unknown = (hue: HueName) =>
  drawing(
    TILE,
    TILE,
    box(8, 8, TILE - 16, TILE - 16, 34, {
      fill: "#fff",
      stroke: hues[hue][1],
      "stroke-width": 8,
      "stroke-dasharray": "20 13",
      "stroke-linecap": "round",
    }),
    write("?", "number", 110, TILE / 2, TILE / 2 + 38, { fill: hues[hue][1] }),
  );

const operators = { dayu: ">", xiaoyu: "<", dengyu: "=", jiahao: "+", jianhao: "−" };
const strokes: Record<string, string> = {
  ">": "M54 44L106 76L54 108",
  "<": "M106 44L54 76L106 108",
  "=": "M50 60H110M50 92H110",
  "+": "M80 44V108M48 76H112",
  "−": "M48 76H112",
};
const stroke = (sign: string, color = "#fff", width = 18) =>
  tag("path", {
    d: strokes[sign],
    fill: "none",
    stroke: color,
    "stroke-width": width,
    "stroke-linecap": "round",
    "stroke-linejoin": "round",
  });

export const signs: Family = {
  ...family(Object.entries(operators), ([name, sign]) => [name, tile(TILE, "blue", stroke(sign))]),
  ...family(Object.entries(operators), ([name, sign]) => [
    `${name}_2`,
    drawing(
      TILE,
      TILE,
      tag("g", { transform: "translate(0 4)" }, stroke(sign, "#fff", 34), stroke(sign, ink, 18)),
    ),
  ]),
  wenhao: unknown("green"),
  wenhao_2: unknown("orange"),
};

/** Digits and signs that stand side by side. */
export const digits: Family = Object.assign(
  {},
  ...styles.map((style) =>
    family("0123456789+-=><?", (char) => [digitName(char, style), glyph(char, "number", style, 160, 150)]),
  ),
);

/** "big A" and "small a". They are bare, to be known by their silhouettes, and of one scale, so that C is no c. */
export const letterCards: Family = Object.assign(
  {},
  ...Array.from(letters, (char, i) => {
    const { defs, fill } = lit(letterHues[i % 5]!);
    const rim = { fill: "#fff", stroke: "#fff", "stroke-width": 11, "stroke-linejoin": "round" };
    const form = (text: string) => {
      const base = "gjpqy".includes(text) ? 144 : 170;
      const layers = [rim, { fill }].map((look) => write(text, "letter", 188, 100, base, look));
      return drawing(200, 200, defs, ...layers);
    };
    return { [`big ${char.toUpperCase()}`]: form(char.toUpperCase()), [`small ${char}`]: form(char) };
  }),
);

/** The big letter that stands for a lesson. */
export const capitals: Family = family(letters.toUpperCase(), (char) => [
  `${char}-b`,
  tile(200, letterHues[char.charCodeAt(0) % 5]!, write(char, "letter", 150, 100, 148, { fill: "#fff" })),
]);
