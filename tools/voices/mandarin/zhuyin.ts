const initials: Record<string, string> = {
  zh: "ㄓ",
  ch: "ㄔ",
  sh: "ㄕ",
  b: "ㄅ",
  p: "ㄆ",
  m: "ㄇ",
  f: "ㄈ",
  d: "ㄉ",
  t: "ㄊ",
  n: "ㄋ",
  l: "ㄌ",
  g: "ㄍ",
  k: "ㄎ",
  h: "ㄏ",
  j: "ㄐ",
  q: "ㄑ",
  x: "ㄒ",
  r: "ㄖ",
  z: "ㄗ",
  c: "ㄘ",
  s: "ㄙ",
};

const finals: Record<string, string> = {
  a: "ㄚ",
  o: "ㄛ",
  e: "ㄜ",
  ê: "ㄝ",
  ai: "ㄞ",
  ei: "ㄟ",
  ao: "ㄠ",
  ou: "ㄡ",
  an: "ㄢ",
  en: "ㄣ",
  ang: "ㄤ",
  eng: "ㄥ",
  er: "ㄦ",
  i: "ㄧ",
  ia: "ㄧㄚ",
  ie: "ㄧㄝ",
  iao: "ㄧㄠ",
  iu: "ㄧㄡ",
  ian: "ㄧㄢ",
  in: "ㄧㄣ",
  iang: "ㄧㄤ",
  ing: "ㄧㄥ",
  u: "ㄨ",
  ua: "ㄨㄚ",
  uo: "ㄨㄛ",
  uai: "ㄨㄞ",
  ui: "ㄨㄟ",
  uan: "ㄨㄢ",
  un: "ㄨㄣ",
  uang: "ㄨㄤ",
  ong: "ㄨㄥ",
  v: "ㄩ",
  ve: "ㄩㄝ",
  van: "ㄩㄢ",
  vn: "ㄩㄣ",
  iong: "ㄩㄥ",
  io: "ㄧㄛ",
};

/** Spellings of syllables without an initial. */
const whole: Record<string, string> = {
  yi: "i",
  ya: "ia",
  ye: "ie",
  yao: "iao",
  you: "iu",
  yan: "ian",
  yin: "in",
  yang: "iang",
  ying: "ing",
  yo: "io",
  wu: "u",
  wa: "ua",
  wo: "uo",
  wai: "uai",
  wei: "ui",
  wan: "uan",
  wen: "un",
  wang: "uang",
  weng: "ong",
  yu: "v",
  yue: "ve",
  yuan: "van",
  yun: "vn",
  yong: "iong",
};

export interface Zhuyin {
  initial: string;
  /** Empty after zh, ch, sh, r, z, c, s where the spelling has a mute i. */
  final: string;
  /** The initial isn't spoken. */
  bare?: true;
}

/** Splits a syllable written without its tone ("lv" for lü); undefined when there is no such syllable. */
export function zhuyin(syllable: string): Zhuyin | undefined {
  // Zhuyin writes ong and weng alike; ong is heard only after a consonant.
  if (syllable === "ong") return { initial: initials.g!, final: finals.ong!, bare: true };
  if (whole[syllable]) return { initial: "", final: finals[whole[syllable]]! };
  const letters = Object.keys(initials).find((i) => syllable.startsWith(i)) ?? "";
  const initial = initials[letters] ?? "";
  let rest = syllable.slice(letters.length);
  if (rest === "i" && "ㄓㄔㄕㄖㄗㄘㄙ".includes(initial) && initial) return { initial, final: "" };
  if ("ㄐㄑㄒ".includes(initial) && initial && rest.startsWith("u")) rest = `v${rest.slice(1)}`;
  const final = finals[rest];
  return final === undefined ? undefined : { initial, final };
}
