/*
 * Joins the single pinyin table with the questions of the unit tests and the ability test.
 */
import type { Book } from "../books";
import { classPinyin } from "../questions/classPinyin";
import { pinyinTests } from "../questions/pinyin";
import { py } from "../tables/pinyin";

export const book: Book = { tables: { py }, unitTest: pinyinTests, classTest: classPinyin };
