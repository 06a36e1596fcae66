/** In a build, the names of these files tell their content, as those of its scripts do: a page gets what belongs to it. */
const builtNames: Record<string, string> | undefined = import.meta.env?.BUILT_NAMES;
const named = (file: string) => builtNames?.[file] ?? file;

/** Where the files lie that the app begins with, from its page. A build's page asks for them ahead. */
export const ROOT = "resource/";
export const CONFIG = named(`${ROOT}default.res.json`);
export const PACK = `${ROOT}assets/pack/`;

const font = (name: string) => named(`${PACK}fonts/${name}.woff2`);

/** The fonts of the first screen: they must be there before a text is drawn. */
export const FIRST_FONTS = {
  "ZCOOL KuaiLe": font("title"),
  Fredoka: font("round"),
  Andika: font("letters"),
  "Andika Tones": font("tones"),
};

/** The large one, in which characters are learnt; it comes while the course loads. */
export const LATER_FONTS = { "LXGW WenKai": font("hanzi") };
