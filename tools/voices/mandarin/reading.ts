import { customPinyin, pinyin } from "pinyin-pro";
import { spell } from "./spelling";

/** A syllable to speak: its spelling without tone mark, the tone as it sounds (5 is light), what follows it. */
export interface Sound {
  spelling: string;
  tone: number;
  pause: "" | "," | "." | "?" | "!";
  endsWord?: boolean;
}

const marks = ["\u0304", "\u0301", "\u030c", "\u0300"];
const pauses: Record<string, Sound["pause"]> = { "？": "?", "！": "!", "。": ".", "…": "." };
const dictionary = new Intl.Segmenter("zh", { granularity: "word" });

// The dictionary knows 啦 only as it is sung; at the end of a phrase it is light.
customPinyin({ 啦: "la", 哗啦啦: "huā lā lā", 啦啦啦: "lā lā lā" });

/** Teaches the reader words that it would read otherwise: characters to pinyin with blanks. */
export function teach(readings: Record<string, string>): void {
  customPinyin(readings);
}

/** The syllables of a Chinese text as they sound in it. */
export function readChinese(text: string): Sound[] {
  return linked(
    [...text.matchAll(/(\p{Script=Han}+)([^\p{Script=Han}]*)/gu)].flatMap(([, words, signs]) => {
      const syllables = pinyin(words!, { toneSandhi: true, type: "array" });
      const ends = [...dictionary.segment(words!)].map(({ index, segment }) => index + segment.length - 1);
      return syllables.flatMap((syllable, i) => {
        if (syllable === "r") return [];
        // 儿 that is taught as "r" only colours the syllable before it.
        const r = syllables[i + 1] === "r" ? "r" : "";
        const last = i + r.length;
        return {
          ...sound(syllable + r, last === syllables.length - 1 ? signs! : ""),
          endsWord: ends.includes(last),
        };
      });
    }),
  );
}

/** The same for a text written in pinyin, syllables parted by blanks. */
export function readPinyin(text: string): Sound[] {
  return linked(
    text
      .split(/\s+/)
      .map((word) => sound(word.replace(/[^\p{L}\p{M}]+$/u, ""), word.match(/[^\p{L}\p{M}]+$/u)?.[0] ?? "")),
  );
}

function sound(syllable: string, signs: string): Sound {
  const letters = syllable.toLowerCase().normalize("NFD");
  const tone = marks.findIndex((mark) => letters.includes(mark)) + 1 || 5;
  const spelling = letters
    .replace(/[\u0304\u0301\u030c\u0300]/g, "")
    .replace("u\u0308", "v")
    .normalize("NFC");
  if (!spell(spelling)) throw new Error(`no such syllable: ${syllable}`);
  const sign = signs.trim()[0];
  return {
    spelling,
    tone,
    pause: sign ? (pauses[sign] ?? (/[.?!]/.test(sign) ? (sign as Sound["pause"]) : ",")) : "",
  };
}

/** A third tone before another one rises. In a long row they go in pairs. */
function linked(sounds: Sound[]): Sound[] {
  const out = sounds.map((one) => ({ ...one }));
  for (let end = sounds.length - 1; end > 0; end--) {
    if (sounds[end]!.tone !== 3) continue;
    let start = end;
    while (start > 0 && sounds[start - 1]!.tone === 3 && sounds[start - 1]!.pause === "") start--;
    const count = end - start + 1;
    for (let i = start; i < end; i++) if (count <= 3 || (end - i) % 2 === 1) out[i]!.tone = 2;
    end = start;
  }
  return out;
}
