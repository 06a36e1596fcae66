import { download } from "./http";
import { warnOnce } from "./log";
import { FIRST_FONTS, LATER_FONTS } from "./resources/files";
import { downloadLast, downloadNext } from "./turns";

/** By family: those that are there or on their way. */
const fonts = new Map<string, Promise<void>>();

/** The first screen doesn't wait for a second try. */
export const loadFonts = () => load(FIRST_FONTS, (file) => download(file, { tries: 1 }));
/** Those of the first that were lost. */
export const loadLostFonts = () => load(FIRST_FONTS, downloadLast);
/** All that is lacking. A page that lies deeper says where the root is. */
export const loadLackingFonts = (root = "") =>
  load({ ...FIRST_FONTS, ...LATER_FONTS }, (file) => downloadLast(root + file));
/** For a course that begins with them. */
export const loadLaterFontsNow = () => load(LATER_FONTS, downloadNext);

/** By family: what is to be drawn again when it comes. */
const drawnWithout = new Map<string, Set<() => void>>(
  Object.keys({ ...FIRST_FONTS, ...LATER_FONTS }).map((family) => [family, new Set()]),
);

/** Calls back when a font comes that a text in these families lacks now. Returns what ends the wait. */
export function whenFontComes(families: string, redraw: () => void): () => void {
  for (const [family, texts] of drawnWithout) if (families.includes(family)) texts.add(redraw);
  return () => {
    for (const texts of drawnWithout.values()) texts.delete(redraw);
  };
}

async function load(files: Record<string, string>, fetch: (file: string) => Promise<Blob>): Promise<void> {
  const coming = Object.entries(files).map(([family, file]) => {
    if (!fonts.has(family)) fonts.set(family, add(family, fetch(file)));
    return fonts.get(family);
  });
  await Promise.all(coming);
}

/** A font that can't be had leaves its texts to the system's. */
async function add(family: string, file: Promise<Blob>): Promise<void> {
  try {
    const data = await (await file).arrayBuffer();
    document.fonts.add(await new FontFace(family, data).load());
    for (const redraw of drawnWithout.get(family) ?? []) redraw();
    drawnWithout.delete(family);
  } catch {
    fonts.delete(family);
    warnOnce(`The font ${family} can't be had.`);
  }
}
