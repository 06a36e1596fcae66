import { warnOnce } from "./log";
import { download } from "./resources/download";

const FOLDER = "resource/assets/pack/fonts/";

/** The fonts of the first screen: they must be there before a text is drawn. */
const FIRST = {
  "ZCOOL KuaiLe": "title.woff2",
  Fredoka: "round.woff2",
  Andika: "letters.woff2",
  "Andika Tones": "tones.woff2",
};

/** The large one, in which characters are learnt; it comes while the course loads. */
const LATER = { "LXGW WenKai": "hanzi.woff2" };

export const loadFonts = () => load(FIRST);
/** A page that lies deeper says where the root is. */
export const loadLaterFonts = (root = "") => load(LATER, root);

/** A font that can't be had leaves its texts to the system's. */
async function load(fonts: Record<string, string>, root = ""): Promise<void> {
  await Promise.all(
    Object.entries(fonts).map(async ([family, file]) => {
      try {
        const data = await (await download(`${root}${FOLDER}${file}`)).arrayBuffer();
        document.fonts.add(await new FontFace(family, data).load());
      } catch {
        warnOnce(`The font ${family} can't be had.`);
      }
    }),
  );
}
