import { inWords, range } from "../../src/course/tables/maths/arithmetic";
import { queueQuestion, queues } from "../../src/course/tables/maths/counting";

const sides = ["left", "right"] as const;

/** "06.45" and the like; a quarter and a half are said as such. */
function time(hours: number, minutes: number): [name: string, text: string] {
  const rest = { 0: "", 15: "一刻", 30: "半" }[minutes] ?? `${inWords(minutes)}分`;
  const hour = hours === 2 ? "两" : inWords(hours);
  return [[hours, minutes].map((part) => String(part).padStart(2, "0")).join("."), `${hour}点${rest}`];
}

export const spoken: Record<string, string> = {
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
      range(1, 5).map((n) => [`请选择从${side}数第${n}个`, `请选择从${side}数，第${inWords(n)}个。`]),
    ),
  ),
  ...Object.fromEntries(
    sides.flatMap((side) =>
      Object.values(queues)
        .flat()
        .map((thing) => queueQuestion(side, thing))
        .map((question) => [question, `${question.replace("数", "数，")}？`]),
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
