import {
  box,
  type Drawing,
  type HueName,
  hues,
  icon,
  ink,
  line,
  lit,
  shade,
  solid,
  tag,
  turned,
  write,
} from "#art/pictures/drawing";
import { each, thing } from "#art/pictures/shapes";

// What the words' little scenes are made of. A picture is 200 x 200, and is seen on a white card.

export type Words = Record<string, Drawing>;

/** An icon about its middle. */
export const put = (name: string, x: number, y: number, size: number, degrees = 0, mirrored = false) =>
  turned(icon(name, x - size / 2, y - size / 2, size), degrees, x, y, mirrored);

/** The set's animals and people look to the left; this one looks to the right. */
export const flipped = (name: string, x: number, y: number, size: number) => put(name, x, y, size, 0, true);

/** What is there only to compare the meant thing with. */
export const faint = (...parts: string[]) => tag("g", { opacity: 0.42 }, ...parts);

export const times = (count: number, part: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => part(i)).join("");

export const flat = (fill: string, d: string, opacity = 1) => tag("path", { d, fill, opacity });

/** A rectangle whose corners are rounded inwards, as far as to a pill. */
export function block(hue: HueName, x: number, y: number, width: number, height: number, round = 6): string {
  const { defs, fill } = lit(hue);
  return defs + box(x, y, width, height, round, { fill });
}

export function arrow(fromX: number, fromY: number, x: number, y: number, hue: HueName = "red"): string {
  const length = Math.hypot(x - fromX, y - fromY);
  const shape = solid(hue, `M${x} ${y}l-17 -13v9h${17 - length}v8h${length - 17}v9Z`, 4);
  return turned(shape, (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI, x, y);
}

/** Marks a part that can't be shown alone. */
export const ring = (cx: number, cy: number, rx: number, ry = rx) =>
  tag("ellipse", { cx, cy, rx, ry, fill: "none", stroke: hues.red[1], "stroke-width": 6 });

export const hanzi = (text: string, x: number, y: number, size: number, fill = ink) =>
  write(text, "hanzi", size, x, y + size * 0.36, { fill, stroke: fill, "stroke-width": size / 30 });

export const sign = (text: string, x: number, y: number, size: number, fill: string = hues.red[1]) =>
  write(text, "number", size, x, y + size * 0.35, { fill });

/** A speech bubble about its middle, whose tail points down to the left. */
export function bubble(x: number, y: number, width: number, height: number, ...inside: string[]): string {
  const [left, bottom] = [x - width / 2, y + height / 2];
  const tail = `M${left + 14} ${bottom - 4}l-6 18l28 -18Z`;
  const shape = (look: Record<string, string | number>) =>
    box(left, y - height / 2, width, height, 20, look) + tag("path", { d: tail, ...look });
  const edge = { stroke: hues.blue[0], "stroke-width": 7, "stroke-linejoin": "round" };
  return shape(edge) + shape({ fill: "#fff" }) + inside.join("");
}

/** Rising from what is hot, or smells. */
export const steam = (x: number, y: number, color: string = hues.gray[0]) =>
  times(3, (i) => line(`M${x + (i - 1) * 22} ${y}q-9 -9 0 -18t0 -18`, color, 6));

export const haste = (x: number, y: number) =>
  line(`M${x} ${y - 16}h24M${x - 8} ${y}h28M${x} ${y + 16}h20`, hues.blue[0], 5);

const skies = {
  day: ["#59bdf7", "#d3f1ff"],
  dawn: ["#ff9a76", "#ffe9a6"],
  night: ["#232a63", "#5a4fb0"],
  winter: ["#7f9fd6", "#cfe0f7"],
  room: ["#ffe9bd", "#ffd99a"],
  deep: ["#4cc3f7", "#10286b"],
};

/** A place, on a rounded tile as the set's own places are. */
export function view(sky: keyof typeof skies, ...parts: string[]): Drawing {
  const { defs, fill } = shade(`sky-${sky}`, ...skies[sky]);
  return thing(
    defs,
    tag("clipPath", { id: "tile" }, box(4, 4, 192, 192, 26, {})),
    tag("g", { "clip-path": "url(#tile)" }, box(0, 0, 200, 200, 0, { fill }), ...parts),
  );
}

/** All below a gently rounded horizon. */
export const ground = (y: number, hue: HueName = "green") =>
  solid(hue, `M-40 ${y + 8}Q100 ${y - 8} 240 ${y + 8}V260H-40Z`);

export const ripples = (places: number[]) =>
  each(places, (x, y) => line(`M${x - 12} ${y}q6 5 12 0q6 5 12 0`, "#fff", 3, { opacity: 0.8 }));

export const stars = (places: number[], size = 18) => each(places, (x, y) => put("star", x, y, size));
