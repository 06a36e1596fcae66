/** A picture to be made: its size in units of the stage, and its SVG. */
export interface Drawing {
  /** 0: as wide as its text. */
  width: number;
  height: number;
  svg: string;
}

export type Typeface = "title" | "number" | "letter" | "hanzi";

type Attributes = Record<string, string | number | undefined>;

const attributes = (all: Attributes) =>
  Object.entries(all)
    .map(([name, value]) => (value === undefined ? "" : ` ${name}="${value}"`))
    .join("");

export function drawing(width: number, height: number, ...parts: string[]): Drawing {
  return { width, height, svg: parts.join("") };
}

export const tag = (name: string, look: Attributes, ...inside: string[]) =>
  `<${name}${attributes(look)}>${inside.join("")}</${name}>`;

/** An icon of the picture set, or those of its shapes that `only` counts. The tools put it in. */
export const icon = (name: string, x = 0, y = 0, size = 200, only?: number[]) =>
  // The set's star is dull, and a star is what children play for.
  name === "star"
    ? tag("svg", { x, y, width: size, height: size, viewBox: "0 0 200 200" }, star(hues.yellow))
    : `<icon${attributes({ name, x, y, size, only: only?.join() })}/>`;

/** An icon as a picture of its own. */
export const square = (size: number, name: string) => drawing(size, size, icon(name, 0, 0, size));

/** Text as shapes, with `x` at its middle and `y` on its base line. The tools draw it. */
export const write = (
  text: string,
  font: Typeface,
  size: number,
  x: number,
  y: number,
  look: Attributes = {},
) => `<glyphs${attributes({ font, size, x, y, ...look })}>${text.replaceAll("<", "&lt;")}</glyphs>`;

/** Turns what is drawn about a point, and mirrors it there if told to. */
export const turned = (inside: string, degrees: number, x = 100, y = 100, mirrored = false) =>
  tag(
    "g",
    {
      transform: `translate(${x} ${y}) rotate(${degrees})${mirrored ? " scale(-1 1)" : ""} translate(${-x} ${-y})`,
    },
    inside,
  );

/** The same picture as if painted over: each of red, green and blue is multiplied, after the colours have faded. */
export function tinted(inside: string, [red, green, blue]: [number, number, number], saturation = 1): string {
  const id = `tint${[red, green, blue, saturation].join("-")}`;
  const values = `${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0`;
  return (
    tag(
      "filter",
      { id, "color-interpolation-filters": "sRGB" },
      tag("feColorMatrix", { type: "saturate", values: saturation }),
      tag("feColorMatrix", { values }),
    ) + tag("g", { filter: `url(#${id})` }, inside)
  );
}

/** Light, middle and dark of one colour. */
export type Hue = readonly [light: string, middle: string, dark: string];

export const hues = {
  orange: ["#ffc14d", "#ff8a1f", "#d9610a"],
  yellow: ["#ffe66b", "#ffc61f", "#e09600"],
  red: ["#ff7d7d", "#f0363f", "#b3122b"],
  pink: ["#ff9ece", "#f0569b", "#b72f72"],
  violet: ["#c39bff", "#8a55e8", "#5a2fb4"],
  blue: ["#63c8ff", "#2b90f0", "#1766ba"],
  green: ["#a5e45c", "#5cb82c", "#3d8a1a"],
  brown: ["#c08a5a", "#8a5230", "#5c321b"],
  gray: ["#c9ced8", "#8f97a6", "#5f6675"],
  black: ["#5a5f73", "#2b2f40", "#14161f"],
  white: ["#ffffff", "#f1f3fa", "#c3c9dc"],
  skin: ["#ffd15c", "#ffb02e", "#e07a1e"],
  cream: ["#fffdf6", "#fff4d6", "#e8cf96"],
  china: ["#ffffff", "#e6e9f6", "#aab2d0"],
  water: ["#a8e6ff", "#55bdf7", "#2b90f0"],
  teal: ["#7ee8d8", "#22b8a8", "#12807a"],
  peach: ["#ffe2cf", "#fbc8ac", "#e3a088"],
  rose: ["#ffe6f0", "#ffc2da", "#e690b4"],
  sky: ["#e6f8ff", "#b5e6ff", "#7cc4ee"],
  navy: ["#5f7bc4", "#34498c", "#202c5c"],
  jade: ["#7fd98c", "#319f57", "#1d6c3d"],
  olive: ["#93ad5c", "#62803a", "#3f5824"],
  tan: ["#fbd590", "#e8ad58", "#bd7f35"],
  rust: ["#e08a4a", "#b85a26", "#843a16"],
} satisfies Record<string, Hue>;
export type HueName = keyof typeof hues;

