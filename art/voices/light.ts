import { pinyin } from "pinyin-pro";

/** Words whose last syllable is light, though a dictionary gives it a tone. */
const words = `
朋友 东西 眼睛 耳朵 嘴巴 月亮 星星 石头 骨头 告诉 时候 葡萄 窗户 先生 学生 明白 舒服 事情 意思 知道 骆驼 玻璃 豆腐
热闹 客气 地方 屁股 眉毛 指甲 钥匙 灯笼 风筝 故事 打扮 姑娘 猩猩 脑袋 谢谢 桌子 下巴 点心 便宜 消息 清楚 干净 关系 商量
力量 云彩 衣裳 大夫 太太 亲戚 麻烦 本事 运气 福气 味道 苍蝇 螃蟹 帐篷 笑话 护士 包子 狮子 前面 后面 里面 外面 上面 下面
左边 右边 旁边 上边 下边 前边 后边 里边 外边 这里 那里 哪里 家里 出来 回来 过来 进来 起来 下来 上来 出去 回去 过去 进去
`;

/** A word's usual reading with a light end. */
function light(word: string): string {
  const syllables = pinyin(word, { type: "array" });
  const last = syllables.pop()!;
  return [
    ...syllables,
    last
      .normalize("NFD")
      .replace(/[\u0300\u0301\u0304\u030c]/g, "")
      .normalize("NFC"),
  ].join(" ");
}

export const readings: Record<string, string> = Object.fromEntries(
  words
    .trim()
    .split(/\s+/)
    .map((word) => [word, light(word)]),
);
