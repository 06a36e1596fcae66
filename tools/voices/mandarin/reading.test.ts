/*
 * Compares readings as strings of spelling, tone and pause, leaving endsWord out. Words given to
 * teach stay in the pinyin library's shared dictionary, so they hold for later tests too.
 */
import { expect, test } from "vitest";
import { readChinese, readPinyin, teach } from "./reading";

const said = (sounds: ReturnType<typeof readChinese>) =>
  sounds.map(({ spelling, tone, pause }) => `${spelling}${tone}${pause}`).join(" ");

// Five third tones in a row change in pairs from the end: shui and xiang, one and three places
// before guo, rise, while wo and mai stay low.
test.each([
  ["你好！", "ni2 hao3!"],
  ["我想买水果。", "wo3 xiang2 mai3 shui2 guo3."],
  ["一共有几只？", "yi2 gong4 you2 ji3 zhi1?"],
  ["不对，试一试。", "bu2 dui4, shi4 yi5 shi4."],
  ["下雨啦，哗啦啦。", "xia4 yu3 la5, hua1 la1 la1."],
  ["妈妈，绿色的女孩", "ma1 ma5, lv4 se4 de5 nv3 hai2"],
])("%s sounds as a teacher says it", (text, sounds) => {
  expect(said(readChinese(text))).toBe(sounds);
});

test("a taught word is read so inside a sentence", () => {
  teach({ 月亮: "yuè liang" });
  expect(said(readChinese("弯弯的月亮上"))).toBe("wan1 wan1 de5 yue4 liang5 shang4");
});

test("儿 can be taught to be no syllable of its own", () => {
  teach({ 一会儿: "yí huì r" });
  expect(said(readChinese("等一会儿，一会儿见"))).toBe("deng3 yi2 huir4, yi2 huir4 jian4");
});

test("pinyin is read as written, and a slip in it is found", () => {
  expect(said(readPinyin("xiǎo lǘ, ê nǚ"))).toBe("xiao3 lv2, ê5 nv3");
  expect(() => readPinyin("bā bö")).toThrow("bö");
});
