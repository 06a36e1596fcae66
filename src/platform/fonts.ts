import { download } from "./http";
import { warnOnce } from "./log";
import { FIRST_FONTS, LATER_FONTS } from "./resources/files";

/** Fonts that couldn't be had, and their files. */
const lost: Record<string, string> = {};

export const loadFonts = () => load(FIRST_FONTS);
/** A page that lies deeper says where the root is. */
export const loadLaterFonts = (root = "") => load(LATER_FONTS, root);
/** The line may only have stood still: it is asked once more for what was lost. */
export const loadLostFonts = () => load(lost);

/** A font that can't be had leaves its texts to the system's. */
async function load(fonts: Record<string, string>, root = ""): Promise<void> {
  await Promise.all(
    Object.entries(fonts).map(async ([family, file]) => {
      try {
        const data = await (await download(root + file, { isSpare: true })).arrayBuffer();
        document.fonts.add(await new FontFace(family, data).load());
      } catch {
        lost[family] = root + file;
        warnOnce(`The font ${family} can't be had.`);
      }
    }),
  );
}
