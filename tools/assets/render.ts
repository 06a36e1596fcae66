/*
 * Draws a picture as SVG and gives back its pixels, cut down to what is visible. Texts and icons
 * are put in first, because a drawing without a width gets one from its text, and the size in
 * pixels depends on that. The page is then drawn by sharp at double size, halved and trimmed, on
 * plain RGBA buffers of four bytes a pixel.
 */
import sharp from "sharp";
import type { Drawing, Typeface } from "#art/pictures/drawing";
import { outline } from "./fonts";
import { ICON_SIZE, icon } from "./icons";

/** Pixels in RGBA without the empty edges, and where they stand in the whole picture. */
export interface Raster {
  pixels: Buffer;
  width: number;
  height: number;
  left: number;
  top: number;
  fullWidth: number;
  fullHeight: number;
}

/** Opacity, of 255, that nobody sees. */
const FAINT = 2;

export async function render(drawing: Drawing, density: number): Promise<Raster> {
  const { svg, width } = await fill(drawing);
  // Rounded before doubling, so that the large picture has exactly two pixels for each one here:
  // 33 units at density 1.5 give 50 and 100, not 99.
  const w = Math.round(width * density);
  const h = Math.round(drawing.height * density);
  // The icons' layers pile up to hard edges; drawn at double size and halved, they come out smooth.
  const [doubleW, doubleH] = [2 * w, 2 * h];
  const page = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${doubleW}" height="${doubleH}" viewBox="0 0 ${width} ${drawing.height}">${svg}</svg>`;
  const large = await sharp(Buffer.from(page), { unlimited: true }).ensureAlpha().raw().toBuffer();
  const pixels = halve(large, w, h);
  return trim(pixels, w, h);
}

/** Each pixel becomes the mean of four, the clear ones among them without a colour. */
function halve(large: Buffer, width: number, height: number): Buffer {
  const small = Buffer.alloc(width * height * 4);
  for (let to = 0; to < small.length; to += 4) {
    const pixel = to / 4;
    // A row of the large picture has 2 * width pixels. With width 3, pixel 4 is row 1, column 1,
    // so from is (12 + 2) * 4 = 56, and the pixel below lies 24 bytes on.
    const from = (Math.floor(pixel / width) * 4 * width + (pixel % width) * 2) * 4;
    const four = [from, from + 4, from + 8 * width, from + 8 * width + 4];
    const alpha = four.reduce((sum, at) => sum + large[at + 3]!, 0);
    if (alpha === 0) continue;
    for (let i = 0; i < 3; i++) {
      // Weighted by opacity, so clear pixels don't darken an edge: one opaque red and three clear
      // ones stay pure red, with an opacity of 64.
      small[to + i] = Math.round(four.reduce((sum, at) => sum + large[at + i]! * large[at + 3]!, 0) / alpha);
    }
    small[to + 3] = Math.round(alpha / 4);
  }
  return small;
}

/** Puts the icons and the outlines of texts into a drawing. */
async function fill(drawing: Drawing): Promise<{ svg: string; width: number }> {
  let { svg, width } = drawing;
  for (const [tag, all, text = ""] of svg.matchAll(/<(?:glyphs|icon)([^>]*?)(?:\/>|>([^<]*)<\/glyphs>)/g)) {
    const { font, name, size = "200", x = "0", y = "0", only, ...look } = read(all!);
    if (name) {
      const body = icon(name, only?.split(",").map(Number));
      const box = `x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${ICON_SIZE} ${ICON_SIZE}"`;
      svg = svg.replace(tag, () => `<svg ${box}>${body}</svg>`);
    } else {
      const { path, width: length } = await outline(
        font as Typeface,
        Number(size),
        text.replaceAll("&lt;", "<"),
      );
      // With a given width, x is the text's middle: x 100 and length 60 start it at 70. Without
      // one, x is the margin on both sides.
      const left = drawing.width ? Number(x) - length / 2 : Number(x);
      if (!drawing.width) width = Math.ceil(length + 2 * left);
      const style = Object.entries(look).map(([key, value]) => `${key}="${value}"`);
      svg = svg.replace(
        tag,
        () => `<path transform="translate(${left} ${y})" d="${path}" ${style.join(" ")}/>`,
      );
    }
  }
  return { svg, width };
}

const read = (attributes: string): Record<string, string> =>
  Object.fromEntries([...attributes.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]));

function trim(pixels: Buffer, fullWidth: number, fullHeight: number): Raster {
  let [left, top, right, bottom] = [fullWidth, fullHeight, 0, 0];
  for (let y = 0; y < fullHeight; y++) {
    for (let x = 0; x < fullWidth; x++) {
      if (pixels[(y * fullWidth + x) * 4 + 3]! <= FAINT) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = y + 1;
    }
  }
  // Right stays 0 only if nothing was visible; one pixel is kept then, so that the raster still
  // has a size.
  if (right === 0) [left, top, right, bottom] = [0, 0, 1, 1];
  const width = right - left;
  const cut = Buffer.alloc(width * (bottom - top) * 4);
  for (let y = top; y < bottom; y++) {
    const start = (y * fullWidth + left) * 4;
    pixels.copy(cut, (y - top) * width * 4, start, start + width * 4);
  }
  return { pixels: cut, width, height: bottom - top, left, top, fullWidth, fullHeight };
}
