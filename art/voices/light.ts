import { pinyin } from "pinyin-pro";

const list = (text: string) => text.trim().split(/\s+/);

/** Words whose last syllable is light, though a dictionary gives it a tone. */
const words = list(`
朋友 东西 眼睛 耳朵 嘴巴 月亮 星星 石头 骨头 告诉 时候 葡萄 窗户 先生 学生 明白 舒服 事情 意思 知道 骆驼 玻璃 豆腐
热闹 客气 地方 屁股 眉毛 指甲 钥匙 灯笼 风筝 故事 打扮 姑娘 猩猩 脑袋 谢谢 桌子 下巴 点心 便宜 消息 清楚 干净 关系 商量
力量 云彩 衣裳 大夫 太太 亲戚 麻烦 本事 运气 福气 味道 苍蝇 螃蟹 帐篷 笑话 护士 包子 狮子 前面 后面 里面 外面 上面 下面
左边 右边 上边 下边 前边 后边 里边 外边 这里 那里 家里 出来 回来 过来 进来 起来 下来 上来 出去 回去 过去 进去
泥巴 手指头 粮食 收拾 爬上去 刀子 箱子 锤子 珠子 果子 格子 村子 一下子 看看 听听 试试 猜猜 照照 拍拍 摸摸
李子 口袋 泡泡 棉花 刺猬 铃铛 休息 洗洗 浇浇 点点 握握 抬抬 扫扫 抱抱
`);

/** Nouns after which the teacher says in or on. */
const places = {
  里: list(`
泥土 田地 小河 森林 泥巴 土 池塘 水 故事 花 大海 海 背包 盒子 菜 书 碗 锅 箱子 花盆 篮子 盘子 学校 工具箱 小店 心 镜子
帽子 城市 村子 公园 商店 工厂 医院 水井 洞 宇宙 城堡 口袋 格子 金蛋
`),
  上: list(
    "汉字 影子 图 水 树 天 身 长江 沙滩 地球 头 背 肩膀 白云 椅子 墙 大街 操场 小手 线 蘑菇 水面 个位 十位",
  ),
};

const plain = (syllable: string) =>
  syllable
    .normalize("NFD")
    .replace(/[\u0300\u0301\u0304\u030c]/g, "")
    .normalize("NFC");

/** A word's usual reading with a light end. */
function light(word: string): string {
  const syllables = pinyin(word, { type: "array" });
  return [...syllables.slice(0, -1), plain(syllables.at(-1)!)].join(" ");
}

const known = Object.fromEntries(words.map((word) => [word, light(word)]));

export const readings: Record<string, string> = {
  ...known,
  ...Object.fromEntries(
    Object.entries(places).flatMap(([side, nouns]) =>
      nouns.map((noun) => [noun + side, `${known[noun] ?? pinyin(noun)} ${plain(pinyin(side))}`]),
    ),
  ),
  // One by one: no syllable is light.
  ...Object.fromEntries(
    [..."个瓣步层份笔节块秒闪"].map((measure) => {
      const one = pinyin(`一${measure}`);
      return [`一${measure}一${measure}`, `${one} ${one}`];
    }),
  ),
};
