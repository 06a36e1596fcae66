import subsetFont from "subset-font";
import { codeIn } from "./code";
import { fontFile, sources } from "./fonts";

/** Texts that screens show stand in these. */
const SHOWN = ["src", "resource/eui_skins"];
/** Characters to be learnt, and the words that they are learnt with. */
const LEARNT = ["src/course"];

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

/** Every character beyond ASCII in the code of some folders. */
const written = (folders: string[]): string =>
  [...new Set(codeIn(folders).join(""))]
    .filter((char) => char > "~")
    .sort()
    .join("");

/** The fonts that the page loads, each with the characters that it may have to show. */
export const webfonts = (): Record<string, { source: string; text: string }> => ({
  // Without letters and digits: those come from the round one, whose nought is a nought.
  title: { source: sources.kuaile, text: written(SHOWN) },
  round: { source: sources.fredoka, text: `${ASCII}×−ü’` },
  letters: { source: sources.andika, text: `${ASCII}üàáèéìíòóùú` },
  tones: { source: sources.andikaTones, text: "āēīōūǖǎěǐǒǔǚǘǜńňǹḿ" },
  hanzi: { source: sources.wenkai, text: written(LEARNT) },
});

export const subset = ({ source, text }: { source: string; text: string }): Promise<Buffer> =>
  subsetFont(fontFile(source), text, { targetFormat: "woff2" });
