/*
 * Gives words to the letters and to a few questions about them, and fixes the reading of nouns
 * that end in a light syllable.
 */
import { alphabet } from "#course/tables/alphabet";

export const spoken: Record<string, string> = {
  // A small "a" would be read as the article.
  ...Object.fromEntries(alphabet.map(({ capital, small }) => [small, capital])),
  X光: "爱克斯光",
  它的小写字母是哪个: "它的小写字母是哪个？",
  中间缺了哪个字母: "中间缺了哪个字母？",
  它的第一个字母是哪个: "它的第一个字母是哪个？",
  图上是什么: "图上是什么？",
};

export const readings: Record<string, string> = {
  裙子: "qún zi",
  葡萄: "pú tao",
  月亮: "yuè liang",
  橙子: "chéng zi",
  星星: "xīng xing",
  窗户: "chuāng hu",
};
