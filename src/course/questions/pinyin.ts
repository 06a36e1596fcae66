import { lazy } from "../lazy";
import { pinyinVoice, pyConfig } from "../pinyin";
import type { Question } from "../records";

/**
 * Words for the units 2 to 5, with the piece that the child finds in brackets: a final or a whole syllable with its
 * tone, or an initial. A tone is asked for only where it sounds as it is written: no third tone before another.
 */
const words: Record<number, string> = {
  2: `
    b[ā] 八, b[à] ba 爸爸, m[ā] ma 妈妈, m[ǎ] 马, d[à] 大, d[ǎ] 打, t[ǎ] 塔, n[á] 拿, l[à] 辣, p[á] 爬, h[ā] hā 哈哈,
    l[ǎ] ba 喇叭, k[ǎ] chē 卡车, p[ó] po 婆婆, m[ó] gu 蘑菇, b[ó] bo 伯伯, m[ō] 摸, shān p[ō] 山坡, b[ō] luó 菠萝,
    [é] 鹅, h[é] 河, h[ē] 喝, k[ě] 渴, g[ē] ge 哥哥, g[ē] zi 鸽子, shàng k[è] 上课, h[é] mǎ 河马,
    b[ǐ] 笔, m[ǐ] 米, p[í] qiú 皮球, d[ì] di 弟弟, l[í] 梨, j[ī] 鸡, q[ī] 七, x[ī] guā 西瓜, q[í] 旗, x[ǐ] tóu 洗头,
    t[ī] 踢, n[ǐ] 你, q[ì] qiú 气球, m[ì] fēng 蜜蜂, b[í] zi 鼻子, t[ī] zi 梯子,
    t[ù] zi 兔子, l[ù] 鹿, lǎo h[ǔ] 老虎, g[ǔ] 鼓, k[ū] 哭, k[ù] zi 裤子, b[ù] 布, m[ù] tou 木头, l[ù] 路, h[ú] 湖,
    h[ú] li 狐狸, t[ǔ] 土, p[ú] tao 葡萄, d[ù] zi 肚子,
    [b]ā shì 巴士, [b]á hé 拔河, [b]ō li 玻璃, [b]ó zi 脖子, [b]ù dīng 布丁, [p]á shān 爬山, [p]ù bù 瀑布,
    [p]í xié 皮鞋, [p]ī sà 披萨, [m]ǎ yǐ 蚂蚁, [m]ǎ lù 马路, [m]ǔ jī 母鸡, [m]ǐ fàn 米饭, [m]í lù 迷路, [m]ù mǎ 木马,
    [m]ā bù 抹布, [f]ǔ tou 斧头, mó [f]ǎ 魔法, tóu [f]a 头发, [f]ā guāng 发光, [d]à shù 大树, [d]ì qiú 地球, [d]ú shū 读书,
    [d]í zi 笛子, [d]ì tú 地图, [d]ǎ gǔ 打鼓, [d]à xiàng 大象, [t]ú huà 图画, [t]ā 他, [t]ǔ dòu 土豆, [t]ī qiú 踢球,
    [n]ǐ hǎo 你好, [n]í tǔ 泥土, [n]ǔ lì 努力, [n]ǐ men 你们, [l]à jiāo 辣椒, [l]à zhú 蜡烛, [l]ù dēng 路灯, [l]ǐ wù 礼物,
    [l]ā jī 垃圾, [g]ū gu 姑姑, chàng [g]ē 唱歌, [g]ù shi 故事, [k]ě ài 可爱, [k]ē dǒu 蝌蚪, [k]ǎ piàn 卡片, [h]é huā 荷花,
    [h]é zi 盒子, [h]ú dié 蝴蝶, [h]ú zi 胡子, [j]ī dàn 鸡蛋, [j]ī mù 积木, fēi [j]ī 飞机, [q]í mǎ 骑马, [q]ì chē 汽车,
    [q]ǐ chuáng 起床, xià [q]í 下棋, [x]ǐ zǎo 洗澡, yóu [x]ì 游戏, [x]ī gài 膝盖
  `,
  3: `
    [zì] 字, [zǐ] sè 紫色, [cì] wei 刺猬, [sì] 四, [sī] jī 司机, [sī] guā 丝瓜, [zhī] zhū 蜘蛛, guǒ [zhī] 果汁, [zhǐ] 纸,
    shǒu [zhǐ] 手指, [chī] fàn 吃饭, [chǐ] zi 尺子, yá [chǐ] 牙齿, [chí] táng 池塘, [shī] zi 狮子, [shí] 十, [shí] tou 石头,
    [shì] zi 柿子, lǎo [shī] 老师, [rì] lì 日历, shēng [rì] 生日, [yú] 鱼, [yǔ] 雨, [yù] mǐ 玉米, [wǔ] 五, [wū] guī 乌龟,
    tiào [wǔ] 跳舞, sh[ū] 书, sh[ù] 树, zh[ū] 猪, zh[ú] zi 竹子, lǎo sh[ǔ] 老鼠, ch[ē] 车, sh[é] tou 舌头, sh[ā] zi 沙子,
    ch[á] 茶, r[è] 热, z[ú] qiú 足球, c[ù] 醋, c[ā] 擦,
    wà [zi] 袜子, mào [zi] 帽子, [z]uǐ ba 嘴巴, [z]ǎo shang 早上, [z]ǒu 走, [z]uò 坐, [c]ǎo 草, [c]ài 菜, [c]ǎi hóng 彩虹,
    [c]ū 粗, [s]ān 三, [s]ǎn 伞, [s]ōng shù 松树, [s]ǎ shuǐ 洒水, [zh]uō zi 桌子, [zh]ēn zhū 珍珠, [zh]ǎo 找, [zh]ōng 钟,
    [ch]uáng 床, [ch]ú fáng 厨房, [ch]uān 穿, [ch]uán 船, [sh]ǒu 手, [sh]uǐ 水, [sh]ān 山, [sh]ù yè 树叶, [sh]ā fā 沙发,
    [r]én 人, [r]òu 肉, [r]ù kǒu 入口, [r]uǎn 软, [s]uì 岁, [z]uó tiān 昨天
  `,
  4: `
    b[ái] cài 白菜, n[ǎi] nai 奶奶, [ài] xīn 爱心, t[ài] yáng 太阳, h[ái] zi 孩子, k[āi] mén 开门, h[ǎi] 海,
    b[ēi] zi 杯子, h[ēi] 黑, m[èi] mei 妹妹, b[èi] ké 贝壳, f[éi] zào 肥皂, t[uǐ] 腿, sh[uǐ] bēi 水杯, h[uí] jiā 回家,
    ch[uī] 吹, xiǎo m[āo] 小猫, b[āo] zi 包子, d[āo] 刀, g[āo] 高, t[áo] zi 桃子, p[ǎo] bù 跑步, ni[ǎo] 鸟, mi[áo] 苗,
    xiǎo g[ǒu] 小狗, h[óu] zi 猴子, sh[ǒu] tào 手套, d[òu] fu 豆腐, l[óu] 楼, hǎi [ōu] 海鸥,
    n[iú] 牛, q[iú] 球, l[iù] 六, j[iǔ] 九, l[iǔ] shù 柳树, j[iě] jie 姐姐, x[ié] zi 鞋子, q[ié] zi 茄子, x[iě] 写,
    x[ué] xiào 学校, x[uě] rén 雪人, xǐ q[uè] 喜鹊, má q[uè] 麻雀, [ér] zi 儿子, [ěr] duo 耳朵, [èr] 二,
    [yé] ye 爷爷, [yè] zi 叶子, [yuè] liang 月亮, [wū] zi 屋子
  `,
  5: `
    sh[ān] yáng 山羊, l[án] 蓝, p[án] zi 盘子, y[ǎn] jing 眼睛, m[én] 门, zh[ěn] tou 枕头, f[ěn] sè 粉色, b[ěn] zi 本子,
    sēn l[ín] 森林, gāng q[ín] 钢琴, x[īn] 心, j[īn] yú 金鱼, ch[ūn] tiān 春天, l[ún] chuán 轮船, zhú s[ǔn] 竹笋,
    hǎi t[ún] 海豚, q[ún] zi 裙子, yáng q[ún] 羊群, x[ún] zhǎo 寻找, t[áng] 糖, f[áng] zi 房子, bāng m[áng] 帮忙,
    d[ēng] 灯, l[ěng] 冷, f[ēng] zheng 风筝, x[īng] xing 星星, b[ǐng] gān 饼干, p[íng] guǒ 苹果, q[īng] wā 青蛙,
    mén l[íng] 门铃, h[óng] 红, ch[óng] zi 虫子, d[ōng] tiān 冬天, gōng [yuán] 公园, yī [yuàn] 医院, [yuǎn] 远,
    [yīn] yuè 音乐, [yǐn] liào 饮料, bái [yún] 白云, [yùn] dòng 运动, lǎo [yīng] 老鹰, diàn [yǐng] 电影, [yuè] qì 乐器
  `,
};

