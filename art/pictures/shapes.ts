import { type Drawing, disc, drawing, type HueName, hues, line, solid, tag } from "./drawing";

/** A word's picture. All are 200 x 200. */
export const thing = (...parts: string[]): Drawing => drawing(200, 200, ...parts);

export const shine = (cx: number, cy: number, rx: number, ry: number, angle = -35) =>
  tag("ellipse", { cx, cy, rx, ry, fill: "#fff", opacity: 0.35, transform: `rotate(${angle} ${cx} ${cy})` });

/** Makes what is drawn smaller or larger, and puts its origin at x and y. */
export const moved = (x: number, y: number, factor: number, ...inside: string[]) =>
  tag("g", { transform: `translate(${x} ${y}) scale(${factor})` }, ...inside);

export const oval = (hue: HueName, cx: number, cy: number, rx: number, ry = rx) =>
  solid(hue, `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`);

export const slab = (hue: HueName, x: number, y: number, width: number, height: number, round = 6) =>
  solid(hue, `M${x} ${y}h${width}v${height}h${-width}Z`, round);

/** A round rod along a path, such as a limb, a tail or a pole. */
export function tube(hue: HueName, d: string, width: number): string {
  const [light, middle, dark] = hues[hue];
  const lifted = (by: number) => ({ transform: `translate(${-width * by} ${-width * by})` });
  return (
    line(d, dark, width) +
    line(d, middle, width * 0.84, lifted(0.05)) +
    line(d, light, width * 0.36, { ...lifted(0.14), opacity: 0.45 })
  );
}

/** The mirror image of what is drawn in a picture of this width. */
export const turnedOver = (width: number, ...inside: string[]) =>
  tag("g", { transform: `translate(${width} 0) scale(-1 1)` }, ...inside);

/** What is drawn left of the middle, and its mirror image. */
export const paired = (...left: string[]) => left.join("") + turnedOver(200, ...left);

export const eye = (x: number, y: number, r = 4.5) =>
  disc(x, y, r, { fill: "#14161f" }) + disc(x - r * 0.3, y - r * 0.35, r * 0.33, { fill: "#fff" });

/** The same mark at each of several places, given as x, y, x, y, … */
export const each = (places: number[], mark: (x: number, y: number) => string) =>
  places.map((x, i) => (i % 2 ? "" : mark(x, places[i + 1]!))).join("");
