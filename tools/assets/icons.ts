import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

/** Icons are drawn on a square of this many units. */
export const ICON_SIZE = 32;

const file = createRequire(import.meta.url).resolve("@iconify-json/fluent-emoji/icons.json");
let icons: Record<string, { body: string }> | undefined;

/** The icon's SVG, whole or only its shapes of the given indices (`shapes` tells which there are). */
export function icon(name: string, only?: number[]): string {
  // A hundred megabytes of outlines: read when the first one is needed.
  icons ??= (JSON.parse(readFileSync(file, "utf8")) as { icons: Record<string, { body: string }> }).icons;
  const body = icons[name]?.body;
  if (!body) throw new Error(`The picture set has no "${name}".`);
  if (!only) return body;
  const all = shapes(body);
  const isDefinition = (shape: string) => /^<(defs|mask)/.test(shape);
  const defs = all.filter(isDefinition);
  const drawn = all.filter((shape) => !isDefinition(shape));
  return `<g fill="none">${[...only.map((i) => drawn[i]), ...defs].join("")}</g>`;
}

/** The outermost elements inside an icon's one group, and the definitions before it. */
export const shapes = (body: string): string[] =>
  outermost(body).flatMap((element) =>
    element.startsWith("<g") ? outermost(element.replace(/^<g[^>]*>|<\/g>$/g, "")) : element,
  );

function outermost(svg: string): string[] {
  const found: string[] = [];
  let depth = 0;
  let start = 0;
  for (const tag of svg.matchAll(/<(\/?)[^>]*?(\/?)>/g)) {
    if (depth === 0) start = tag.index;
    if (tag[1]) depth--;
    else if (!tag[2]) depth++;
    if (depth === 0) found.push(svg.slice(start, tag.index + tag[0].length));
  }
  return found;
}
