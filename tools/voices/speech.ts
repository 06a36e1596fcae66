import type { Sound } from "./mandarin/phrase";
import { readChinese, readPinyin } from "./mandarin/reading";

/** What a voice says: Chinese, English or both, or Chinese written in pinyin. */
export type Text = string | { pinyin: string };

/** A stretch in one language. */
export type Part = { english: string } | { chinese: Sound[] };

export function parts(text: Text): Part[] {
  if (typeof text !== "string") return [{ chinese: readPinyin(text.pinyin) }];
  return [...text.matchAll(/[\p{Script=Han}][^A-Za-z]*|[A-Za-z][^\p{Script=Han}]*/gu)].map(([part]) =>
    /^[A-Za-z]/.test(part) ? { english: part.trim() } : { chinese: readChinese(part) },
  );
}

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
