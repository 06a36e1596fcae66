import type { GameKey } from "../sceneGames";

/** What a lesson's button starts. */
export interface Lesson {
  /** The button's name on its page. */
  button: string;
  game: GameKey;
  className: string;
  classDesc: string;
  /** What says the two. Without voices the title screen is read, and stays for `classLoadTime`. */
  voices?: [title: string, instruction: string];
  classLoadTime: number;
  /** A recording that the game can't begin without: the title screen waits for it. */
  song?: string;
  /** What the game is opened with, where that isn't the topic. */
  openWith?: (topic: string) => string;
}

const titleVoices = {
  学习水果单词: "xuexishuiguodanci",
  翻翻乐学单词: "fanfanleTitle",
  单词拼写: "dancipinxie",
  消消乐学单词: "xiaoxiaoleTitle",
  单词听力练习: "dancitinglilianxi",
  单词发音练习: "dancifayinlianxi",
  语句发音练习: "yujufayinlianxi",
  语句学习: "yujuxuexi",
  对话学习: "duihuaxuexi",
  学习动物单词: "xuexidongwudanci",
  连连看学单词: "lianliankanxuedanci",
  击鼓学单词: "jiguxuedanci",
  拼图学单词: "pintuxuedanci",
  学习数字单词: "xuexishuzidanci",
  对话练习: "duihuaxuexi",
  学习颜色单词: "xuexiyansedanci",
  跳一跳学单词: "tiaoyitiaoxuedanci",
  学习食物单词: "xuexishiwudanci",
  学习家人单词: "xuexijiarendanci",
  学习海洋动物单词: "xuexihaiyangdongwudanci",
  学习职业单词: "xuexizhiyedanci",
  学习农场动物单词: "xuexinongchangdongwudanci",
  单词听力训练: "dancitinglilianxi",
  学习交通工具单词: "xuexijiaotonggongjudanci",
  学习运动单词: "xuexiyundongdanci",
  学习身体部位单词: "xuexishentibuweidanci",
  学习家具单词: "xuexijiajudanci",
  学习公园游乐设备单词: "xuexigongyuanyouleshebeidanci",
};

/** A lesson whose title screen stands silently while the game loads. */
export const direct = (game: GameKey, className: string, classDesc: string): Lesson => ({
  button: game,
  game,
  className,
  classDesc,
  classLoadTime: 3000,
});

/** A lesson whose title and instruction are spoken. */
export const told = (
  game: GameKey,
  title: keyof typeof titleVoices,
  text: string,
  voice: string,
): Lesson => ({
  ...direct(game, title, text),
  voices: [`${titleVoices[title]}_mp3`, `${voice}_mp3`],
  classLoadTime: 0,
});

export const spell = told("gameSpell", "单词拼写", "将字母移动到正确位置组成正确的单词", "dancipinxieDesc");

export const voice = told("gameVoice", "单词发音练习", "按住喇叭大声将单词读出来", "voiceDesc");

export const repeat = (text: string, voice: string) => told("gameVoiceSentence", "语句发音练习", text, voice);

/** With the topic's second set of sentences. */
export const repeatMore = (text: string, voice: string): Lesson => ({
  ...repeat(text, voice),
  button: "gameVoiceSentence1",
  openWith: (topic) => `${topic}_1`,
});
