import type { Question } from "../records";

/** Choices have no voice, or hearing them would do for reading. The answer comes first. */
const read = (question: string, questionSound: string, row: string): Question => {
  const choose = row.split(" ");
  return { question, questionSound: `${questionSound}_mp3`, choose, answer: choose[0]!, type: 5 };
};

const heard = (rows: string[]) => rows.map((row) => read("听一听", row.split(" ")[0]!, row));

/** A word without the character that the first choice puts back. */
const gaps = (words: Record<string, string>) =>
  Object.entries(words).map(([word, row]) =>
    read([...word.replace(row.charAt(0), "_")].join(" "), word, row),
  );

const opposites = (pairs: Record<string, string>) =>
  Object.entries(pairs).map(([character, row]) => read(character, `和${character}相反的是哪个字`, row));

const pictured = (rows: string[]): Question[] =>
  rows.map((row) => {
    const choose = row.split(" ");
    return {
      question: choose[0]!,
      questionSound: "图上是什么_mp3",
      choose,
      answer: choose[0]!,
      type: 1,
    };
  });

/** The questions of the characters ability test, and of the daily challenge. */
export const classCharacters: Question[] = [
  ...heard(["山 水 火 石", "牛 马 羊 鸟", "手 口 头 目", "三 五 七 九", "红 黄 蓝 白", "爸 妈 哥 妹"]),
  ...heard(["太阳 月亮 星星 白云", "学校 医院 公园 工厂"]),
  ...gaps({
    吃饭: "吃 喝 看 听",
    下雨: "雨 花 树 云",
    西瓜: "瓜 果 米 菜",
    回家: "家 门 床 车",
    唱歌: "歌 画 球 字",
    春天: "春 夏 秋 冬",
  }),
  ...opposites({ 大: "小 多 高 长", 上: "下 里 左 中", 开: "关 来 走 坐", 冷: "热 新 好 快" }),
  ...pictured([
    "大象 老虎 猴子 熊猫",
    "苹果 香蕉 葡萄 西瓜",
    "雨伞 帽子 鞋子 书包",
    "飞机 火车 汽车 自行车",
    "医生 老师 警察 农民",
    "跑步 游泳 唱歌 画画",
  ]),
];
