import { download } from "./http";
import { warnOnce } from "./log";
import { FIRST_FONTS, LATER_FONTS } from "./resources/files";
import { downloadInTurn } from "./turns";

/** Fonts that couldn't be had, and their files. */
const lost: Record<string, string> = {};
let later: Promise<void> | undefined;

const fetchLater = (address: string, wantedAt = 0) => downloadInTurn({ address, wantedAt });

export const loadFonts = () => load(FIRST_FONTS, (address) => download(address, { isSpare: true }));
/** A page that lies deeper says where the root is. They can wait, unless it is said when they were wanted. */
export const loadLaterFonts = (root = "", wantedAt?: number) =>
  (later ??= load(LATER_FONTS, (file) => fetchLater(root + file, wantedAt)));
/** The line may only have stood still: it is asked once more for what was lost. */
export const loadLostFonts = () => load(lost, (file) => fetchLater(file));

/** A font that can't be had leaves its texts to the system's. */
async function load(fonts: Record<string, string>, fetch: (file: string) => Promise<Blob>): Promise<void> {
  await Promise.all(
    Object.entries(fonts).map(async ([family, file]) => {
      try {
        const data = await (await fetch(file)).arrayBuffer();
        document.fonts.add(await new FontFace(family, data).load());
        delete lost[family];
      } catch {
        lost[family] = file;
        warnOnce(`The font ${family} can't be had.`);
      }
    }),
  );
}
