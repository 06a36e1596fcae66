/*
 * Gives the maths voices their words: numbers, signs, tasks, clock times and the questions found
 * in the course's tables. Questions are picked by how they end, so a new one with another ending
 * needs an entry of its own. Hours and numbers are put into words by the same helper, and phrases
 * whose reading must be fixed stand apart in the readings.
 */
import { pinyin } from "pinyin-pro";
import { classMaths } from "#course/questions/classMaths";
import { sx } from "#course/tables/maths";
import { inWords, range } from "#course/tables/maths/arithmetic";
import type { Text } from "#tools/voices/speech";

/** "06.45" and the like; a quarter and a half are said as such. */
function time(hours: number, minutes: number): [name: string, text: Text] {
  // The empty text for a full hour isn't nullish, so it is kept: 3 and 0 give "三点", while 45 falls
  // through to "四十五分".
  const rest = { 0: "", 15: "一刻", 30: "半" }[minutes] ?? `${inWords(minutes)}分`;
  // Two o'clock takes "两", not the "二" of counting.
  const hour = hours === 2 ? "两" : inWords(hours);
  // "yì diǎn" would be "a little".
  const text = hours === 1 ? { pinyin: `yī ${pinyin(`点${rest}`)}` } : `${hour}点${rest}`;
  // Both parts are padded to two digits: 2 and 30 give "02.30" with "两点半".
  return [[hours, minutes].map((part) => String(part).padStart(2, "0")).join("."), text];
}

/** What the lessons and the test ask in so many words. */
const questions = [
  ...sx.flatMap(({ chaps }) => chaps.flatMap(({ games }) => games.flatMap(({ items = [] }) => items))),
  ...classMaths.map(({ questionSound: sound }) => ({ sound })),
]
  .map((item) => (typeof item === "object" && "sound" in item ? String(item.sound).replace("_mp3", "") : ""))
  .filter((text) => /(几.?|还是..|什么形状|哪个符号)$/.test(text));

/**
 * Entries further down win over those above. A question that opens with "数一数" or "从左数" gets a
 * comma there, for a pause, and each question gets its mark.
 */
export const spoken: Record<string, Text> = {
  ...Object.fromEntries(questions.map((text) => [text, `${text.replace(/^(数一数|从.数)/, "$1，")}？`])),
  ...Object.fromEntries(range(0, 100).map((number) => [`sound_${number}`, inWords(number)])),
  // The choices of the tests.
  ...Object.fromEntries(range(0, 20).map((number) => [String(number), inWords(number)])),
  ">": "大于",
  "<": "小于",
  "=": "等于",

  sound_ji: "几",
  jia: "加",
  jian: "减",
  dengyu: "等于",
  dayu: "大于",
  xiaoyu: "小于",
  he: "和",
  hecheng: "合成",
  fencheng: "分成",

  // The tasks that come again and again.
  请选择多的: "哪一边多？",
  请选择少的: "哪一边少？",
  请从右边选择和左边同样多的: "右边的哪一个，和左边一样多？",
  请数一数有多少: "数一数，有多少",
  请选择正确答案: "选一选，哪个对？",
  请选择个位数是多少: "个位上是几？",
  请选择十位数是多少: "十位上是几？",
  请选择正确的运算符号: "比一比，中间选哪个符号？",
  请将数字按从小到大的顺序连起来: "从小到大，把数字连起来。",
  请将数字按从大到小的顺序连起来: "从大到小，把数字连起来。",

  number1desc: "数字一，像铅笔，细又长。",
  number2desc: "数字二，像小鸭，水上游。",
  number3desc: "数字三，像耳朵，听声音。",
  number4desc: "数字四，像小旗，迎风飘。",
  number5desc: "数字五，像钩子，挂衣帽。",
  number6desc: "数字六，像蜗牛，背着家。",
  number7desc: "数字七，像拐杖，爷爷拿。",
  number8desc: "数字八，像雪人，胖乎乎。",
  number9desc: "数字九，像气球，飞上天。",
  number10desc: "数字十，是铅笔，加鸡蛋。",

  fenzhenDesc_1: "长长的针是分针，它告诉我们是几分。",
  fenzhenDesc_2: "分针走一小格，就是一分钟。",
  shizhenDesc_1: "短短的针是时针，它告诉我们是几点。",
  shizhenDesc_2: "时针走一大格，就是一小时。",
  ...Object.fromEntries(range(1, 12).flatMap((hour) => [0, 15, 30, 45].map((minute) => time(hour, minute)))),
  ...Object.fromEntries([time(10, 25)]),

  ...Object.fromEntries(
    ["左", "右"].flatMap((side) =>
      range(1, 5).map((n) => [`请选择从${side}数第${n}个`, `从${side}数，点一点第${inWords(n)}个。`]),
    ),
  ),
};

/** Phrases, wherever they stand. */
export const readings: Record<string, string> = {
  数一数: "shǔ yi shǔ",
  从左数: "cóng zuǒ shǔ",
  从右数: "cóng yòu shǔ",
  东西: "dōng xi",
  告诉: "gào su",
  钩子: "gōu zi",
  橙子: "chéng zi",
  窗户: "chuāng hu",
  几个: "jǐ ge",
  哪个: "nǎ ge",
};
