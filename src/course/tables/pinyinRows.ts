/**
 * What the pinyin course teaches, in the order of its lessons; a test ends each unit. To every entry belongs a word
 * in which the child hears it and which a picture can show.
 */
export const pinyinUnits: Record<string, string>[] = [
  {
    a: "ā 啊",
    o: "ō 喔",
    e: "bái é 白鹅",
    i: "yǐ zi 椅子",
    u: "lǎo hǔ 老虎",
    v: "nǚ hái 女孩",
    y: "yā zi 鸭子",
    w: "wō niú 蜗牛",
    yi: "yī fu 衣服",
    wu: "wū guī 乌龟",
    yu: "yú 鱼",
  },
  {
    b: "bō luó 菠萝",
    p: "pú tao 葡萄",
    m: "mó gu 蘑菇",
    f: "fēi jī 飞机",
    d: "dà xiàng 大象",
    t: "tù zi 兔子",
    n: "xiǎo niǎo 小鸟",
    l: "lí 梨",
    g: "gē ge 哥哥",
    k: "kǒng lóng 恐龙",
    h: "hé mǎ 河马",
    j: "xiǎo jī 小鸡",
    q: "qì qiú 气球",
    x: "xī guā 西瓜",
  },
  {
    z: "zú qiú 足球",
    c: "cǎo méi 草莓",
    s: "sōng shǔ 松鼠",
    zi: "zǐ sè 紫色",
    ci: "cì wei 刺猬",
    si: "sì 四",
    zh: "xiǎo zhū 小猪",
    ch: "qì chē 汽车",
    sh: "shū bāo 书包",
    r: "rì chū 日出",
    zhi: "guǒ zhī 果汁",
    chi: "chǐ zi 尺子",
    shi: "shī zi 狮子",
    ri: "shēng rì 生日",
  },
  {
    ai: "ài xīn 爱心",
    ei: "bèi ké 贝壳",
    ui: "zuǐ ba 嘴巴",
    ao: "xiǎo māo 小猫",
    ou: "hǎi ōu 海鸥",
    iu: "nǎi niú 奶牛",
    ie: "hú dié 蝴蝶",
    ve: "xuě rén 雪人",
    er: "ěr duo 耳朵",
    ye: "yē zi 椰子",
    yue: "yuè liang 月亮",
  },
  {
    an: "yǔ sǎn 雨伞",
    en: "dà mén 大门",
    in: "gāng qín 钢琴",
    un: "hǎi tún 海豚",
    vn: "qún zi 裙子",
    ang: "táng guǒ 糖果",
    eng: "mì fēng 蜜蜂",
    ing: "xīng xing 星星",
    ong: "nào zhōng 闹钟",
    yuan: "yuán quān 圆圈",
    yin: "yīn yuè 音乐",
    yun: "bái yún 白云",
    ying: "lǎo yīng 老鹰",
  },
];

const words: Record<string, string> = Object.assign({}, ...pinyinUnits);

/** Everything that the course teaches, in order. */
export const entries = Object.keys(words);

/** An entry's word, in pinyin and in characters. */
export function exampleOf(entry: string): { qp: string; text: string } {
  const [, qp = "", text = ""] = words[entry]?.match(/^(.*) (.*)$/) ?? [];
  return { qp, text };
}
