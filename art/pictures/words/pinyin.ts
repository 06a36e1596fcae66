import { pinyinFigures } from "#art/figures/pinyin";
import { classPinyin } from "#course/questions/classPinyin";
import { entries, exampleOf } from "#course/tables/pinyinRows";
import type { Drawing } from "../drawing";

const icons = new Map(entries.map((entry) => [exampleOf(entry).text, pinyinFigures[entry]!]));

/** The words that the ability test asks for by their pictures. */
export const words: Record<string, string | Drawing> = Object.fromEntries(
  classPinyin.filter(({ type }) => type === 1).map(({ question = "" }) => [question, icons.get(question)!]),
);