/** An initial stands among those that are learnt with it. */
const initials = ["b p m f", "d t n l", "g k h j", "h j q x", "zh ch sh r", "r z c s", "zi ci si ri"];

/** From a toned form to its final and the place of its tone. */
const forms = new Map(
  [...pyConfig.Vowel, "ue", ...pyConfig.WholeSyllable].flatMap((final) =>
    pyConfig.getTone(final).map((form, tone) => [form, { final, tone }] as const),
  ),
);

/** "m[ǎ] lù 马路" asks for the tone of the a, "[m]ǎ lù 马路" for the m. */
export function gapQuestion(row: string): Question {
  const [, before = "", piece = "", after = "", word = ""] = row.match(/^(.*)\[(.+)\](.*) (.+)$/) ?? [];
  const question = `${before}${"_".repeat(piece.length)}${after} ${word}`;
  const questionSound = `${word}_mp3`;
  const form = forms.get(piece);
  if (!form) {
    const choose = initials.find((group) => group.split(" ").includes(piece))?.split(" ") ?? [];
    return { question, questionSound, choose, answer: piece, type: 4 };
  }
  const initial = before.match(/[jqx]$/)?.[0];
  const dotless = initial && form.final.startsWith("u");
  const final = dotless ? form.final.replace("u", "v") : form.final;
  return {
    question: dotless ? `${question}（ü遇到${initial}，去掉两点）` : question,
    questionSound,
    choose: [0, 1, 2, 3].map((tone) => `${final}_${tone}`),
    answer: `${final}_${form.tone}`,
    type: 3,
  };
}

/** The child hears one tone of a syllable and finds it among the four. */
export function toneQuestions(syllable: string): Question[] {
  const choose = pyConfig.getTone(syllable);
  return choose.map((answer, i) => ({
    questionSound: pinyinVoice(syllable, i + 1),
    choose: [...choose],
    answer,
    type: 2,
  }));
}

/** The words by unit, a row each. */
export const gaps: Record<string, string[]> = Object.fromEntries(
  Object.entries(words).map(([unit, text]) => [unit, text.split(",").map((row) => row.trim())]),
);

/** The pinyin questions of the unit tests, by unit. */
export const pinyinTests: Record<number, Question[]> = lazy({
  1: () => ["a", "o", "e", "i", "u", "v", "yi", "wu", "yu"].flatMap(toneQuestions),
  ...Object.fromEntries(Object.entries(gaps).map(([unit, rows]) => [unit, () => rows.map(gapQuestion)])),
});
