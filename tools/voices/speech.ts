import { readChinese, readPinyin, type Sound } from "./mandarin/reading";

/** What a voice says: Chinese, English or both, or Chinese written in pinyin. */
export type Text = string | { pinyin: string };

/** A stretch in one language. */
export type Part = { english: string } | { chinese: Sound[] };

const latin: Record<string, string> = {
  "，": ",",
  "、": ",",
  "：": ",",
  "；": ",",
  "。": ".",
  "？": "?",
  "！": "!",
  "’": "'",
};

/** In English, only its own signs are understood. */
const english = (text: string) =>
  text
    .replace(/…+|_+/g, "...")
    .replace(/[^ -~]/g, (sign) => latin[sign] ?? " ")
    .trim();

export function parts(text: Text): Part[] {
  if (typeof text !== "string") return [{ chinese: readPinyin(text.pinyin) }];
  if (/\p{Script=Han}\s*\d|\d\s*\p{Script=Han}/u.test(text))
    throw new Error(`write the numbers in words: ${text}`);
  // Quotation marks and brackets aren't pauses.
  const plain = text.replace(/["“”「」《》（）()]/g, "");
  return [...plain.matchAll(/[\p{Script=Han}][^A-Za-z]*|[A-Za-z][^\p{Script=Han}]*/gu)].map(([part]) =>
    /^[A-Za-z]/.test(part) ? { english: english(part) } : { chinese: readChinese(part) },
  );
}

export const endsPhrase = (part: Part): boolean =>
  "english" in part ? /[,.?!:;]$/.test(part.english) : part.chinese.at(-1)!.pause !== "";

/** A text as it sounds, in plain letters: "ping2 guo3". */
export function sounding(all: Part[]): string {
  return all
    .map((part) =>
      "english" in part
        ? part.english
        : part.chinese.map(({ spelling, tone, pause }) => `${spelling}${tone}${pause}`).join(" "),
    )
    .join(" | ");
}
