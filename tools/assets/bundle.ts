import sharp, { type Sharp } from "sharp";
import type { Drawing } from "#art/pictures/drawing";
import type { BundleImage, Frame } from "#platform/resources/bundle";
import { cached, hash } from "./cache";
import type { Content } from "./contents";
import { packInRuns } from "./pack";
import { type Raster, render } from "./render";
import { inTurns, pixelsOf } from "./turns";

/** What every phone can draw from. */
const MOST_PIXELS = 2048;

/** Sheets are small, since a whole one is fetched and decoded for any picture on it: a game takes few of many words. */
const SHEET_AREA = { together: 900 * 900, few: 350 * 350, one: 0 };

export interface Sheet {
  image: BundleImage;
  data: Buffer;
}

/** Draws the pictures, telling how many it has, and lays them out on images. Keys with equal drawings share their place. */
export async function sheets(
  name: string,
  { density, pictures, shown = "together" }: Content,
  tell: (drawn: number) => void,
): Promise<Sheet[]> {
  const keys = new Map<string, { drawing: Drawing; keys: string[] }>();
  for (const [key, drawing] of Object.entries(pictures)) {
    const content = JSON.stringify(drawing);
    if (!keys.has(content)) keys.set(content, { drawing, keys: [] });
    keys.get(content)!.keys.push(key);
  }
  const drawn = await inTurns(
    [...keys],
    ([, { drawing }]) => pixelsOf(drawing, density),
    async ([content, { drawing, keys }]) => {
      const raster = await cached([content, `${density}`], () => render(drawing, density));
      tell(keys.length);
      return { ...raster, keys };
    },
  );
  return inTurns(
    packInRuns(drawn, SHEET_AREA[shown], MOST_PIXELS),
    ({ width, height }) => width * height,
    async ({ width, height, boxes }) => {
      const pixels = Buffer.alloc(width * height * 4);
      const frames: Record<string, Frame> = {};
      for (const { box, x, y } of boxes) {
        for (let row = 0; row < box.height; row++) {
          const start = row * box.width * 4;
          box.pixels.copy(pixels, ((y + row) * width + x) * 4, start, start + box.width * 4);
        }
        for (const key of box.keys) frames[key] = frame(box, x, y);
      }
      const data = await cached([pixels, `${width} ${encode}`], () =>
        encode(sharp(pixels, { raw: { width, height, channels: 4 } })),
      );
      // A cache never answers with an older image, on which the pictures lie elsewhere.
      const file = `${name}-${hash(data).slice(0, 6)}.webp`;
      return { image: { file, width, height, density, frames }, data };
    },
  );
}

/** So many bytes more are welcome: they take the blocks out of the backgrounds' wide gradients. */
const SMALL = 10_000;

/** Lossy coding frays the edges of flat colours, which take little more room without it. */
async function encode(image: Sharp): Promise<Buffer> {
  const [small, clean] = await Promise.all([
    image.clone().webp({ quality: 75, alphaQuality: 80, smartSubsample: true, preset: "drawing" }).toBuffer(),
    image.clone().webp({ nearLossless: true, quality: 40 }).toBuffer(),
  ]);
  return clean.length < 1.2 * small.length + SMALL ? clean : small;
}

function frame({ width, height, left, top, fullWidth, fullHeight }: Raster, x: number, y: number): Frame {
  const whole = width === fullWidth && height === fullHeight;
  return whole ? [x, y, width, height] : [x, y, width, height, left, top, fullWidth, fullHeight];
}
