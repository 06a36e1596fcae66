/** Where the files lie that the app begins with, from its page. A build's page asks for them ahead. */
export const ROOT = "resource/";
export const CONFIG = `${ROOT}default.res.json`;
export const PACK = `${ROOT}assets/pack/`;

/** The fonts of the first screen: they must be there before a text is drawn. */
export const FIRST_FONTS = {
  "ZCOOL KuaiLe": `${PACK}fonts/title.woff2`,
  Fredoka: `${PACK}fonts/round.woff2`,
  Andika: `${PACK}fonts/letters.woff2`,
  "Andika Tones": `${PACK}fonts/tones.woff2`,
};

/** The large one, in which characters are learnt; it comes while the course loads. */
export const LATER_FONTS = { "LXGW WenKai": `${PACK}fonts/hanzi.woff2` };