export const ink = "#2b3a67";

/** The app's one light, soft and from the upper left, as a fill. */
export function lit(name: HueName): { defs: string; fill: string } {
  const [light, middle, dark] = hues[name];
  const stops = [
    [0, light],
    [0.55, middle],
    [1, dark],
  ] as const;
  const defs = tag(
    "radialGradient",
    { id: `lit-${name}`, cx: 0.32, cy: 0.22, r: 0.95 },
    ...stops.map(([offset, color]) => tag("stop", { offset, "stop-color": color })),
  );
  return { defs, fill: `url(#lit-${name})` };
}

/** A solid, round-edged shape under that light. */
export function solid(name: HueName, d: string, round = 0): string {
  const { defs, fill } = lit(name);
  return defs + tag("path", { d, fill, stroke: fill, "stroke-width": round, "stroke-linejoin": "round" });
}

/** From top to bottom, as buttons and cards are filled. */
export function shade(id: string, ...colors: string[]): { defs: string; fill: string } {
  const stops = colors.map((color, i) =>
    tag("stop", { offset: i / (colors.length - 1), "stop-color": color }),
  );
  return { defs: tag("linearGradient", { id, x2: 0, y2: 1 }, ...stops), fill: `url(#${id})` };
}

export const box = (x: number, y: number, width: number, height: number, rx: number, look: Attributes) =>
  tag("rect", { x, y, width, height, rx, ...look });

export const disc = (cx: number, cy: number, r: number, look: Attributes) =>
  tag("circle", { cx, cy, r, ...look });

export const line = (d: string, stroke: string, width: number, look: Attributes = {}) =>
  tag("path", {
    d,
    stroke,
    "stroke-width": width,
    fill: "none",
    "stroke-linecap": "round",
    "stroke-linejoin": "round",
    ...look,
  });

/** Corner points of a regular star or polygon, as a path. */
export function polygon(cx: number, cy: number, corners: number, outer: number, inner = outer): string {
  const count = inner === outer ? corners : corners * 2;
  const points = Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI - Math.PI / 2;
    const r = i % 2 && inner !== outer ? inner : outer;
    return `${(cx + r * Math.cos(angle)).toFixed(1)} ${(cy + r * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join("L")}Z`;
}

/** A soft, shining star that fills 200 x 200. */
export function star([light, middle, dark]: Hue): string {
  const at = (corner: number, r: number) => {
    const angle = (corner * Math.PI) / 5;
    return [100 + r * Math.sin(angle), 108 - r * Math.cos(angle)] as const;
  };
  const sides = [0, 2, 4, 6, 8].map((tip) => {
    const [dipX, dipY] = at(tip + 1, 38);
    const near = ([x, y]: readonly [number, number]) =>
      `${(dipX + (x - dipX) * 0.35).toFixed(1)} ${(dipY + (y - dipY) * 0.35).toFixed(1)}`;
    const [from, to] = [at(tip, 72), at(tip + 2, 72)];
    return `${from[0].toFixed(1)} ${from[1].toFixed(1)}L${near(from)}Q${dipX.toFixed(1)} ${dipY.toFixed(1)} ${near(to)}`;
  });
  const look = { d: `M${sides.join("L")}Z`, "stroke-linejoin": "round" };
  const id = `star${light.slice(1)}`;
  const face = shade(id, middle, dark);
  const blur = tag(
    "filter",
    { id: `${id}-soft`, x: -0.5, y: -0.5, width: 2, height: 2 },
    tag("feGaussianBlur", { stdDeviation: 5 }),
  );
  const soft = { filter: `url(#${id}-soft)` };
  return (
    face.defs +
    blur +
    tag("path", { ...look, fill: face.fill, stroke: face.fill, "stroke-width": 42 }) +
    tag("path", {
      ...look,
      ...soft,
      fill: light,
      stroke: light,
      "stroke-width": 12,
      transform: "translate(-3 -5)",
    }) +
    tag("ellipse", { ...soft, cx: 84, cy: 48, rx: 7, ry: 15, fill: "#fff", transform: "rotate(24 84 48)" })
  );
}
