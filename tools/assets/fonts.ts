import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Blob, Face, Font } from "harfbuzzjs";
import subsetFont from "subset-font";
import type { Typeface } from "#art/pictures/drawing";

export const sources = {
  kuaile: "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2",
  fredoka: "@fontsource/fredoka/files/fredoka-latin-600-normal.woff2",
  andika: "@fontsource/andika/files/andika-latin-700-normal.woff2",
  andikaTones: "@fontsource/andika/files/andika-latin-ext-700-normal.woff2",
  wenkai: "@fontsource/lxgw-wenkai/files/lxgw-wenkai-latin-500-normal.woff2",
};

/** What drawings write with: a character is taken from the first file that has it. */
const typefaces: Record<Typeface, string[]> = {
  // Kuaile's own digits are too playful to be read: its nought is a square.
  title: [sources.fredoka, sources.kuaile],
  number: [sources.fredoka],
  letter: [sources.andika, sources.andikaTones],
  hanzi: [sources.wenkai],
};

const { resolve } = createRequire(import.meta.url);
export const fontFile = (name: string) => readFileSync(resolve(name));

const opened = new Map<string, Promise<Font>>();

function font(name: string): Promise<Font> {
  if (!opened.has(name)) {
    const whole = subsetFont(fontFile(name), undefined, { keepAllGlyphs: true, targetFormat: "sfnt" });
    opened.set(
      name,
      whole.then((data) => new Font(new Face(new Blob(data)))),
    );
  }
  return opened.get(name)!;
}

/** The text as one SVG path that begins at 0,0 on the base line, and its width. */
export async function outline(
  name: Typeface,
  size: number,
  text: string,
): Promise<{ path: string; width: number }> {
  let path = "";
  let x = 0;
  for (const char of text) {
    const { from, glyph } = await find(name, char);
    const scale = size / from.face.upem;
    const left = x;
    path += from
      .glyphToPath(glyph)
      .replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, px, py) => `${round(left + px * scale)},${round(-py * scale)}`);
    x += from.glyphHAdvance(glyph) * scale;
  }
  return { path, width: x };
}

async function find(name: Typeface, char: string): Promise<{ from: Font; glyph: number }> {
  for (const file of typefaces[name]) {
    const from = await font(file);
    const glyph = from.glyph(char.codePointAt(0)!);
    if (glyph) return { from, glyph };
  }
  throw new Error(`The typeface "${name}" can't write "${char}".`);
}

const round = (n: number) => Math.round(n * 100) / 100;
